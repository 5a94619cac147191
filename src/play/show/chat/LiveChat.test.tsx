import { act, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeAuth } from '../../../../test/fakeAuth';
import { CHAT_TYPE_ID, SUPER_CHAT_TYPE } from '../../../api/enums';
import type { ChatLine } from '../../../api/records';
import { type Auth, AuthContext } from '../../../contexts/AuthContext';
import { LiveChat } from './LiveChat';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const line = (content: string, more: Partial<ChatLine> = {}): ChatLine => ({
  chatTypeId: CHAT_TYPE_ID.EATING_START,
  content,
  profileImagePath: '',
  ...more,
});

const panel = (auth: Auth, chatList: ChatLine[]) => (
  <AuthContext value={auth}>
    <LiveChat type="Eatting" chatList={chatList} />
  </AuthContext>
);

const pass = (ms: number) => act(() => vi.advanceTimersByTime(ms));

test('says each line in the language of the game, where it has one', () => {
  const inEnglish = { languageCode: 'en', content: 'Crunchy!' };
  const inKorean = { languageCode: 'ko', content: '바삭!' };
  const lines = [
    line('바삭!', { chatTranslations: [inKorean, inEnglish] }),
    line('Yum', { chatTranslations: [inKorean] }),
  ];
  render(panel(fakeAuth(), lines));
  expect(screen.queryByText('Crunchy!')).toBeNull();
  pass(800);
  expect(screen.getByText('Crunchy!')).toBeTruthy();
  pass(800);
  expect(screen.getByText('Yum')).toBeTruthy();
});

test('a super chat pays once, however long the panel stays open', () => {
  let money = 0;
  const setUserCoinAmount: Auth['setUserCoinAmount'] = (next) => {
    money = typeof next === 'function' ? next(money) : next;
  };
  const auth = fakeAuth({ setUserCoinAmount });
  const big = { superChatType: SUPER_CHAT_TYPE.THOU };
  const view = render(panel(auth, [line('1', big), line('2', big)]));
  pass(60_000);
  expect(money).toBe(2000);
  view.rerender(panel(auth, [line('3', { superChatType: SUPER_CHAT_TYPE.HUND })]));
  pass(60_000);
  expect(money).toBe(2100);
});
