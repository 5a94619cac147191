import { Easing } from 'react-native';
import { along } from '../../../engine/along';
import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { Placement, Point } from '../../../platform/contract';
import { popScale } from '../../../play/table/popScale';
import { sizeOf } from '../../../play/table/TableFoodEntity';
import type { Care } from './readBaskets';

const FLIGHT = 2000;
/** It meets the water a little before it is out of sight. */
export const SPLASH = 1850;
const FADE = 300;

const ease = Easing.inOut(Easing.ease);

/** Flies in a high bow to the other side of the bath. */
export class ThrownCosmetic extends GameObject implements Thrown {
  readonly look: string;
  /** Where it falls into the water. */
  readonly end: Point;
  private time = 0;
  private readonly start: Point;

  constructor({ cosmetic }: Care, at: Point) {
    const { width, height } = sizeOf(
      cosmetic.pickedSize,
      cosmetic.pickedWidth,
      cosmetic.pickedHeight,
    );
    super(at.x, at.y, width, height);
    this.look = cosmetic.pickedImage;
    this.start = at;
    const isFromRight = at.x > SCREEN_WIDTH / 2;
    this.end = {
      x: 0.1 * at.x + (isFromRight ? 0 : 0.9 * SCREEN_WIDTH),
      y: at.y - 0.1 * SCREEN_HEIGHT,
    };
  }

  get isOver(): boolean {
    return this.time >= FLIGHT;
  }

  override get place(): Placement {
    const scale = popScale(this.time);
    return { ...super.place, scaleX: scale, scaleY: scale };
  }

  override update(dt: number): void {
    this.time = Math.min(FLIGHT, this.time + dt);
    const share = this.time / FLIGHT;
    this.x = along([this.start.x, this.end.x], ease(share));
    const top = this.start.y - 0.35 * SCREEN_HEIGHT;
    this.y =
      share < 0.5
        ? along([this.start.y, top], Easing.out(Easing.quad)(2 * share))
        : along([top, this.end.y], Easing.in(Easing.quad)(2 * share - 1));
    this.rotation = (this.end.x < this.start.x ? -1 : 1) * 200 * share;
    this.opacity = Math.min(1, (FLIGHT - this.time) / FADE);
  }
}
