import { GameObject, type ViewHandle } from '../../../engine/GameObject';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Placement, Point } from '../../../platform/contract';
import { Glide } from './Glide';

/** Of a stick that is eaten off. On the fire, in the larder and in the photo it has other lengths. */
export const STICK = { width: 0.06 * SCREEN_HEIGHT, height: 0.3 * SCREEN_HEIGHT };

/** It grows so much in the hand. */
export const PICKED_SCALE = 1.1;

/** A finger that rests trembles less than this. */
const DRAG = 0.01 * SCREEN_HEIGHT;

/** Anything on a stick that is dragged to a mouth: it stays under the finger, and points at the mouth. */
export abstract class HeldStick<Handle extends ViewHandle = ViewHandle> extends GameObject<Handle> {
  readonly initialPosition: Point;
  /** The finger has moved in this hold: whoever only touches a skewer doesn't eat it. */
  isDragged = false;
  /** The mouth that it points at. */
  protected aim?: Point;
  private pickedAt: Point = { x: 0, y: 0 };
  /** At the mouth, or pushed up past it. */
  private isAtMouth = false;
  private readonly glide = new Glide();
  /** Where on the stick it is held: so far from its middle towards the tip, */
  private grip = 0;
  /** and so far beside its axis, on the stage. */
  private beside: Point = { x: 0, y: 0 };

  constructor(
    { x, y }: Point,
    private readonly restDegree: number,
  ) {
    super(x, y, STICK.width, STICK.height);
    this.initialPosition = { x, y };
    this.degree = restDegree;
  }

  /** The mouth that a stick points at while it is held. */
  protected abstract readonly mouthAt: (heldX: number) => Point;

  protected takeHold(x: number, y: number): void {
    const [right, down] = [x - this.x, y - this.y];
    const lean = GameObject.convertToRadian(this.degree);
    const along = right * Math.sin(lean) - down * Math.cos(lean);
    this.beside = { x: right - along * Math.sin(lean), y: down + along * Math.cos(lean) };
    this.grip = PICKED_SCALE * along;
    this.glide.from(this);
    this.isDragged = false;
    this.pickedAt = { x, y };
    this.isAtMouth = false;
    this.aim = undefined;
    this.follow(x, y);
  }

  protected drag(x: number, y: number): void {
    this.isDragged ||= Math.hypot(x - this.pickedAt.x, y - this.pickedAt.y) > DRAG;
    this.follow(x, y);
  }

  /** Back to where it lay. */
  protected letGo(): void {
    this.glide.from(this);
    this.x = this.initialPosition.x;
    this.y = this.initialPosition.y;
    this.degree = this.restDegree;
  }

  private follow(x: number, y: number): void {
    const held = { x: x - this.beside.x, y: y - this.beside.y };
    this.towardMouse(held);
    const lean = GameObject.convertToRadian(this.degree);
    this.x = held.x - this.grip * Math.sin(lean);
    this.y = held.y + this.grip * Math.cos(lean);
  }

  /**
   * Turns about the finger. At the mouth the angle stays until the finger is below it again, or the
   * stick would turn over there.
   */
  private towardMouse(held: Point): void {
    const mouth = this.mouthAt(held.x);
    if (mouth !== this.aim) {
      // It turns softly from one mouth to the other.
      if (this.aim) this.glide.from(this);
      this.isAtMouth = false;
      this.aim = mouth;
    }
    const { x, y } = mouth;
    const degree = 90 + GameObject.convertToDegree(Math.atan2(y - held.y, x - held.x));
    const isAbove = held.y < y;
    const turnsOver = Math.cos(GameObject.convertToRadian(degree - this.degree)) < 0;
    const isNear = Math.hypot(x - held.x, y - held.y) < 0.15 * this.height;
    if (isNear || (isAbove && turnsOver)) this.isAtMouth = true;
    else if (this.isAtMouth && !isAbove) {
      this.isAtMouth = false;
      this.glide.from(this);
    }
    if (!this.isAtMouth) this.degree = degree;
  }

  /** How much of its upper end has gone into the mouth, of as much as is `bare`. */
  protected swallowedOf(bare: number): number {
    if (!this.aim) return 0;
    const lean = GameObject.convertToRadian(this.degree);
    const [right, down] = [this.aim.x - this.x, this.aim.y - this.y];
    const reach = right * Math.sin(lean) - down * Math.cos(lean);
    return Math.max(0, Math.min(bare, this.height / 2 - reach / PICKED_SCALE));
  }

  override update(dt: number): void {
    this.glide.update(dt);
  }

  override get place(): Placement {
    const { x, y, degree } = this.glide.poseOf(this);
    return {
      ...super.place,
      left: x - this.width / 2,
      top: y - this.height / 2,
      rotation: degree,
    };
  }
}
