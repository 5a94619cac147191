import { Easing } from 'react-native';
import { Actor } from '../../engine/Actor';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import { TABLE_HEIGHT } from './bakeryLayout';

const SIDE = 0.6 * SCREEN_WIDTH;
const HOME = SCREEN_HEIGHT - 0.9 * TABLE_HEIGHT - SIDE / 2;

/** In ms. */
const DROPS = 1500;
const FADES_IN = 500;

/** What the famous customer leaves behind: it drops on the counter and bounces. */
export class GiftOnTable extends Actor<'gift'> {
  static readonly LANDS = DROPS + 500;
  private age: number | undefined;

  constructor() {
    super(SCREEN_WIDTH / 2, HOME, SIDE, SIDE, 'gift');
    this.opacity = 0;
  }

  drop(): void {
    this.age = 0;
  }

  take(): void {
    this.age = undefined;
    this.opacity = 0;
  }

  override update(dt: number): void {
    if (this.age === undefined) return;
    this.age += dt;
    const fallen = Easing.bounce(Math.min(1, this.age / DROPS));
    this.y = HOME - (1 - fallen) * 0.3 * SCREEN_HEIGHT;
    this.opacity = Math.min(1, this.age / FADES_IN);
  }
}
