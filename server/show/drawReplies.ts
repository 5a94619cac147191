import type { ChatLine } from '../../src/api/records';
import { draw } from '../core/chance';
import { chatLines, viewers } from './chatList';
import { anyReplies, topics } from './viewerReplies';

/** Three or four viewers answer, never none. */
export const drawReplies = (sentence: string, random: () => number): ChatLine[] => {
  const fitting = topics.find(({ about }) => about.test(sentence))?.replies ?? anyReplies;
  const count = random() < 0.5 ? 3 : 4;
  return chatLines(5, draw(fitting, count, random), viewers(random));
};
