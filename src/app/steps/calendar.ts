import { ImageAssets } from '../../kit/ImageAssets';
import { picturesOf } from '../../screens/Recap/result/confettiLists';
import { type Game, step } from './Step';

const awards: Game = [
  step('RecapIntro', (_, { homeButtonInfo }) =>
    homeButtonInfo.recap
      ? [
          ImageAssets.recapIntroBackground,
          ImageAssets.recapAwardsTitle,
          ImageAssets.recapStartButton,
          ImageAssets.recapExitButton,
        ]
      : [],
  ),
  step('RecapAnimation', () => [ImageAssets.recapRaceBackground]),
  step('RecapResult', ({ userRecapAward }) => [
    ImageAssets.recapBanner,
    ImageAssets.recapResultBg,
    ImageAssets.recapResultUI,
    ...(userRecapAward ? picturesOf(userRecapAward) : []),
  ]),
];

export const games: readonly Game[] = [awards];
