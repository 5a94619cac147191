import type { Point } from './contract';

/** What can own a touch. */
export interface Taker {
  /** False leaves the touch to the next one. */
  start(at: Point): boolean;
  move(at: Point): void;
  end(at: Point, cancelled: boolean): void;
}

interface Touch {
  owner: Taker | null;
  at: Point;
}

/** Every touch on the stage by its identifier. Each has at most one owner, which keeps it to its end. */
export class Touches {
  private readonly all = new Map<number, Touch>();

  /** The first taker that wants it becomes its owner. A touch nobody wants may slide onto one later. */
  begin(id: number, at: Point, takers: Iterable<Taker>): boolean {
    this.end(id, undefined, true);
    const touch: Touch = { owner: null, at };
    this.all.set(id, touch);
    return this.offer(touch, takers);
  }

  move(id: number, at: Point, takers: () => Iterable<Taker>): void {
    const touch = this.all.get(id);
    if (!touch) return;
    touch.at = at;
    if (touch.owner) touch.owner.move(at);
    else this.offer(touch, takers());
  }

  end(id: number, at: Point | undefined, cancelled: boolean): void {
    const touch = this.all.get(id);
    if (!touch) return;
    // First, since an owner that closes something here would end it once more.
    this.all.delete(id);
    touch.owner?.end(at ?? touch.at, cancelled);
  }

  /** All of them are taken away, or only those of a view that closes. */
  cancel(owner?: Taker): void {
    for (const [id, touch] of [...this.all]) {
      if (!owner || touch.owner === owner) this.end(id, undefined, true);
    }
  }

  /** By this one, or by any. */
  isOwned(id: number, by?: Taker): boolean {
    const owner = this.all.get(id)?.owner;
    return Boolean(owner) && (!by || owner === by);
  }

  private offer(touch: Touch, takers: Iterable<Taker>): boolean {
    for (const taker of takers) {
      touch.owner = taker;
      if (taker.start(touch.at)) return true;
      touch.owner = null;
    }
    return false;
  }
}

/** All on the stage. */
export const touches = new Touches();
