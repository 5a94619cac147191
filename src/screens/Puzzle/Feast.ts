import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import { Timeline } from '../../engine/Timeline';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import type { Point, Size } from '../../platform/contract';

export enum CharacterStatus {
  /** The candles burn. */
  Init = 0,
  Default = 1,
  Blowing = 2,
  /** The mouth is wide open for a slice. */
  Wang = 3,
  Eating = 4,
  Chewing = 5,
}

const { Init, Default, Blowing, Wang, Eating, Chewing } = CharacterStatus;

interface Events {
  onSound: (sound: 'pick' | 'blow' | 'bite' | 'chew') => void;
  onBite: () => void;
  /** Of the mascot's status. */
  onChange: () => void;
  /** The last slice has been swallowed. */
  onEnd: () => void;
}

/** How many pictures there are of each kind. */
interface Counts {
  candles: number;
  blows: number;
  slices: number;
}

/** Where the mouth is. */
export const MOUTH = { x: SCREEN_WIDTH / 2, y: 0.42 * SCREEN_HEIGHT };
/** So close to it a slice is bitten. */
const REACH = 0.05 * SCREEN_HEIGHT;
/** How far above the finger a slice's lower edge is, in layout units. */
const LIFT = 40;
export const CAKE_TOP = 0.45 * SCREEN_HEIGHT;

/** In ms. */
const FLICKER = 200;
const BLOW_FRAME = 150;
const BLOWS = 800;
const BITES = 1000;
const CHEWS = 800;
/** The mouth can be seen open so long, from the second slice on. */
const GAPES = 300;
const POPS = 100;
const ENDS = 2000;

/** `candle`, `blow`, `cake` and `slice` with the number of a picture, from 0. */
type CakeLook = `${'candle' | 'blow' | 'cake'}${number}`;
type SliceLook = `slice${number}`;

/** The mascot's birthday cake: the candles are blown out, and then it is eaten slice by slice. */
export class Feast {
  status = Init;
  eaten = 0;
  readonly cake: Actor<CakeLook>;
  readonly slice: Actor<SliceLook>;
  private readonly script = new Timeline();
  /** Since the status changed, in ms. */
  private age = 0;
  private isHolding = false;
  private heldFor = 0;

  constructor(
    private readonly counts: Counts,
    cake: Size,
    slice: Size,
    private readonly events: Events,
  ) {
    const middle = CAKE_TOP + cake.height / 2;
    this.cake = new Actor(SCREEN_WIDTH / 2, middle, cake.width, cake.height, 'candle0');
    this.slice = new Actor(0, 0, slice.width, slice.height);
  }

  update(dt: number): void {
    this.age += dt;
    this.heldFor += dt;
    this.script.update(dt);
    this.slice.scale = along([0, 1], this.heldFor / POPS);
    this.cake.look = this.cakeLook;
    if (this.status === Default && this.isHolding) this.turn(Wang);
    if (this.status === Wang && this.isAtMouth && (this.eaten === 0 || this.age > GAPES)) {
      this.bite();
    }
  }

  render(): void {
    this.cake.render();
    this.slice.render();
  }

  /** A finger came down on the cake. The first one only blows out the candles. */
  take(at: Point): boolean {
    if (this.eaten >= this.counts.slices || this.isHolding || this.status === Blowing) return false;
    if (this.status === Init) {
      this.turn(Blowing);
      this.events.onSound('blow');
      this.script.after(BLOWS, () => this.turn(Default));
      return false;
    }
    this.isHolding = true;
    this.heldFor = 0;
    this.slice.look = `slice${this.eaten}`;
    this.events.onSound('pick');
    this.move(at);
    return true;
  }

  move({ x, y }: Point): void {
    this.slice.x = x;
    this.slice.y = y - LIFT - this.slice.height / 2;
  }

  /** What wasn't eaten lies on the cake again. */
  drop(): void {
    this.letGo();
    if (this.status === Wang) this.turn(Default);
  }

  private get isAtMouth(): boolean {
    return Math.hypot(this.slice.x - MOUTH.x, this.slice.y - MOUTH.y) < REACH;
  }

  private get cakeLook(): CakeLook {
    const { candles, blows } = this.counts;
    if (this.status === Init) return `candle${(Math.floor(this.age / FLICKER) + 1) % candles}`;
    const blow = Math.floor(this.age / BLOW_FRAME);
    if (this.status === Blowing && blow < blows) return `blow${blow}`;
    return `cake${this.eaten + Number(this.isHolding)}`;
  }

  private turn(status: CharacterStatus): void {
    this.status = status;
    this.age = 0;
    this.events.onChange();
  }

  private letGo(): void {
    this.isHolding = false;
    this.slice.look = null;
  }

  /** The finger has to come down anew for the next slice. */
  private bite(): void {
    const { events } = this;
    this.letGo();
    this.eaten += 1;
    this.turn(Eating);
    events.onSound('bite');
    events.onBite();
    this.script
      .clear()
      .after(BITES, () => {
        events.onSound('chew');
        this.turn(Chewing);
      })
      .after(CHEWS, () => this.turn(Default));
    if (this.eaten === this.counts.slices) this.script.after(ENDS - BITES - CHEWS, events.onEnd);
  }
}
