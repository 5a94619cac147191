import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import { SCREEN_HEIGHT, SCREEN_WIDTH, WINDOW_HEIGHT } from '../../kit/layout';
import type { Point } from '../../platform/contract';

/** It runs from below the baker down to the edge. */
const REWARD_BOX_AREA_HEIGHT = WINDOW_HEIGHT - (WINDOW_HEIGHT / 2 + 0.15 * SCREEN_HEIGHT);

const SIDE = 0.3 * SCREEN_WIDTH;
const EDGE = 0.05 * SCREEN_WIDTH + SIDE / 2;
const MIDDLE = SCREEN_HEIGHT - REWARD_BOX_AREA_HEIGHT / 2;

/** In ms. */
const ENTRY = 1000;
const SHAKES = 2000;
const LOOK = 1000;
const HOP = 450;
const ROUND = 2000;

/** The outer ones stand higher. */
const placeOf = (idx: number): [x: number, y: number] => {
  if (idx === 0) return [EDGE, MIDDLE - 50];
  return idx === 2 ? [SCREEN_WIDTH - EDGE, MIDDLE - 50] : [SCREEN_WIDTH / 2, MIDDLE];
};

/** One of the boxes at pay day. It hops when it is its turn; the chosen one squats, shakes and springs open. */
export class RewardBox extends Actor<'closed' | 'open'> {
  private step: 'entry' | 'ready' | 'shaking' | 'open' | 'over' = 'entry';
  private age = 0;
  private readonly home: Point;

  constructor(
    private readonly idx: number,
    private readonly events: { onBurst: () => void; onEndBoxOpen: () => void },
  ) {
    const [x, y] = placeOf(idx);
    super(x, y, SIDE, SIDE, 'closed');
    this.home = { x, y };
    this.opacity = 0;
  }

  has({ x, y }: Point): boolean {
    return Math.max(Math.abs(x - this.home.x), Math.abs(y - this.home.y)) <= SIDE / 2;
  }

  /** False while it can't be opened yet. */
  press(): boolean {
    if (this.step !== 'ready') return false;
    this.goOnTo('shaking');
    return true;
  }

  /** One of them has been chosen. */
  rest(): void {
    if (this.step === 'ready') this.goOnTo('over');
  }

  override update(dt: number): void {
    this.age += dt;
    const { age, home } = this;
    if (this.step === 'entry') {
      this.opacity = Math.min(1, age / ENTRY);
      this.y = home.y - 30 * (1 - this.opacity);
      if (age >= ENTRY) this.goOnTo('ready');
    } else if (this.step === 'ready') {
      const turn = (age + ROUND - 0.4 * HOP * this.idx) % ROUND;
      this.y = home.y - 0.16 * SIDE * along([0, 0.8, 1, 0.8, 0, 0.25, 0], turn / HOP);
    } else if (this.step === 'shaking') {
      const strength = age / SHAKES;
      this.x = home.x + (2 + 4 * strength) * Math.sin(age / (28 - 10 * strength));
      this.scaleY = along([1, 0.8, 0.8, 0.78, 0.72], strength);
      this.scaleX = along([1, 1.06, 1.06, 1.08, 1.12], strength);
      if (age >= SHAKES) this.burst();
    } else if (this.step === 'open') {
      this.scale = along([0.8, 1.35, 1.08, 1.18, 1.15], age / 400);
      if (age < LOOK) return;
      this.goOnTo('over');
      this.events.onEndBoxOpen();
    }
  }

  private burst(): void {
    this.look = 'open';
    this.goOnTo('open');
    this.events.onBurst();
  }

  private goOnTo(step: RewardBox['step']): void {
    this.step = step;
    this.age = 0;
    this.x = this.home.x;
    this.y = this.home.y;
  }
}
