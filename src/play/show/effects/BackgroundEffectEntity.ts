import { GameObject, type ViewHandle } from '../../../engine/GameObject';
import type { ShowEffect } from './useEffectShow';

export interface BackgroundEffectHandle extends ViewHandle {
  showBackgroundEffect: ShowEffect;
}

/** Where the eaters of a show find its haunted background. */
export class BackgroundEffectEntity extends GameObject<BackgroundEffectHandle> {
  constructor() {
    super(0, 0, 0, 0);
  }
}
