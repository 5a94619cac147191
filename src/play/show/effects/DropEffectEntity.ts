import type { ViewHandle } from '../../../engine/GameObject';
import { HolderEntity } from '../../../engine/HolderEntity';
import type { ShowEffect } from './useEffectShow';

export interface DropEffectHandle extends ViewHandle {
  showDropEffect: ShowEffect;
}

/** Where the eaters of a show find its layer of falling pictures. */
export class DropEffectEntity extends HolderEntity<DropEffectHandle> {}
