import { ImageAssets } from '../../kit/ImageAssets';
import { gardenPictures } from '../../screens/AdventCalendar/adventPictures';
import { BURNING } from '../../screens/EventAttendance/Cake';
import { RACE_PICTURES } from '../../screens/Recap/race/RecapAnimationScreenWrapper';
import { TROPHIES } from '../../screens/Recap/race/Trophy';
import { picturesOf } from '../../screens/Recap/result/confettiLists';
import { type Game, step } from './Step';

const awards: Game = [
  step(
    'RecapIntro',
    (_, { homeButtonInfo }) =>
      homeButtonInfo.recap
        ? [
            ImageAssets.recapIntroBackground,
            ImageAssets.recapAwardsTitle,
            ImageAssets.recapStartButton,
            ImageAssets.recapExitButton,
          ]
        : [],
    () => [ImageAssets.recapGradientShadow],
  ),
  step(
    'RecapAnimation',
    () => RACE_PICTURES,
    () => TROPHIES,
  ),
  step('RecapResult', ({ userRecapAward }) => [
    ImageAssets.recapBanner,
    ImageAssets.recapRankingPill,
    ...(userRecapAward ? picturesOf(userRecapAward) : []),
  ]),
  step(
    'RecapShare',
    () => [
      ImageAssets.recapResultBg,
      ImageAssets.recapResultUI,
      ImageAssets.shineFace,
      ImageAssets.recapResultConfirmButton,
      ImageAssets.recapResultShareButton,
    ],
    () => [ImageAssets.rewardEffect],
  ),
];

const advent: Game = [
  step('AdventCalendar', (_, { homeButtonInfo }) =>
    homeButtonInfo.adventCalendar2025 ? gardenPictures() : [],
  ),
];

/** In place of Home, when the game opens. */
const anniversary: Game = [
  step('EventAttendance', (_, { userInfo, eventAttendanceInfo }) =>
    eventAttendanceInfo?.activateTodayReward
      ? [
          ImageAssets.attendanceBg,
          userInfo.userCharacter.character.normalImage,
          ImageAssets.lovelyFace,
          ...BURNING,
        ]
      : [],
  ),
];

export const games: readonly Game[] = [awards, advent, anniversary];
