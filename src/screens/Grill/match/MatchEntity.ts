import type { MatchStick } from '../../../api/GrillInfo';
import { Actor } from '../../../engine/Actor';
import { along } from '../../../engine/along';
import { approach } from '../../../engine/approach';
import { GameObject } from '../../../engine/GameObject';
import type { Placement, Point } from '../../../platform/contract';
import { MATCH, slotOf, TO_HEAD } from './matchPlaces';

/** In ms. */
const THROW = 1000;
const FADES = 0.9;

interface Pose extends Point {
  rotation: number;
}

/** One of the matches. Whoever strikes it says where it goes, and it follows smoothly. */
export class MatchEntity extends Actor<'fresh' | 'burned'> {
  /** Before the box, which else hides its lower half. */
  isInFront = false;
  private goal: Pose;
  private haste = 0.2;
  private flight: { from: Point; to: Point; height: number; age: number } | null = null;

  constructor(
    index: number,
    readonly kind: MatchStick,
  ) {
    const { x, y } = slotOf(index);
    // It comes up out of the box.
    super(x, y + MATCH.height, MATCH.width, MATCH.height, 'fresh');
    this.goal = { x, y, rotation: 0 };
  }

  get head(): Point {
    const turn = GameObject.convertToRadian(this.rotation);
    return { x: this.x + TO_HEAD * Math.sin(turn), y: this.y - TO_HEAD * Math.cos(turn) };
  }

  /** `haste`: the part of the way that it goes in a sixtieth of a second. */
  goTo(goal: Partial<Pose>, haste = 0.2): void {
    this.goal = { ...this.goal, ...goal };
    this.haste = haste;
  }

  /** In a high arc, and there it goes out of sight. */
  throwTo(to: Point, height: number): void {
    this.flight = { from: { x: this.x, y: this.y }, to, height, age: 0 };
  }

  get hasLanded(): boolean {
    return this.flight !== null && this.flight.age >= THROW;
  }

  override update(dt: number): void {
    const { goal, haste, flight } = this;
    this.rotation = approach(this.rotation, goal.rotation, haste, dt);
    if (!flight) {
      this.x = approach(this.x, goal.x, haste, dt);
      this.y = approach(this.y, goal.y, haste, dt);
      return;
    }
    flight.age += dt;
    const share = Math.min(1, flight.age / THROW);
    const { from, to, height } = flight;
    this.x = along([from.x, to.x], share);
    this.y = along([from.y, to.y], share) - 4 * height * share * (1 - share);
    this.opacity = Math.min(1, (1 - share) / (1 - FADES));
  }

  override get place(): Placement {
    return { ...super.place, zIndex: this.isInFront ? 3 : 1 };
  }
}
