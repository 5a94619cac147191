import { draw } from '../../../engine/draw';
import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Look, Point } from '../../../platform/contract';
import { ASSET_HOST } from '../../../platform/settings';

/** Of sugar, and as many drops of juice. */
export const CRUMBS_PER_BITE = 6;
const SHARDS = [1, 2, 3].map((kind) => `${ASSET_HOST}/content/effects/sugar-shard-${kind}.webp`);

const LIFE = 700;
/** Layout units per ms, and what falling adds to them in each ms. */
const SPEED = 0.00045 * SCREEN_HEIGHT;
const GRAVITY = 0.0000016 * SCREEN_HEIGHT;

/** A splinter of sugar or a drop of juice: flies up from a bite, turns, falls and fades. */
export class Crumb<Shown extends Look> extends GameObject implements Thrown<Shown> {
  private left = draw(0.7, 1) * LIFE;
  private readonly spin = draw(-0.6, 0.6);

  /** `size` is a share of the screen's height. */
  constructor(
    { x, y }: Point,
    size: number,
    readonly look: Shown,
  ) {
    super(x, y, size * SCREEN_HEIGHT, size * SCREEN_HEIGHT);
    const heading = GameObject.convertToRadian(draw(-160, -20));
    const speed = draw(0.5, 1) * SPEED;
    this.vx = speed * Math.cos(heading);
    this.vy = speed * Math.sin(heading);
  }

  get isOver(): boolean {
    return this.left <= 0;
  }

  override update(dt: number): void {
    this.left -= dt;
    this.vy += GRAVITY * dt;
    this.x += this.vx * dt;
    this.y += this.vy * dt;
    this.rotation += this.spin * dt;
    this.opacity = Math.max(0, Math.min(1, this.left / 200));
  }
}

/** What a bite into a candied fruit scatters. */
export const crumbsOf = (at: Point, fruit: string): Crumb<Look>[] =>
  Array.from({ length: CRUMBS_PER_BITE }, (_, i) => [
    new Crumb(at, draw(0.015, 0.025), SHARDS[i % SHARDS.length] ?? ''),
    new Crumb(at, draw(0.007, 0.017), { juiceOf: fruit }),
  ]).flat();
