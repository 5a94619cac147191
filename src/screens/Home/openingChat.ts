import { CHAT_TYPE_ID } from '../../api/enums';
import type { ChatLine } from '../../api/records';

/** One of the streamer's greetings, and then what the viewers say before the show. */
export const openingChat = (lines: readonly ChatLine[]): ChatLine[] => {
  const ofType = (type: CHAT_TYPE_ID) => lines.filter(({ chatTypeId }) => chatTypeId === type);
  const greetings = ofType(CHAT_TYPE_ID.LIVE_START);
  const greeting = greetings[Math.floor(Math.random() * greetings.length)];
  return [...(greeting ? [greeting] : []), ...ofType(CHAT_TYPE_ID.BEFORE_START)];
};
