import type { AwardName } from '../../../api/RecapAPI';
import { translationOf } from '../../../i18n/translationOf';

/** What the award is called in the player's language. */
export const getAwardTranslation = (award: AwardName) => {
  const { name, description } = translationOf(award.recapAwardTranslations) ?? award;
  return { name, description };
};
