import type { ViewHandle } from '../../../engine/GameObject';
import { HolderEntity } from '../../../engine/HolderEntity';
import type { ShowEffect } from './useEffectShow';

export interface RisingEffectHandle extends ViewHandle {
  showRisingEffect: ShowEffect;
}

/** Where the eaters of a show find its layer of rising pictures. */
export class RisingEffectEntity extends HolderEntity<RisingEffectHandle> {}
