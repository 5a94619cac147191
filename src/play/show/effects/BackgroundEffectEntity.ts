import type { ViewHandle } from '../../../engine/GameObject';
import { HolderEntity } from '../../../engine/HolderEntity';
import type { ShowEffect } from './useEffectShow';

export interface BackgroundEffectHandle extends ViewHandle {
  showBackgroundEffect: ShowEffect;
}

/** Where the eaters of a show find its haunted background. */
export class BackgroundEffectEntity extends HolderEntity<BackgroundEffectHandle> {}
