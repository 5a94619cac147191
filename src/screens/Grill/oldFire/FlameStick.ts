import type { GrillFood } from '../../../api/GrillFood';
import { Timeline } from '../../../engine/Timeline';
import { SCREEN_HEIGHT as H, SCREEN_WIDTH as W } from '../../../kit/layout';
import type { Placement, Point } from '../../../platform/contract';
import type { FoodChange } from '../../../play/grill/drawChange';
import { FoodEntity } from '../../../play/grill/FoodEntity';
import { StickCooking } from '../../../play/grill/StickCooking';
import { ThreadedStick } from '../../../play/grill/ThreadedStick';
import type { Pose } from '../../../play/grill/threadFoods';
import type { GiftAir } from './GiftAir';
import { isGiftBox } from './giftBoxes';
import { FLAMES, OPEN_FIRE } from './openFire';

/** Waits on the plate, is held over the fire, shows that it is done, rests, and comes to the others. */
type StickState = 'plate' | 'held' | 'showcase' | 'done' | 'finale';

interface StickEvents {
  onPick: () => void;
  /** It lies on the plate, at first and after each hold. */
  onArrive: () => void;
  /** A food has come a stage further. */
  onStage: () => void;
  /** A present has jumped open, or the fire has made another food of one. */
  onOpen: (at: Point, size: number) => void;
  onBewitched: (at: Point, size: number) => void;
  onShowcase: () => void;
}

interface Threaded {
  food: GrillFood;
  /** What will become of it. */
  changes: readonly FoodChange[];
}

/** Beside the time that a food takes on the grate. */
const HASTE = 1 / 3.5;
const SMOKE = { interval: 80, chance: (progress: number) => 0.12 + 0.25 * progress, size: 0.09 };
/** In ms: for how long it fries on away from the fire. */
const FRIES_ON = 150;
/** In degrees, at the edge of the stage. */
const MOST_TILT = 30;

const MIDDLE: Pose = { x: 0.5 * W, y: 0.5 * H, scale: 1, rotation: 0 };
const COMES = 180;
const SHINES = 950;
const RETURNS = 280;

/** A stick that is held over the flames until all of it is done. */
export class FlameStick extends ThreadedStick {
  state: StickState = 'plate';
  /** Its turn has come. */
  isActive = false;
  private readonly cooking: StickCooking;
  private readonly script = new Timeline();
  private readonly home: Pose;
  /** Presents that are still to open. */
  private readonly shut: Set<FoodEntity>;
  private hasArrived = false;
  private tilt = 0;
  /** Since it was last over the flames. */
  private cooledFor = FRIES_ON;
  private shaken = 0;

  constructor(
    index: number,
    foods: readonly Threaded[],
    private readonly air: GiftAir,
    private readonly events: StickEvents,
    /** It stays in the middle, where all of them meet. */
    private readonly isLast: boolean,
  ) {
    const threaded = foods.map(
      ({ food, changes }) => new FoodEntity(food, OPEN_FIRE.stick.height, changes),
    );
    super(index, threaded, OPEN_FIRE, air);
    this.home = this.pose.home;
    this.shut = new Set(threaded.filter(({ food }) => isGiftBox(food)));
    this.cooking = new StickCooking(
      threaded,
      {
        onStage: (food) => {
          this.effects.pop(food);
          events.onStage();
        },
        onChange: (food) => this.becameOther(food),
        onFlip: () => {},
        onDone: () => this.present(),
      },
      false,
      false,
    );
    if (foods.length === 0) this.state = 'done';
  }

  get isFrying(): boolean {
    return this.cooledFor < FRIES_ON;
  }

  // --- the finger ---------------------------------------------------------------------------------

  override touch(at: Point): boolean {
    if (this.state !== 'plate' || !this.isActive) return false;
    this.state = 'held';
    this.hasArrived = false;
    this.tilt = 0;
    this.pose.settle({ ...this.gripped(at), scale: 1, rotation: 0 });
    this.events.onPick();
    return true;
  }

  override move(at: Point): void {
    if (this.state === 'held') this.pose.home = { ...this.pose.home, ...this.gripped(at) };
  }

  override release(): void {
    if (this.state !== 'held') return;
    this.state = 'plate';
    this.pose.settle(this.home);
    this.air.smoke.clear();
  }

  // --- the fire -----------------------------------------------------------------------------------

  private becameOther(food: FoodEntity): void {
    const tell = this.shut.delete(food) ? this.events.onOpen : this.events.onBewitched;
    tell(this.pointOn(food, 0.5, 0), this.lengthOf(food));
    food.rotation = 0;
    this.makeRoom();
  }

  /** It comes to the middle, shines, and goes back. */
  private present(): void {
    this.state = 'showcase';
    this.pose.settle(MIDDLE, COMES);
    this.script.after(COMES, () => this.shine()).after(SHINES, () => this.rest());
  }

  private shine(): void {
    this.events.onShowcase();
    this.effects.burst(18);
  }

  private rest(): void {
    if (!this.isLast) this.pose.settle(this.home, RETURNS);
    this.script.after(this.isLast ? 0 : RETURNS, () => {
      this.state = 'done';
    });
  }

  /** Comes to the others. Nothing happens to it any more. */
  gather(pose: Pose): void {
    this.state = 'finale';
    this.pose.settle(pose, 500);
  }

  override update(dt: number): void {
    if (this.state === 'held') this.lean(dt);
    this.pose.update(dt, this.isActive && this.state === 'plate');
    this.script.update(dt);
    this.arrive();
    this.cook(dt);
    this.stepFoods(dt);
  }

  /** Its tip leans towards the middle. */
  private lean(dt: number): void {
    const { home } = this.pose;
    const aside = Math.min(1, Math.max(-1, (home.x - 0.5 * W) / (0.4 * W)));
    this.tilt += (-MOST_TILT * aside - this.tilt) * Math.min(1, 0.03 * dt);
    this.pose.home = { ...home, rotation: this.tilt };
  }

  private arrive(): void {
    const isThere = this.state === 'plate' || (this.state === 'done' && !this.isLast);
    if (!isThere || this.hasArrived) return;
    this.hasArrived = true;
    this.events.onArrive();
  }

  private cook(dt: number): void {
    const isHot = this.state === 'held' && this.isAnyFoodInFireZone(FLAMES);
    const { target } = this.cooking;
    this.cooledFor = isHot ? 0 : this.cooledFor + dt;
    this.shake(dt, isHot ? target : null);
    if (isHot) {
      this.effects.smoke(dt, SMOKE);
      this.effects.spit(dt, target);
    }
    // Asked in each frame of its turn: some foods are done from the start.
    if (this.isActive) this.cooking.update(isHot ? dt : 0, HASTE);
  }

  /** A present that is about to open can't keep still. */
  private shake(dt: number, hot: FoodEntity | null): void {
    this.shaken += 0.025 * dt;
    for (const food of this.shut) food.rotation = food === hot ? 12 * Math.sin(this.shaken) : 0;
  }

  // --- how it is seen -----------------------------------------------------------------------------

  override get place(): Placement {
    return this.placeBeside(AS_IT_IS, this.layer);
  }

  private get layer(): number {
    if (this.state === 'finale') return this.pose.home.rotation === 0 ? 41 : 40;
    if (this.state === 'held' || this.state === 'showcase') return 30;
    return this.isActive ? 29 : 20 - this.index;
  }
}

const AS_IT_IS = { x: 0, y: 0, rotation: 0 };
