import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import type { Point } from '../../platform/contract';
import { PART_SCALE, type PUZZLE_PARTS, type PuzzlePiecePosition } from './mascotParts';

/** How far above the finger its lower edge is, in layout units. */
const LIFT = 40;

/** In ms. */
export const VANISHES = 300;
const APPEARS = 150;
const BEAT = 1000;

const toMillionths = (units: number) => Math.floor((units / SCREEN_HEIGHT) * 1e6) / 1e6;

/** A part of the mascot in the player's hand. */
export class Piece extends Actor<'piece'> {
  /** It waits to be taken for the first time. */
  isBeating = false;
  private isShown = false;
  private age = 0;

  constructor(readonly part: (typeof PUZZLE_PARTS)[number]) {
    super(0, 0, part.width * PART_SCALE, part.height * PART_SCALE, 'piece');
    this.opacity = 0;
    this.wait(0.68);
  }

  /** In the middle of the stage; `top` in stage heights. */
  wait(top: number): void {
    this.x = SCREEN_WIDTH / 2;
    this.y = top * SCREEN_HEIGHT + this.height / 2;
  }

  hold({ x, y }: Point): void {
    this.x = x;
    this.y = y - LIFT - this.height / 2;
  }

  appear(): void {
    this.isShown = true;
  }

  vanish(): void {
    this.isShown = false;
  }

  /** Whatever it was about to do. */
  showAtOnce(isShown: boolean): void {
    this.isShown = isShown;
    this.opacity = Number(isShown);
  }

  /** Where it lies, as others are told. */
  get position(): PuzzlePiecePosition {
    const left = toMillionths(this.x - this.width / 2);
    return { key: this.part.key, left, top: toMillionths(this.y - this.height / 2) };
  }

  override update(dt: number): void {
    const step = this.isShown ? dt / APPEARS : -dt / VANISHES;
    this.opacity = Math.min(1, Math.max(0, this.opacity + step));
    this.age = this.isBeating ? this.age + dt : 0;
    this.scale = along([1, 1.05, 1], (this.age % BEAT) / BEAT);
  }
}
