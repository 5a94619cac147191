import type { KitchenFruit } from '../../../api/KitchenInfo';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { checkAndTriggerHaptic } from '../../../kit/utils/checkAndTriggerHaptic';
import { isHapticActivated } from '../../../kit/utils/isHapticActivated';
import type { Point } from '../../../platform/contract';
import { type FruitMover, FruitMoverStatus } from './FruitMover';
import type { Stick } from './Stick';

export enum KitchenManagerStatus {
  Default = 0,
  /** The skewer is finished: no fruit can be picked any more. */
  End = 1,
}

/** From this fruit on the skewer may be handed on. */
const ENOUGH_FRUITS = 3;

/** Pixels along the stick between two ticks of the phone. */
const TICK_DISTANCE = 30;

/** Ten of them are over before the skewer leaves. */
const NOTE_TIME = 80;

/** Fruits that just fill the skewer come to a hair's breadth above or below its tip. */
const HAIR = 0.001;

const LONGEST_STEP = 0.03 * SCREEN_HEIGHT;

const { Ready, PickFruit, Rotated, Sticked, Completed } = FruitMoverStatus;

/** What who watches the fruits can react to: one is taken, enters the stick, lands, or is lost. */
export type FruitMoment = 'pick' | 'enter' | 'land' | 'lose';

/** One threading from the first fruit to the last. The movers take their fruits in order. */
export class KitchenManager {
  currentMoverIdx = 0;
  status = KitchenManagerStatus.Default;
  private lastStickedDistance = 0;
  private vibrationGage = 0;
  private isVibrationActivated = true;
  private lastTouch: Point = { x: 0, y: 0 };

  constructor(
    readonly stick: Stick,
    readonly fruitMovers: readonly FruitMover[],
    private readonly on: {
      firstFruit: () => void;
      enoughFruits: () => void;
      noSpaceInStick: () => void;
      moment?: (moment: FruitMoment) => void;
    },
  ) {
    for (const mover of fruitMovers) mover.onLand = () => this.advance(mover);
    void isHapticActivated().then((activated) => {
      this.isVibrationActivated = activated;
    });
  }

  /** The skewer as it is on screen, from the bottom up. */
  get fruitList(): KitchenFruit[] {
    return this.fruitMovers.flatMap((mover) =>
      mover.status === Completed && mover.kitchenFruit ? [mover.kitchenFruit] : [],
    );
  }

  /** On the stick, or sliding onto it. */
  holds(kitchenFruit: KitchenFruit) {
    return this.fruitMovers.some(
      (mover) =>
        mover.kitchenFruit?.id === kitchenFruit.id && [Sticked, Completed].includes(mover.status),
    );
  }

  pickUpFruit(kitchenFruit: KitchenFruit, touch: Point) {
    const falling = this.getCurrentMover();
    if (falling?.isFalling) falling.land();
    const mover = this.getCurrentMover();
    if (this.status === KitchenManagerStatus.End || mover?.status !== Ready) return;
    mover.pickUpFruit(kitchenFruit, touch);
    this.lastTouch = touch;
    this.stick.cmpRef?.showRotationArea(kitchenFruit);
    this.on.moment?.('pick');
  }

  /** In short steps, so that a quick hand can't jump over the tip of the stick. */
  moveFruit(kitchenFruit: KitchenFruit, touch: Point) {
    if (!this.getHeldMover(kitchenFruit)) return;
    const { x, y } = this.lastTouch;
    const steps = Math.ceil(Math.hypot(touch.x - x, touch.y - y) / LONGEST_STEP) || 1;
    for (let i = 1; i <= steps; i += 1) {
      const share = i / steps;
      this.follow(kitchenFruit, { x: x + (touch.x - x) * share, y: y + (touch.y - y) * share });
    }
    this.lastTouch = touch;
  }

  dropFruit(kitchenFruit: KitchenFruit) {
    const mover = this.getHeldMover(kitchenFruit);
    if (!mover) return;
    if (mover.status === Sticked) mover.goDown();
    else this.putBack(mover);
  }

