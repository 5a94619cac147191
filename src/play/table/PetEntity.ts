import { PetMotionType } from '../../api/enums';
import type { PetMotion } from '../../api/records';
import type { Point, Size } from '../../platform/contract';
import type { PetEater } from '../room/pet/UserPetCmp';
import type { Burst } from './bursts';
import { FaceStatus, type Hand, type Reach } from './Eater';
import { MotionEater } from './MotionEater';

const { Default, Shine, BeforeEating, Eating, AfterEatingImage } = PetMotionType;

const MOTIONS = {
  [FaceStatus.Default]: Default,
  [FaceStatus.Shine]: Shine,
  [FaceStatus.BeforeEating]: BeforeEating,
  [FaceStatus.Eating]: Eating,
};

/** The pet beside the streamer. Its view tells it where it sits. */
export class PetEntity extends MotionEater<PetMotion> implements PetEater {
  mouthPosition = { x: 0, y: 0 };
  /** It eats in peace, unless a show has the viewers cheer it, too. */
  override burst: Burst = () => [];

  constructor(
    hand: Hand,
    private readonly motions: readonly PetMotion[],
  ) {
    super(hand, 0, 0, 0);
  }

  /** Its view knows where. */
  get isSeated(): boolean {
    return this.width > 0;
  }

  sit({ x, y, width, height }: Point & Size): void {
    Object.assign(this, { x, y, width, height });
    this.mouthPosition = { x, y };
  }

  /** It stretches: any food can be fed from the same distance. */
  protected override reachFor(): Reach {
    return { mouth: 0.5 * this.height, near: 1.2 * this.height };
  }

  /** Null for what this pet can't show: its view then has the idle picture. */
  protected override faceFor(status: FaceStatus): PetMotion | null {
    const after = status === FaceStatus.Default && this.afterEating();
    return after || (this.motions.find(({ type }) => type === MOTIONS[status]) ?? null);
  }

  private afterEating(): PetMotion | undefined {
    const named = this.lastFood?.food.convenienceFoodPetMotions ?? [];
    return named
      .flatMap(({ petMotionId }) => this.motions.filter(({ id }) => id === petMotionId))
      .find(({ type }) => type === AfterEatingImage);
  }
}
