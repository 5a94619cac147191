import type { ChatLine } from '../../src/api/records';
import { anyReplies, topics } from '../content/viewerReplies';
import { draw } from '../core/chance';
import { viewerLine } from './chatList';

/** Three or four viewers answer, never none. */
export const drawReplies = (sentence: string, random: () => number): ChatLine[] => {
  const fitting = topics.find(({ about }) => about.test(sentence))?.replies ?? anyReplies;
  const count = random() < 0.5 ? 3 : 4;
  return draw(fitting, count, random).map((text) => viewerLine(5, text, random));
};
