import { ASSET_HOST } from '../../platform/settings';

/** For `useSoundPools`: what the signs and the last seconds sound like. */
export const SIGN_SOUNDS = {
  ready: [`${ASSET_HOST}/categorizeGame/ready_sound.mp3`, 1],
  go: [`${ASSET_HOST}/categorizeGame/go_sound.mp3`, 1],
  end: [`${ASSET_HOST}/categorizeGame/end_sound.mp3`, 1],
  beat: ['heartbeat.mp3', 2],
} as const;
