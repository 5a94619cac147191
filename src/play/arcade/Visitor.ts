import { TycoonGameCustomerMotionType as Motion } from '../../api/enums';
import type { TycoonGameCustomer } from '../../api/TycoonGameAPI';
import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import type { Placement, Point } from '../../platform/contract';

type Mood = 'waiting' | 'good' | 'bad';

/** In ms. */
const JUMPS = 420;
const SULKS = 700;
const STEPS = 190;

const EVEN = [0, 1];
/** Out past its end and back. */
export const SPRINGY = [0, 0.45, 0.82, 1.04, 1.07, 1.02, 1];

/** Somebody who comes, wants something, and goes again, glad or not. */
export class Visitor extends Actor<Mood> {
  /** The time is nearly up. */
  isRestless = false;
  private from: Point = { x: this.x, y: this.y };
  private to = this.from;
  private way = { age: 0, duration: 1, curve: EVEN };
  private age = 1000 * Math.random();
  private moodAge = 0;
  /** Of the way out, in ms. */
  private leaves = 0;

  constructor(x: number, y: number, width: number, height: number) {
    super(x, y, width, height, 'waiting');
  }

  feel(mood: Mood): void {
    this.look = mood;
    this.moodAge = 0;
  }

  /** What isn't given stays as it is. */
  go({ x = this.to.x, y = this.to.y }: Partial<Point>, duration: number, curve = EVEN): void {
    this.from = { x: this.x, y: this.y };
    this.to = { x, y };
    this.way = { age: 0, duration, curve };
  }

  step(distance: number, duration: number): void {
    this.go({ x: this.to.x + distance }, duration);
  }

  fadeOut(duration: number): void {
    this.leaves = duration;
  }

  override update(dt: number): void {
    this.age += dt;
    this.moodAge += dt;
    this.way.age += dt;
    const { from, to, way } = this;
    const share = along(way.curve, way.age / way.duration);
    this.x = from.x + share * (to.x - from.x);
    this.y = from.y + share * (to.y - from.y);
    if (this.leaves > 0) this.opacity = Math.max(0, this.opacity - dt / this.leaves);
  }

  /** Nobody stands still: they breathe, hop along, jump for joy, shake with anger, tread about. */
  override get place(): Placement {
    const { left = 0, top = 0, ...place } = super.place;
    const breath = 0.012 * Math.sin(this.age / 260);
    const isWalking = this.from.x !== this.to.x && this.way.age < this.way.duration;
    const hop = isWalking
      ? 0.05 * this.height * Math.abs(Math.sin((Math.PI * this.age) / STEPS))
      : 0;
    return {
      ...place,
      left: left + this.anger,
      top: top - hop - this.joy,
      rotation: this.isRestless ? 3 * Math.sin(this.age / 45) : 0,
      scaleX: 1 - breath,
      scaleY: 1 + breath,
    };
  }

  private get joy(): number {
    if (this.look !== 'good') return 0;
    const jump = Math.abs(Math.sin((Math.PI * this.moodAge) / JUMPS));
    return 0.1 * this.height * jump * Math.max(0, 1 - this.moodAge / (3 * JUMPS));
  }

  private get anger(): number {
    if (this.look !== 'bad') return 0;
    const left = Math.max(0, 1 - this.moodAge / SULKS);
    return 0.05 * this.height * left * Math.sin(this.moodAge / 22);
  }
}

const MOODS: Record<Motion, Mood> = {
  [Motion.DEFAULT]: 'waiting',
  [Motion.GOOD]: 'good',
  [Motion.BAD]: 'bad',
};

/** For an ActorCmp. */
export const moodPictures = ({ tycoonGameCustomerMotions }: TycoonGameCustomer) => {
  const pictures: Record<Mood, string> = { waiting: '', good: '', bad: '' };
  for (const { type, imagePath } of tycoonGameCustomerMotions) pictures[MOODS[type]] = imagePath;
  return pictures;
};
