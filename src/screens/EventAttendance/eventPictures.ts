import { ImageAssets } from '../../kit/ImageAssets';
import { ASSET_HOST } from '../../platform/settings';

export const GIFT_BOX = `${ASSET_HOST}/images/2025-09-10/gift_box_closed.png`;
export const BACKGROUND = `${ASSET_HOST}/images/2025-09-10/reward_step_background.png`;

/** What comes after the cake, when the stage is light again. */
export const LETTER = [
  BACKGROUND,
  GIFT_BOX,
  ImageAssets.letterBackground,
  ImageAssets.letterBg,
  ImageAssets.letterDeco,
  ImageAssets.letterFront,
  ImageAssets.moneyIcon,
  ImageAssets.gemIcon,
];

const SOUNDS = `${ASSET_HOST}/glacette/SecondDailyReward`;
export const MUSIC = `${SOUNDS}/attendance_bgm2.mp3`;
export const BREATH = `${SOUNDS}/whooo.mp3`;
export const PAPER = `${SOUNDS}/letter_up2.mp3`;
export const DAY_UP = `${SOUNDS}/day_up2.mp3`;
