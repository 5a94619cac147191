import { GameObject, type ViewHandle } from '../../../engine/GameObject';
import type { ShowEffect } from './useEffectShow';

export interface DropEffectHandle extends ViewHandle {
  showDropEffect: ShowEffect;
}

/** Where the eaters of a show find its layer of falling pictures. */
export class DropEffectEntity extends GameObject<DropEffectHandle> {
  constructor() {
    super(0, 0, 0, 0);
  }
}
