import { ASSET_HOST } from '../../platform/settings';

export const GIFT_BOX = `${ASSET_HOST}/images/2025-09-10/gift_box_closed.png`;
export const BACKGROUND = `${ASSET_HOST}/images/2025-09-10/reward_step_background.png`;

const SOUNDS = `${ASSET_HOST}/glacette/SecondDailyReward`;
export const MUSIC = `${SOUNDS}/attendance_bgm2.mp3`;
export const BREATH = `${SOUNDS}/whooo.mp3`;
export const PAPER = `${SOUNDS}/letter_up2.mp3`;
export const DAY_UP = `${SOUNDS}/day_up2.mp3`;
