import { act, render } from '@testing-library/react';
import { View } from 'react-native';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { CHAT_TYPE_ID, SUPER_CHAT_TYPE } from '../../../api/enums';
import type { ChatLine } from '../../../api/records';
import { BubbleChat } from './BubbleChat';

const { BEFORE_EAT, EATING_START, EATING_PAUSE, AFTER_EAT } = CHAT_TYPE_ID;

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const line = (chatTypeId: ChatLine['chatTypeId'], content: string): ChatLine => ({
  chatTypeId,
  content,
  profileImagePath: '',
});
const LINES = [BEFORE_EAT, EATING_START, EATING_PAUSE, AFTER_EAT].flatMap((type) =>
  Array.from({ length: 9 }, (_, i) => line(type, `${type}-${i}`)),
);

/** The types of the lines that were said, in order. */
const listen = (isAnswering = () => false) => {
  const chat = new BubbleChat(LINES, isAnswering, { pay: vi.fn(), thump: vi.fn() });
  const said: ChatLine['chatTypeId'][] = [];
  for (const bubble of chat.bubbles) {
    bubble.setCmp({
      containerRef: null,
      setChat: ({ chatTypeId }) => said.push(chatTypeId),
      move: () => {},
      showKeyboardAnim: () => {},
      hideKeyboardAnim: () => {},
    });
  }
  return { chat, said };
};

it('lets the first bite cut the opening short, and further bites change nothing', () => {
  // Five lines, the most that one bite can bring.
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  const { chat, said } = listen();
  chat.firePresetChat(BEFORE_EAT, 500);
  vi.advanceTimersByTime(1000);
  for (let bite = 0; bite < 2; bite += 1) {
    chat.firePresetChat(EATING_START, 700);
    vi.advanceTimersByTime(1400);
  }
  chat.firePresetChat(EATING_PAUSE, 700);
  vi.advanceTimersByTime(10_000);
  expect(said).toEqual([BEFORE_EAT, BEFORE_EAT, ...Array(5).fill(EATING_START)]);
});

it('keeps to the question while the viewers answer it', () => {
  const { chat, said } = listen(() => true);
  const onDone = vi.fn();
  chat.fireViewerChats([line(AFTER_EAT, 'Yes'), line(AFTER_EAT, 'No')], onDone);
  chat.firePresetChat(EATING_START, 700);
  vi.advanceTimersByTime(1600);
  expect(said).toEqual([AFTER_EAT, AFTER_EAT]);
  expect(onDone).toHaveBeenCalledOnce();
});

it('counts a super chat once, when the next line pushes it up', () => {
  const pay = vi.fn();
  const chat = new BubbleChat([], () => false, { pay, thump: vi.fn() });
  render(<View>{chat.draw()}</View>);
  const superChat = { ...line(BEFORE_EAT, 'For you'), superChatType: SUPER_CHAT_TYPE.THOU };
  act(() => chat.fireMyChat(superChat));
  expect(pay).not.toHaveBeenCalled();
  for (let i = 0; i < 12; i += 1) act(() => chat.fireMyChat(line(BEFORE_EAT, `${i}`)));
  expect(pay.mock.calls).toEqual([[1000]]);
});
