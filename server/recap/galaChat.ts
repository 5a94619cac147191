import { CHAT_TYPE_ID } from '../../src/api/enums';
import type { ChatLine } from '../../src/api/records';
import { draw } from '../core/chance';
import { capitalized, fill, translations, type Words } from '../core/words';
import type { Award } from './awards';
import { FACES, lines } from './lines';

/** How many games run to the end. */
const FINALISTS = 3;

/** All that may be said while these games race, from the winner to the last: one list per situation. */
export const galaChat = (places: readonly Award[], random: () => number) => {
  const say = (chatTypeId: CHAT_TYPE_ID, words: readonly Words[], mode?: Words) => {
    const faces = draw(FACES, FACES.length, random);
    const chatList = words.map((line, i): ChatLine => {
      const text = mode ? capitalized(fill(line, 'mode', mode)) : line;
      return {
        chatTypeId,
        content: text.en,
        chatTranslations: translations(text, 'content'),
        profileImagePath: `/content/avatars/${faces[i % faces.length]}.webp`,
      };
    });
    return { chatList };
  };
  const [winner, ...others] = places;
  return [
    say(CHAT_TYPE_ID.RECAP_OPENING, lines.opening),
    say(CHAT_TYPE_ID.RECAP_RACING, lines.racing),
    say(CHAT_TYPE_ID.RECAP_DROP_COMMON, lines.dropCommon),
    ...places
      .slice(0, FINALISTS)
      .map(({ chat, mode }) => say(CHAT_TYPE_ID[`RECAP_TOP_3_${chat}`], lines.top3, mode)),
    ...others.map(({ chat, mode }) => say(CHAT_TYPE_ID[`RECAP_DROP_${chat}`], lines.drop, mode)),
    ...(winner
      ? [say(CHAT_TYPE_ID[`RECAP_WINNER_${winner.chat}`], lines.winner, winner.mode)]
      : []),
  ];
};
