import { ASSET_HOST } from '../../platform/settings';

export const MUSIC = {
  puzzle: `${ASSET_HOST}/puzzle/raspberry4.mp3`,
  feast: `${ASSET_HOST}/puzzle/summer_dive_stereo.mp3`,
};
