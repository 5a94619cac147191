import type { BlockOverlayHandle } from './BlockOverlayCmp';

/** Where a show's entities find the view that keeps all touches from it. */
export class BlockOverlayEntity {
  cmpRef: BlockOverlayHandle | null = null;

  setCmp(cmpRef: BlockOverlayHandle | null): void {
    this.cmpRef = cmpRef;
  }
}
