import type { GrillFood } from '../../api/GrillFood';
import { GameObject } from '../../engine/GameObject';
import { SCREEN_HEIGHT } from '../../kit/layout';
import type { Placement, Point } from '../../platform/contract';
import { drawChange } from './drawChange';
import { FoodEntity } from './FoodEntity';
import type { GrillAir } from './GrillAir';
import type { GrillSettings } from './GrillSettings';
import { PressFeel } from './PressFeel';
import { Rub } from './Rub';
import { Sizzle } from './Sizzle';
import { StickCooking } from './StickCooking';
import { ThreadedStick } from './ThreadedStick';
import type { Pose } from './threadFoods';

/** Waits on the plate, is carried, lies over the fire, shows that it is done, and comes to the others. */
type StickState = 'plate' | 'held' | 'grate' | 'showcase' | 'done' | 'finale';

interface StickEvents {
  onPick: () => void;
  /** It lies on its plate again, or over the fire. */
  onPutDown: (isOnGrate: boolean) => void;
  onPress: () => void;
  onTap: () => void;
  onFlip: () => void;
  /** A coloured fire has made another food of one of them. */
  onBewitched: (at: Point, size: number) => void;
  /** It is done, and shows itself. */
  onShowcase: () => void;
}

/** How much faster a food gets done while it is pressed onto the iron. */
const PRESSED = 0.12;
const SWIFTEST = 0.08;

const LAYERS: Record<StickState, number> = {
  plate: 20,
  grate: 20,
  done: 20,
  showcase: 21,
  held: 30,
  finale: 40,
};

/** A stick that is laid on the grate, pressed and turned. */
export class GrateStick extends ThreadedStick {
  state: StickState = 'plate';
  readonly cooking: StickCooking;
  readonly feel = new PressFeel({
    follow: 0.08,
    reach: 1.5,
    isStray: (step) => step > 2,
  });
  /** How far below its place it still is, while its plate comes in. */
  entrance = 0;
  private readonly rub = new Rub();
  private readonly sizzle = new Sizzle();
  private age = 0;
  private finger: Point = { x: 0, y: 0 };

  constructor(
    index: number,
    foods: readonly GrillFood[],
    matchStickId: number,
    private readonly settings: GrillSettings,
    air: GrillAir,
    private readonly events: StickEvents,
  ) {
    const { height } = settings.stick;
    const threaded = foods.map(
      (food) => new FoodEntity(food, height, drawChange(food, matchStickId)),
    );
    super(index, threaded, settings, air);
    this.cooking = new StickCooking(this.foods, {
      onStage: (food) => this.effects.pop(food),
      onChange: (food) => this.rethread(food),
      onFlip: events.onFlip,
      onDone: () => this.present(),
    });
    // An empty stick has nothing to cook, and nobody has to wait for it.
    if (foods.length === 0) this.state = 'done';
  }

  /** Done, and rested: it may come to the others. */
  get isReady(): boolean {
    const { showcase, rest } = this.settings;
    return this.foods.length === 0 || (this.state === 'done' && this.age >= showcase + rest);
  }

  // --- the finger ---------------------------------------------------------------------------------

  /** False when it can't be taken or pressed now. */
  touch(at: Point): boolean {
    this.finger = at;
    if (this.state === 'plate') {
      this.state = 'held';
      this.pose.settle({ ...this.gripped(at), scale: 1, rotation: 0 });
      this.events.onPick();
      return true;
    }
    if (this.state !== 'grate' || this.feel.isPressed) return false;
    this.feel.start();
    this.effects.hiss();
    this.events.onPress();
    return true;
  }

  move(at: Point): void {
    const dx = at.x - this.finger.x;
    const dy = at.y - this.finger.y;
    this.finger = at;
    if (this.state === 'held') this.pose.carry(this.gripped(at));
    else if (this.feel.isPressed) {
      this.feel.drag(dx, dy);
      this.effects.rub(this.cooking.target, this.rub.push(dx));
    }
  }

  release(): void {
    if (this.state === 'held') this.putDown();
    else if (this.feel.end() && this.state === 'grate') {
      this.feel.shove();
      this.events.onTap();
      this.cooking.hurry();
    }
  }

  private putDown(): void {
    const { grate, onGrate, onPlate } = this.settings;
    const { x, y } = this.pose.home;
    const isInside =
      Math.abs(x - grate.x) <= grate.width / 2 && Math.abs(y - grate.y) <= grate.height / 2;
    const place = (isInside ? onGrate : onPlate)[this.index];
    this.state = isInside && place ? 'grate' : 'plate';
    if (place) this.pose.settle(place);
    this.events.onPutDown(this.state === 'grate');
  }

  // --- the fire -----------------------------------------------------------------------------------

  /** It is done, and shows itself before it rests. */
  private present(): void {
    this.feel.end();
    this.sizzle.stop();
    this.state = 'showcase';
    this.age = 0;
    this.events.onShowcase();
  }

  /** Comes to the others. Nothing happens to it any more. */
  gather(pose: Pose): void {
    this.state = 'finale';
    this.pose.settle(pose, this.settings.finaleDuration);
  }

  private rethread(changed: FoodEntity): void {
    this.events.onBewitched(this.pointOn(changed, 0.5, 0), this.lengthOf(changed));
    this.makeRoom();
  }

  override update(dt: number): void {
    this.pose.update(dt, this.state === 'plate');
    this.feel.update(dt);
    this.rub.update(dt, this.feel.isPressed);
    this.age += dt;
    if (this.state === 'grate') this.fry(dt);
    if (this.state === 'showcase') this.showOff(dt);
    if (this.state === 'done') this.effects.glitter(dt);
    this.stepFoods(dt, 1 + 0.05 * this.feel.depth);
  }

  private fry(dt: number): void {
    const { feel, cooking, effects, rub } = this;
    this.sizzle.update(dt);
    const haste = (feel.isPressed ? PRESSED : 1) * (1 - rub.boost / 2);
    const { target } = cooking;
    if (feel.isPressed) effects.press(dt, target, Math.min(1, feel.held / 1500));
    else {
      effects.smoke(dt);
      effects.spit(dt, target);
    }
    cooking.update(dt, Math.max(SWIFTEST, haste));
  }

  private showOff(dt: number): void {
    const share = Math.min(1, this.age / this.settings.showcase);
    this.pose.lift(Math.sin(Math.PI * share), 0.012 * SCREEN_HEIGHT);
    this.effects.trail(dt);
    if (share === 1) this.state = 'done';
  }

  // --- how it is seen -----------------------------------------------------------------------------

  override get place(): Placement {
    const { feel, sizzle, rub } = this;
    const { along, across, rotation: shoved } = feel.nudge;
    const turn = GameObject.convertToRadian(this.pose.now.rotation);
    const rolled = this.state === 'grate' ? feel.rotation + rub.rotation : 0;
    const aside = {
      x: feel.x + sizzle.x + along * Math.sin(turn) + across * Math.cos(turn),
      y: feel.y + sizzle.y - along * Math.cos(turn) + across * Math.sin(turn) + this.entrance,
      rotation: shoved + sizzle.rotation + rolled,
    };
    return this.placeBeside(aside, LAYERS[this.state], this.cooking.side);
  }
}
