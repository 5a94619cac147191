import type { LanguageTable } from './Translator';

export const ko: LanguageTable = {
  font: 'Ownglyph_minini-Rg',
  CheckingUpdate: '업데이트 확인 중...',
  ConnectingToServer: '서버에 연결하는 중...',
  ServerErrorMessage: '서버와 연결에서 문제가 발생했습니다.',
  Reconnect: '다시 연결하기',
};
