import { GameObject, type ViewHandle } from '../../../engine/GameObject';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { BarKey, Heights } from './raceData';
import { easeIn, Tween } from './Tween';

/** How long a bar takes to another place, to another width, or to fade, in ms. */
const POSITION_ANIMATION_DURATION = 300;
/** It is still on its way when the next height comes, so it never stands still. */
const GROWTH = 400;

/** Where the bars stand: on the golden edge of the stage. */
const FOOT = 0.73 * SCREEN_HEIGHT;
const HIGHEST = 0.5 * SCREEN_HEIGHT;

export interface RaceBarHandle extends ViewHandle {
  /** It has taken the lead. */
  cheer: () => void;
}

/** A game in the race. `x` and `width` are those of its lane; the bar itself is thinner. */
export class RaceBar extends GameObject<RaceBarHandle> {
  private readonly growth = new Tween(0, GROWTH);
  private readonly left: Tween;
  private readonly lane: Tween;
  private readonly fading = new Tween(1, POSITION_ANIMATION_DURATION);

  constructor(
    readonly key: BarKey,
    readonly heights: Heights,
    left: number,
    lane: number,
  ) {
    super(left + lane / 2, FOOT, lane, 0);
    this.left = new Tween(left, POSITION_ANIMATION_DURATION);
    this.lane = new Tween(lane, POSITION_ANIMATION_DURATION, easeIn);
  }

  get finalValue(): number {
    return this.heights.at(-1) ?? 0;
  }

  grow(height: number): void {
    this.growth.to(height);
  }

  moveTo(left: number, lane: number): void {
    this.left.to(left);
    this.lane.to(lane);
  }

  fade(): void {
    this.fading.to(0);
  }

  override update(dt: number): void {
    for (const tween of [this.growth, this.left, this.lane, this.fading]) tween.update(dt);
    this.width = this.lane.value;
    this.height = Math.min(HIGHEST, Math.max(0, this.growth.value));
    this.x = this.left.value + this.width / 2;
    this.y = FOOT - this.height / 2;
    this.opacity = this.fading.value;
  }
}
