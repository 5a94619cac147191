import type { RecapAwardResult } from '../../api/RecapAPI';
import { Store } from '../../platform/store';

const KEY = 'unseenAwardOutfit';

/**
 * The winner's outfit is the player's as soon as the server has answered, and is shown at the gala's end. Who
 * left before that sees it the next time.
 */
export const noteUnseenOutfit = async (answer: RecapAwardResult): Promise<RecapAwardResult> => {
  const { userRecapAward, characterRewarded } = answer;
  if (!userRecapAward) return answer;
  const id = String(userRecapAward.recapAwardId);
  if (!characterRewarded) await Store.set(KEY, id);
  return { ...answer, characterRewarded: (await Store.get(KEY)) !== id };
};

export const markOutfitSeen = () => Store.remove(KEY);
