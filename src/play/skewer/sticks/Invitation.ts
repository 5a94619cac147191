import type { SkewerStick } from './SkewerStick';

const PATIENCE = 2500;
const PAUSE = 1600;

/** While nothing is eaten, the skewers that are left hop one after the other. */
export class Invitation {
  private wait = PATIENCE;
  private next = 0;

  constructor(private readonly sticks: readonly Pick<SkewerStick, 'next' | 'hop'>[]) {}

  update(dt: number, isHolding: boolean): void {
    this.wait = isHolding ? PATIENCE : this.wait - dt;
    if (this.wait > 0) return;
    this.wait = PAUSE;
    const left = this.sticks.filter(({ next }) => next !== null);
    left[this.next % left.length]?.hop();
    this.next += 1;
  }
}
