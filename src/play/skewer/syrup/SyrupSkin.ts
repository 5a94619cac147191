import { ImageAssets } from '../../../kit/ImageAssets';
import type { PictureSource } from '../../../platform/contract';

/** Something that is held tilted to pour from it. */
export interface PourerSkin {
  /** While it has nothing to do yet. */
  idle: PictureSource;
  ready: PictureSource;
  pouring: PictureSource;
  stream: PictureSource;
  /** In degrees, clockwise. */
  tilt: number;
}

/** What the syrup station looks like. */
export interface SyrupSkin {
  potBody: PictureSource;
  sugarWater: PictureSource;
  syrup: PictureSource;
  potBorder: PictureSource;
  sugarPack: PourerSkin;
  kettle: PourerSkin;
  stove: PictureSource;
  fire: PictureSource;
  knob: {
    /** None is drawn when there is no picture. */
    idle?: PictureSource;
    ready: PictureSource;
    /** Without a picture of its own the ready one turns. */
    lit?: PictureSource;
    sparks: readonly PictureSource[];
  };
}

export const PLAIN_SKIN: SyrupSkin = {
  potBody: ImageAssets.potBody,
  sugarWater: ImageAssets.sugarWaterStack,
  syrup: ImageAssets.finishedStack,
  potBorder: ImageAssets.potBorder,
  sugarPack: {
    idle: ImageAssets.sugarPack,
    ready: ImageAssets.sugarPack,
    pouring: ImageAssets.sugarPackDrop,
    stream: ImageAssets.sugarDrop,
    tilt: 60,
  },
  kettle: {
    idle: ImageAssets.kettleInactive,
    ready: ImageAssets.kettleActive,
    pouring: ImageAssets.kettleActive,
    stream: ImageAssets.waterDrop,
    tilt: -40,
  },
  stove: ImageAssets.gasStove,
  fire: ImageAssets.gasFire,
  knob: {
    idle: ImageAssets.gasStoveButtonInactive,
    ready: ImageAssets.gasStoveButtonActive,
    sparks: [],
  },
};
