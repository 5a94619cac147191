import type { GuestCharacterInfo } from '../../api/ChristmasPackageInfo';
import { GuestCharacterMotionType as Motion } from '../../api/enums';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import type { Point } from '../../platform/contract';
import { type Burst, besideStreamer } from './bursts';
import { FaceStatus, type Reach } from './Eater';
import type { FoodMoverEntity } from './FoodMoverEntity';
import { MotionEater } from './MotionEater';
import type { TableFoodEntity } from './TableFoodEntity';

const MOTIONS = {
  [FaceStatus.Default]: Motion.Default,
  [FaceStatus.Shine]: Motion.Shine,
  [FaceStatus.BeforeEating]: Motion.BeforeEating,
  [FaceStatus.Eating]: Motion.Chewing,
};

/** Sits to the left of the streamer and eats out of the same hand: whoever gets the food has it. */
export class GuestEntity extends MotionEater<string> {
  readonly mouthPosition: Point;
  override burst: Burst;

  constructor(
    hand: FoodMoverEntity,
    private readonly guest: GuestCharacterInfo,
    /** The middle of those who sit at this table, in parts of the screen's height. */
    height: number,
  ) {
    const size = (SCREEN_HEIGHT * guest.size) / 1000;
    super(hand, 0, height * SCREEN_HEIGHT - (guest.overlapHeight / guest.height) * size, size);
    this.width = (size * guest.width) / guest.height;
    this.x = SCREEN_WIDTH / 2 - this.width * (0.5 + guest.rightMargin / guest.width);
    this.mouthPosition = { x: this.x + 0.05 * size, y: 1.08 * this.y };
    const top = (this.y - size / 2) / SCREEN_HEIGHT;
    this.burst = besideStreamer(top, this.x / SCREEN_WIDTH, false);
    this.face = this.faceFor(FaceStatus.Default, null);
  }

  protected override reachFor({ way }: TableFoodEntity): Reach {
    return { mouth: Math.max(0.13, way.reach) * this.height, near: 0.35 * this.height };
  }

  protected override faceFor(status: FaceStatus, food: TableFoodEntity | null): string | null {
    const { guestCharacterMotions: motions } = this.guest;
    const after = status === FaceStatus.Default && this.afterEating();
    const isDrinking = status === FaceStatus.Eating && food?.way.rim !== undefined;
    const type = isDrinking ? Motion.Drinking : MOTIONS[status];
    return after || (motions.find((motion) => motion.type === type)?.motionImage ?? null);
  }

  private afterEating(): string | undefined {
    const named = this.lastFood?.food.convenienceFoodCharacterMotions ?? [];
    return named
      .flatMap(({ guestCharacterMotionId }) =>
        this.guest.guestCharacterMotions.filter(({ id }) => id === guestCharacterMotionId),
      )
      .find(({ type }) => type === Motion.AfterEating)?.motionImage;
  }

  get pictures(): string[] {
    return this.guest.guestCharacterMotions.map(({ motionImage }) => motionImage);
  }
}
