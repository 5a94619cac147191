import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { CHAT_TYPE_ID } from '../../../api/enums';
import type { ChatLine } from '../../../api/records';
import { RecapChat } from './RecapChat';

const { RECAP_OPENING, RECAP_RACING, RECAP_DROP_GRILL, RECAP_TOP_3_LUNCH, RECAP_WINNER_COLLAB } =
  CHAT_TYPE_ID;

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const lines = (chatTypeId: CHAT_TYPE_ID, count: number): ChatLine[] =>
  Array.from({ length: count }, (_, i) => ({ chatTypeId, content: `${i}`, profileImagePath: '' }));

/** The situations that the lines belong to, in the order in which they rise. The streamer's are -1. */
const listen = (known: readonly ChatLine[]) => {
  const chat = new RecapChat(known, 'Pobbi TV');
  const said: number[] = [];
  for (const bubble of chat.bubbles) {
    bubble.setCmp({
      containerRef: null,
      setChat: ({ chatTypeId }) => said.push(chatTypeId),
      move: () => {},
    });
  }
  return { chat, said };
};

it('lets the streamer open, and then as many guests speak as there is time for', () => {
  const { chat, said } = listen([...lines(RECAP_OPENING, 8), ...lines(RECAP_RACING, 2)]);
  chat.firePresetChat(RECAP_OPENING, 500, 7);
  vi.advanceTimersByTime(1500);
  chat.stopChat();
  vi.advanceTimersByTime(5000);
  expect(said).toEqual([-1, RECAP_OPENING, RECAP_OPENING]);
  chat.firePresetChat(RECAP_RACING, 300, 8);
  vi.advanceTimersByTime(5000);
  expect(said.slice(3)).toEqual([-1, RECAP_RACING, RECAP_RACING]);
});

it('mourns a game first, and then cheers for the others in turns', () => {
  const { chat, said } = listen([
    ...lines(RECAP_DROP_GRILL, 4),
    ...lines(RECAP_TOP_3_LUNCH, 3),
    ...lines(RECAP_WINNER_COLLAB, 1),
  ]);
  const others = [
    [RECAP_TOP_3_LUNCH, 10],
    [RECAP_WINNER_COLLAB, 10],
  ] as const;
  chat.firePresetChat(RECAP_DROP_GRILL, 300, 1, () => chat.fireMixedChat(others, 'random'));
  vi.advanceTimersByTime(5000);
  expect(said).toEqual([
    RECAP_DROP_GRILL,
    RECAP_TOP_3_LUNCH,
    RECAP_WINNER_COLLAB,
    RECAP_TOP_3_LUNCH,
    RECAP_TOP_3_LUNCH,
  ]);
});
