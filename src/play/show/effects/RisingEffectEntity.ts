import { GameObject, type ViewHandle } from '../../../engine/GameObject';
import type { ShowEffect } from './useEffectShow';

export interface RisingEffectHandle extends ViewHandle {
  showRisingEffect: ShowEffect;
}

/** Where the eaters of a show find its layer of rising pictures. */
export class RisingEffectEntity extends GameObject<RisingEffectHandle> {
  constructor() {
    super(0, 0, 0, 0);
  }
}
