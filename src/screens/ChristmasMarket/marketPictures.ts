import { ImageAssets } from '../../kit/ImageAssets';
import type { Known } from '../../kit/navigation';
import { photoPictures } from '../../play/result/resultPictures';
import { onAirPictures } from '../../play/show/onAirPictures';
import { deskFor } from '../../play/store/deskFor';
import { presentPicture } from './PresentPicture';
import { pictureOf } from './result/MarketPhoto';
import { LETTERS } from './snow';

/** The way to the market. */
export const sleighPictures = () => [
  ImageAssets.loadingChristmasBg,
  ImageAssets.loadingChristmasGround,
  ImageAssets.christmasLoadingPobbi,
  ...LETTERS,
];

export const paidPictures = () => [ImageAssets.shineFace, ImageAssets.convenienceNextButton];

/** The wrapping table, before it is known what lies on it. */
export const wrappingPictures = () => [
  ImageAssets.christmasMarket2025PackageBg,
  ImageAssets.christmasMarket2025ButtonLeft,
  ImageAssets.christmasMarket2025ButtonRight,
  ImageAssets.christmasMarket2025Button,
];

export const wrappedPictures = () => [ImageAssets.rewardEffect];

export const showPictures = ({
  uiResources,
  convenienceFoods = [],
  selectedPackageBox: box,
  selectedPackageDeco: card,
}: Known<'ChristmasEating'>) => [
  uiResources?.eatingBackground,
  uiResources && deskFor(convenienceFoods, uiResources),
  box && presentPicture(box.boxImage),
  card && presentPicture(card.decoImage),
  ...onAirPictures(),
];

export const resultPictures = ({
  uiResources,
  convenienceFoods = [],
}: Known<'ChristmasResult'>) => [
  ImageAssets.christmasResultBg,
  ImageAssets.christmasResultFrame,
  uiResources?.petChair,
  ...convenienceFoods.map(pictureOf),
  ...photoPictures(),
];