  /** What slides down the stick still counts, what is in the hand doesn't. */
  end() {
    const mover = this.getCurrentMover();
    if (mover?.isFalling) mover.land();
    else if (mover && mover.status !== Ready) this.putBack(mover);
    this.status = KitchenManagerStatus.End;
  }

  moveUpFruitMovers() {
    for (const mover of this.fruitMovers) {
      if (mover.status === Completed) mover.cmpRef?.showMoveUpAnim();
    }
  }

  /** The finished skewer: every fruit hops once and sounds its note, from the bottom up. */
  sing() {
    this.fruitMovers.slice(0, this.currentMoverIdx).forEach(({ cmpRef }, i) => {
      setTimeout(() => {
        cmpRef?.playNote();
        cmpRef?.showBounce(0.18);
      }, NOTE_TIME * i);
    });
  }

  private getCurrentMover(): FruitMover | undefined {
    return this.fruitMovers[this.currentMoverIdx];
  }

  /** None for a finger whose fruit has landed under it, and for a second finger. */
  private getHeldMover(kitchenFruit: KitchenFruit) {
    const mover = this.getCurrentMover();
    // By its number: a purchase that is answered meanwhile may have all records drawn up anew.
    return mover?.kitchenFruit?.id === kitchenFruit.id && !mover.isFalling ? mover : undefined;
  }

  /** The tests look at where the fruit has been until now; only then it follows the finger. */
  private follow(kitchenFruit: KitchenFruit, touch: Point) {
    const mover = this.getHeldMover(kitchenFruit);
    if (!mover) return;
    if (this.isInRotationArea(mover)) this.turnUpright(mover);
    else if (mover.status === Rotated) this.leaveRotationArea(mover);
    if (mover.status === Sticked) this.tick(mover);
    mover.moveFruit(touch);
  }

  private isInRotationArea(mover: FruitMover) {
    const { rotationAreaInfo: area, entryY } = this.stick;
    const distance = Math.hypot(mover.x - area.x, mover.y - area.y);
    return distance < area.height / 2 && mover.bottomY < entryY;
  }

  private turnUpright(mover: FruitMover) {
    if (mover.status === PickFruit) mover.cmpRef?.rotateFruit();
    mover.status = Rotated;
  }

  private leaveRotationArea(mover: FruitMover) {
    if (mover.bottomY < this.stick.entryY) {
      mover.cmpRef?.cancelRotate();
      mover.status = PickFruit;
      return;
    }
    mover.status = Sticked;
    this.on.moment?.('enter');
    mover.cmpRef?.showStickEnterEffect();
    mover.cmpRef?.playStickEnterSound();
    mover.cmpRef?.stopFruitSelectSound();
    this.stick.cmpRef?.spurt();
    this.stick.setBottomLine(this.fruitMovers, this.currentMoverIdx);
  }

  private tick(mover: FruitMover) {
    const distance = Math.floor(mover.bottomY - this.stick.tipY);
    this.vibrationGage += distance - this.lastStickedDistance;
    this.lastStickedDistance = distance;
    if (Math.abs(this.vibrationGage) < TICK_DISTANCE) return;
    this.vibrationGage = 0;
    if (this.isVibrationActivated) void checkAndTriggerHaptic('rigid');
  }

  private putBack(mover: FruitMover) {
    this.stick.cmpRef?.hideRotationArea();
    mover.cancel();
    this.on.moment?.('lose');
  }

  private advance(mover: FruitMover) {
    this.on.moment?.('land');
    void checkAndTriggerHaptic('impactHeavy');
    mover.cmpRef?.playNote();
    // The blow runs down the skewer and dies away.
    [0.28, 0.13, 0.06].forEach((strength, below) => {
      this.fruitMovers[this.currentMoverIdx - below]?.cmpRef?.showBounce(strength);
    });
    this.currentMoverIdx += 1;
    if (this.currentMoverIdx === 1) this.on.firstFruit();
    if (this.currentMoverIdx === ENOUGH_FRUITS) this.on.enoughFruits();
    const isFull = mover.y - mover.height / 2 <= this.stick.tipY + HAIR;
    if (!isFull) return;
    this.status = KitchenManagerStatus.End;
    this.on.noSpaceInStick();
  }
}
