import { Easing } from 'react-native';
import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import type { Placement } from '../../platform/contract';

type GuestLook = 'vipNormal' | 'vipNope1' | 'vipNope2' | 'vipChange';

const SIDE = 0.27 * SCREEN_HEIGHT;
const SPOT = { x: SCREEN_WIDTH / 2, y: 0.43 * SCREEN_HEIGHT + SIDE / 2 };
const BESIDE = 0.5 * SCREEN_HEIGHT;

/** Of a step, in ms. */
const STEP = 200;

/** She comes from the right, wants what fans want, and leaves to the left. */
export class SpecialGuest extends Actor<GuestLook> {
  private age = 0;
  private way = { from: BESIDE, to: BESIDE, duration: 1 };

  constructor() {
    super(SPOT.x + BESIDE, SPOT.y, SIDE, SIDE, 'vipNormal');
  }

  enter(duration: number): void {
    this.walk(BESIDE, 0, duration);
  }

  leave(duration: number): void {
    this.walk(0, -BESIDE - SIDE / 2, duration);
  }

  override update(dt: number): void {
    this.age += dt;
    const { from, to, duration } = this.way;
    this.x = SPOT.x + along([from, to], this.age / duration);
  }

  override get place(): Placement {
    const { top = 0, ...place } = super.place;
    const isWalking = this.age < this.way.duration;
    const hop = isWalking ? 10 * Math.abs(Math.sin((Math.PI * this.age) / STEP)) : 0;
    const breath = 0.01 * Math.sin(this.age / 280);
    return { ...place, top: top - hop, scaleX: 1 - breath, scaleY: 1 + breath };
  }

  private walk(from: number, to: number, duration: number): void {
    this.way = { from, to, duration };
    this.age = 0;
  }
}

const GIFT_SIDE = 0.4 * SIDE;
const GIFT_TOP = 0.45 * SCREEN_HEIGHT + 0.3 * SIDE;

/** What she has brought, held up high. */
export class VipGift extends Actor<'gift'> {
  private age: number | undefined;

  constructor(private readonly rises: number) {
    super(SPOT.x, GIFT_TOP + GIFT_SIDE / 2, GIFT_SIDE, GIFT_SIDE);
  }

  rise(): void {
    this.look = 'gift';
    this.age = 0;
  }

  hide(): void {
    this.look = null;
  }

  override update(dt: number): void {
    if (this.age === undefined) return;
    this.age += dt;
    const risen = Easing.bounce(Math.min(1, this.age / this.rises));
    this.y = GIFT_TOP + GIFT_SIDE / 2 - along([0, 0.33, 0.275], risen) * SCREEN_HEIGHT;
  }
}
