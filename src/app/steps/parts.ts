import type { UserInfo } from '../../api/records';
import { ImageAssets } from '../../kit/ImageAssets';
import type { PictureSource } from '../../platform/contract';
import { mealPictures } from '../../play/room/pet/petBox';

/** What several games open with. Functions, since a family's pictures are known once its code is there. */

export const till = (): PictureSource[] => [
  ImageAssets.topMachine,
  ImageAssets.bottomTable,
  ImageAssets.razer,
  ImageAssets.scannerOff,
  ImageAssets.scannerOn,
  ImageAssets.cardCatBig,
  ImageAssets.cardMachine,
  ImageAssets.cardScreen,
  ImageAssets.cardCatDefault,
  ImageAssets.cardCatHand,
  ImageAssets.cardCatWink,
];

/** The frame of a show, and the streamer's first faces. */
export const onAir = (): PictureSource[] => [
  ImageAssets.upperShader,
  ImageAssets.liveIcon,
  ImageAssets.phoneBar,
  ImageAssets.defaultFace,
  ImageAssets.wangFace,
  ImageAssets.eatingFace,
  ImageAssets.shineFace,
];

/** A pet that is fed. */
export const hungryPet = ({ userPet }: UserInfo): string[] =>
  mealPictures(userPet?.pet.petMotions ?? []);

/** What multiplies a result. */
export const roulette = (): PictureSource[] => [
  ImageAssets.rouletteBar,
  ImageAssets.rouletteArrow,
  ImageAssets.rouletteMoneyBtn,
  ImageAssets.adIcon,
  ImageAssets.moneyIcon,
];

/** In what light a food is shown that can be had from now on. */
export const newFood = (): PictureSource[] => [
  ImageAssets.rewardEffect,
  ImageAssets.grillingSparkle,
];
