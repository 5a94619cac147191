import type { Placement } from '../platform/contract';
import { GameObject, type ViewHandle } from './GameObject';

interface ActorHandle<Look extends string> extends ViewHandle {
  show(look: Look | null): void;
}

/**
 * Something that has several pictures, of which one shows, or none: `look` names it. An ActorCmp holds
 * them all from the start, so that another look costs a frame nothing.
 */
export class Actor<Look extends string> extends GameObject<ActorHandle<Look>> {
  scaleX = 1;
  scaleY = 1;

  constructor(
    x: number,
    y: number,
    width: number,
    height: number,
    public look: Look | null = null,
  ) {
    super(x, y, width, height);
  }

  set scale(scale: number) {
    this.scaleX = scale;
    this.scaleY = scale;
  }

  override get place(): Placement {
    const { scaleX, scaleY } = this;
    return { ...super.place, scaleX, scaleY };
  }

  override render(): void {
    super.render();
    this.cmpRef?.show(this.look);
  }
}
