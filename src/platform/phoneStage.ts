import { Dimensions } from 'react-native';
import type { Point } from './contract';
import { frameOf, intoFrame, stageFor } from './stageSize';

/** Read once. The window may still lack the room below the phone's own bars. */
export const stage = stageFor(Dimensions.get('screen'));

/** From a touch event's page position to the stage. */
export const toStage = (pageX: number, pageY: number): Point =>
  intoFrame(frameOf(stage, Dimensions.get('window')), { x: pageX, y: pageY });
