import type { CHAT_TYPE_ID } from '../../../src/api/enums';
import { eatingShow } from './eatingShow';
import { liveStart } from './liveStart';
import type { Script } from './Script';

/** Every situation that has lines, by its CHAT_TYPE_ID. */
export const chat: { [Situation in CHAT_TYPE_ID]?: Script } = { ...liveStart, ...eatingShow };
