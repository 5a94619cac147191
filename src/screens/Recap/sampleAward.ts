import { RecapAwardType } from '../../api/enums';
import type { AwardName, UserRecapAward } from '../../api/RecapAPI';
import { ASSET_HOST } from '../../platform/settings';

const called = (name: string, description = ''): AwardName => ({
  name,
  description,
  recapAwardTranslations: [],
});

/** For the development list: the year of somebody who loves ice cream. */
export const sampleAward: { userRecapAward: UserRecapAward; characterRewarded: boolean } = {
  userRecapAward: {
    recapAwardId: 107,
    topPercentile: 3.5,
    playCount: 248,
    recapAward: {
      ...called(
        'Queen of the Tall Glass',
        'You built towers of ice cream and cream until they touched the ceiling lamp.',
      ),
      awardType: RecapAwardType.Parfait,
      badgeImagePath: `${ASSET_HOST}/content/awards/parfait-badge.webp`,
      character: {
        name: 'Queen of the Tall Glass',
        normalImage: `${ASSET_HOST}/content/awards/parfait.webp`,
        characterTranslations: [],
      },
      bestRecapAward: called('Queen of the Sugar Crunch'),
      worstRecapAward: called('Champion of the Biggest Bite'),
    },
  },
  characterRewarded: false,
};
