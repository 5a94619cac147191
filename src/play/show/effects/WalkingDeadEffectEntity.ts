import type { ViewHandle } from '../../../engine/GameObject';
import { HolderEntity } from '../../../engine/HolderEntity';
import type { ShowEffect } from './useEffectShow';

export interface WalkingDeadEffectHandle extends ViewHandle {
  showWalkingDeadEffect: ShowEffect;
}

/** Where the eaters of a show find those who hop across the stage. */
export class WalkingDeadEffectEntity extends HolderEntity<WalkingDeadEffectHandle> {}
