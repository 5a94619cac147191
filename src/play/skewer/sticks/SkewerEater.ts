import { ImageAssets } from '../../../kit/ImageAssets';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { PictureSource, Point } from '../../../platform/contract';
import { Eater, FaceStatus, type Reach } from '../../table/Eater';
import type { TableFoodEntity } from '../../table/TableFoodEntity';
import type { StickHand } from './StickHand';

export interface EaterSettings {
  /** How far to the right of the stage's middle, in layout units. */
  aside?: number;
  /** Looks to the right, as in a mirror. */
  isMirrored?: boolean;
  /** From one bite to the next opening of the mouth, in ms. */
  cooldown: number;
}

const SIZE = 0.32 * SCREEN_HEIGHT;
const MIDDLE = 0.345 * SCREEN_HEIGHT;

const OPEN_MOUTH = 200;

/** Somebody who bites off what is held to their mouth. */
export class SkewerEater extends Eater<PictureSource> {
  readonly mouthPosition: Point;
  readonly isMirrored: boolean;
  protected override face: PictureSource = ImageAssets.defaultFace;
  private readonly cooldown: number;

  constructor(
    protected override readonly hand: StickHand,
    { aside = 0, isMirrored = false, cooldown }: EaterSettings,
    private readonly onBite: (eater: SkewerEater, food: TableFoodEntity) => void,
  ) {
    super(hand, 0.5 * SCREEN_WIDTH + aside, MIDDLE, SIZE);
    this.isMirrored = isMirrored;
    this.cooldown = cooldown;
    this.mouthPosition = {
      x: this.x + (isMirrored ? 0.05 : -0.05) * SIZE,
      y: this.y + 0.08 * SIZE,
    };
  }

  protected override reachFor(): Reach {
    return { mouth: 0.12 * SIZE, near: 0.3 * SIZE };
  }

  /** A bare stick in the hand is admired, too. */
  protected override faceFor(status: FaceStatus): PictureSource {
    return status === FaceStatus.BeforeEating ? ImageAssets.wangFace : ImageAssets.shineFace;
  }

  /** The first bite of a hold comes at once, the next ones after a moment with an open mouth. */
  protected override bite(): void {
    this.bites.clear();
    if (!this.hand.stick?.isBitten) {
      this.chomp();
      return;
    }
    this.face = ImageAssets.wangFace;
    this.bites.after(OPEN_MOUTH, () => this.chomp());
  }

  /** Off whatever is held by now. */
  private chomp(): void {
    const food = this.eat();
    if (!food) {
      this.isEating = false;
      return;
    }
    this.faceStatus = FaceStatus.Eating;
    this.face = ImageAssets.eatingFace;
    this.onBite(this, food);
    this.bites.after(this.cooldown, () => this.finishBite());
  }

  /** The stick has been let go: the next one can be bitten at once. */
  rest(face: PictureSource = ImageAssets.defaultFace): void {
    this.isEating = false;
    this.faceStatus = FaceStatus.Default;
    this.face = face;
  }
}
