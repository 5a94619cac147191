import type { GrillFanLetter } from '../../../api/GrillFanLetter';
import { translationOf } from '../../../i18n/translationOf';

/** Who has written what, in the player's language. */
export const wordsOf = ({ fanLetterContents: [content] }: GrillFanLetter) => {
  const words = translationOf(content?.fanLetterContentTranslations) ?? content;
  return { nickname: words?.nickname ?? '', contentText: words?.contentText ?? '' };
};
