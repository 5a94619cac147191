import { along } from '../../engine/along';
import { SCREEN_HEIGHT } from '../../kit/layout';
import type { Placement, Point } from '../../platform/contract';
import { DeckEntity } from '../table/DeckEntity';
import type { Helping } from './Container';
import type { Box } from './placeUnder';

/** It leaves the hand after a moment, a little upwards and to the right. */
const REST = 50;
const FADE = 100;
const DRIFT = 0.005 * SCREEN_HEIGHT;

/** It swells out of its dish, so that the eye finds it. */
const POP = 160;
const POP_SIZES = [0.6, 1.12, 1];

/** What is under it shows through. */
const SHEER = 0.8;

/** What the player carries. It floats above the finger, which would else hide it. */
export class HeldFood extends DeckEntity<string> {
  private helping: Helping | null = null;
  private leftOver: string | null = null;
  private leaving = REST + FADE;
  private age = 0;
  /** It would mix with what it is held over. */
  isSheer = false;

  /** `above`: from the finger to the centre of something so high, in layout units. */
  constructor(private readonly above: (height: number) => number) {
    super(0, 0, 0, 0);
  }

  get isHeld() {
    return this.helping !== null;
  }

  get box(): Box {
    const { x, y, width, height } = this;
    return { x, y, width, height };
  }

  take(helping: Helping, at: Point) {
    this.helping = helping;
    this.width = helping.width;
    this.height = helping.height;
    this.age = 0;
    this.follow(at);
  }

  follow({ x, y }: Point) {
    this.x = x;
    this.y = y - this.above(this.height);
  }

  /** `leftOver` is seen for a moment more. Without it there is nothing to be seen any more. */
  letGo(leftOver?: string) {
    this.helping = null;
    this.leftOver = leftOver ?? null;
    this.leaving = 0;
  }

  override update(dt: number) {
    this.age += dt;
    this.leaving += dt;
  }

  override get picture(): string | null {
    return this.helping?.picture ?? (this.leaving < REST + FADE ? this.leftOver : null);
  }

  override get place(): Placement {
    const place = super.place;
    if (this.helping) {
      const scale = along(POP_SIZES, this.age / POP);
      return { ...place, scaleX: scale, scaleY: scale, opacity: this.isSheer ? SHEER : 1 };
    }
    const gone = Math.min(1, Math.max(0, this.leaving - REST) / FADE);
    const { left = 0, top = 0 } = place;
    return { ...place, left: left + gone * DRIFT, top: top - gone * DRIFT, opacity: 1 - gone };
  }
}
