import { GameObject, type ViewHandle } from './GameObject';

/** Stands for a view that doesn't move: others reach it through `cmpRef`. */
export class HolderEntity<Handle extends ViewHandle> extends GameObject<Handle> {
  constructor() {
    super(0, 0, 0, 0);
  }
}
