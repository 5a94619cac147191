import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import { BOX, HoleHeight, Mole_Game_Character_Height as SIZE } from './moleLayout';

const HIDDEN = BOX.height + SIZE / 2;

/** In ms. */
const WAITS = 500;
const RISES = 1500;

/** Comes out of a hole when the bonus stage follows. Inside the hole's box. */
export class Pumpkin extends Actor<'pumpkin'> {
  static readonly RISES = WAITS + RISES;
  /** The middle of the lawn. */
  static readonly HOLE = 5;
  private age: number | undefined;

  constructor() {
    super(SIZE / 2, HIDDEN, SIZE, SIZE, 'pumpkin');
  }

  rise(): void {
    this.age = 0;
  }

  override update(dt: number): void {
    if (this.age === undefined) return;
    this.age += dt;
    const share = (this.age - WAITS) / RISES;
    const top = SIZE + HoleHeight;
    this.y =
      HIDDEN -
      (share < 0.9
        ? along([0, top], share / 0.9)
        : along([top, SIZE + HoleHeight / 2], (share - 0.9) / 0.1));
  }
}
