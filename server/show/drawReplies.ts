import { CHAT_TYPE_ID } from '../../src/api/enums';
import type { ChatLine } from '../../src/api/records';
import type { Player } from '../core/player';
import { choose } from './chat/choose';
import { findTopic } from './chat/findTopic';
import { chatLines } from './chatList';

/** Three or four viewers answer, never none. */
export const drawReplies = (
  show: { player: Player; random: () => number },
  sentence: string,
): ChatLine[] => {
  const count = show.random() < 0.5 ? 3 : 4;
  const topic = findTopic(sentence)?.id ?? 'any';
  const answers = choose(show, [{ from: [`re: ${topic}`], count }]);
  return chatLines(
    show,
    CHAT_TYPE_ID.AFTER_EAT,
    answers.length ? answers : choose(show, [{ from: ['re: any'], count }]),
  );
};
