import type { ViewHandle } from '../../../engine/GameObject';
import { HolderEntity } from '../../../engine/HolderEntity';

export interface ViewerDisplayHandle extends ViewHandle {
  show: (count: number) => void;
}

/** From the top down: above so many viewers the next change goes up as often as this. */
const CHANCES = [
  [10_000_000, 0],
  [9_000_000, 0.5],
  [5_000_000, 0.6],
  [3_000_000, 0.7],
  [1_000_000, 0.9],
] as const;

const LEAST = 100_000;
const INTERVAL = 1000;

/** A crowd grows the more slowly, the larger it is, and each time by `least` or up to 100,000 more. */
export const nextViewers = (count: number, random = Math.random, least = LEAST): number => {
  const [, chance] = CHANCES.find(([above]) => count > above) ?? [0, 1];
  const change = least + Math.floor(LEAST * random());
  return random() < chance ? count + change : count - change;
};

/** How many watch the show. */
export class ViewerDisplayEntity extends HolderEntity<ViewerDisplayHandle> {
  private time = 0;

  constructor(
    public count = 1_000_000 + Math.floor(1_000_000 * Math.random()),
    private readonly least = LEAST,
  ) {
    super();
  }

  override update(dt: number): void {
    this.time += dt;
    if (this.time <= INTERVAL) return;
    this.time = 0;
    this.count = nextViewers(this.count, Math.random, this.least);
    this.cmpRef?.show(this.count);
  }
}
