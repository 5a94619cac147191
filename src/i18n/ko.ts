import type { LanguageTable } from './Translator';

export const ko: LanguageTable = {
  font: 'Ownglyph_minini-Rg',
  CheckingUpdate: '업데이트 확인 중...',
  ConnectingToServer: '서버에 연결하는 중...',
  ServerErrorMessage: '서버와 연결에서 문제가 발생했습니다.',
  Reconnect: '다시 연결하기',

  // When the end of a game can't be reported
  ReportFailed: '서버에 연결할 수 없어요.\n보상은 안전하게 보관했어요!',
  TryAgain: '다시 시도',
  GoHome: '홈으로',
};
