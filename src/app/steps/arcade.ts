import { ImageAssets } from '../../kit/ImageAssets';
import { ASSET_HOST } from '../../platform/settings';
import { STREET_PICTURES, VERDICT_PICTURES } from '../../screens/CatchPhotoGame/photoPictures';
import { resultPictures } from '../../screens/CategorizeGame/dollPictures';
import { crowdPictures } from '../../screens/FanSignGame/fanSignPictures';
import { pumpkinPictures } from '../../screens/MoleGame/molePictures';
import { feastPictures } from '../../screens/Puzzle/feastPictures';
import { PUZZLE_PARTS } from '../../screens/Puzzle/mascotParts';
import { roulette } from './parts';
import { type Game, step } from './Step';

const moles: Game = [
  step('MoleGame'),
  step('MoleGamePoppingTime', ({ moleGameInfo }) =>
    moleGameInfo ? pumpkinPictures(moleGameInfo) : [],
  ),
  step('MoleGameResult', ({ moleGameInfo }) => [
    ...Object.values(moleGameInfo?.uiResources.resultScreen ?? {}),
    ...roulette(),
  ]),
];

const dolls: Game = [
  step('CategorizeGame'),
  step('CategorizeGameResult', ({ gameInfo }) => [
    ...(gameInfo ? resultPictures(gameInfo) : []),
    ...roulette(),
  ]),
];

const fans: Game = [
  step('FanSignGameIntro', (_, { homeButtonInfo }) =>
    homeButtonInfo.fanSignGame ? crowdPictures() : [],
  ),
  step('FanSignGamePlay'),
  step('FanSignGameResult', () => [ImageAssets.fanSignResultBg, ...roulette()]),
];

const puzzle: Game = [
  step('Puzzle', (_, { homeButtonInfo }) =>
    homeButtonInfo.puzzle
      ? [ImageAssets.puzzleBg, ...PUZZLE_PARTS.map(({ image }) => ImageAssets[image])]
      : [],
  ),
  step('PuzzleEating', () => feastPictures(undefined)),
  step('PuzzleResult', () => [`${ASSET_HOST}/content/puzzle/photo-corner.webp`, ...roulette()]),
];

const photos: Game = [
  step('CatchPhotoGameLoading', (_, { homeButtonInfo }) =>
    homeButtonInfo.catchPobbi
      ? [ImageAssets.catchBackground, ImageAssets.catchBubble, ImageAssets.catchButton]
      : [],
  ),
  step(
    'CatchPhotoGame',
    () => STREET_PICTURES,
    () => VERDICT_PICTURES,
  ),
  step('CatchPhotoGameResult', () => [
    ImageAssets.catchResultBackground,
    ImageAssets.catchDecorSticker,
    ImageAssets.catchPerfectBadge,
  ]),
];

export const games: readonly Game[] = [moles, dolls, fans, puzzle, photos];
