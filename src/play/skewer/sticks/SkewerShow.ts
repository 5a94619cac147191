import type { KitchenFruit } from '../../../api/KitchenInfo';
import { drawOne } from '../../../engine/draw';
import { HolderEntity } from '../../../engine/HolderEntity';
import { Sky } from '../../../engine/Sky';
import { Timeline } from '../../../engine/Timeline';
import { ImageAssets } from '../../../kit/ImageAssets';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import { checkAndTriggerHaptic } from '../../../kit/utils/checkAndTriggerHaptic';
import type { PictureSource, Point } from '../../../platform/contract';
import { Pictures } from '../../../platform/pictures';
import type { TableFoodEntity } from '../../table/TableFoodEntity';
import { BiteSounds } from './BiteSounds';
import { CRUMBS_PER_BITE, crumbsOf } from './Crumb';
import type { EatingHintHandle } from './EatingHint';
import { PICKED_SCALE } from './HeldStick';
import { Invitation } from './Invitation';
import { type EaterSettings, SkewerEater } from './SkewerEater';
import { SkeweredFood } from './SkeweredFood';
import { SkewerStick, type StickSettings } from './SkewerStick';
import { StickHand } from './StickHand';

/** Where skewers lie, in shares of the stage: the first one, and the way to the next. */
export interface SkewerRow {
  x: number;
  apart: number;
  y: number;
  /** In degrees to the right. */
  lean?: number;
}

/** What a show does when something happens to a skewer. */
interface SkewerEvents {
  onBite(): void;
  onPick?(): void;
  onRelease?(stick: SkewerStick): void;
}

/** The tip's fruit has its middle on the end of the stick, and the others hang below it. */
const STICKS: StickSettings = {
  measures: { baseGap: 0, minBaseGap: Number.NEGATIVE_INFINITY, topOffset: 0 },
  layers: { rest: 1, held: 100 },
  spread: PICKED_SCALE,
};

const REACTIONS: readonly PictureSource[] = [
  ImageAssets.chuHeartFace,
  ImageAssets.ddoingReverseFace,
  ImageAssets.euaakkFace,
  ImageAssets.hootFace,
  ImageAssets.huckFace,
  ImageAssets.shineOFace,
];

const toFood = (fruit: KitchenFruit, index: number) =>
  new SkeweredFood(
    index,
    { size: 1.5 * fruit.size, width: fruit.width, height: fruit.height },
    {
      eatingType: 0,
      pickedImage: fruit.sugarCoatedImage,
      pickedSize: fruit.size,
      pickedWidth: fruit.width,
      pickedHeight: fruit.height,
      eatingSound: fruit.eatingSound,
      afterEatingImage: fruit.afterEatingImage,
    },
  );

/** Candied skewers on a desk, one hand, and those whom it feeds. */
export class SkewerShow {
  readonly eaters: readonly SkewerEater[];
  readonly sticks: readonly SkewerStick[];
  readonly hand: StickHand;
  /** Enough for two bites in a row. */
  readonly crumbs = new Sky(4 * CRUMBS_PER_BITE);
  /** For whoever takes a skewer and doesn't know what to do with it. */
  readonly hint = new HolderEntity<EatingHintHandle>();
  private readonly sounds = new BiteSounds();
  private readonly pulse = new Timeline();
  private readonly invitation: Invitation;
  private lastBite: { eater: SkewerEater; food: TableFoodEntity } | null = null;

  constructor(
    /** One skewer after the other, each in the order in which it was threaded. */
    skewers: readonly (readonly KitchenFruit[])[],
    { x, apart, y, lean = 10 }: SkewerRow,
    /** One or two, from left to right. */
    eaters: readonly EaterSettings[],
    private readonly events: SkewerEvents,
  ) {
    this.hand = new StickHand({
      onBite: (food) => this.feel(food),
      onEaten: () => {},
      onPick: () => {
        this.lastBite = null;
        this.hint.cmpRef?.hide();
        events.onPick?.();
      },
      onRelease: (stick) => this.release(stick),
    });
    this.eaters = eaters.map(
      (settings) => new SkewerEater(this.hand, settings, (eater, food) => this.taste(eater, food)),
    );
    this.sticks = skewers.map((fruits, i) => {
      const rest = { x: (x + apart * i) * SCREEN_WIDTH, y: y * SCREEN_HEIGHT, lean };
      return new SkewerStick(rest, fruits.map(toFood), STICKS, this.hand, (at) => this.mouthAt(at));
    });
    this.invitation = new Invitation(this.sticks);
  }

  /** Whoever sits on that side of the stage. */
  private mouthAt(x: number): Point {
    const eater = x < SCREEN_WIDTH / 2 ? this.eaters[0] : this.eaters.at(-1);
    return eater?.mouthPosition ?? { x: 0, y: 0 };
  }

  /** Fetches what is heard and seen of a bite. */
  open(): void {
    const foods = this.sticks.flatMap((stick) => stick.foods.map(({ food }) => food));
    this.sounds.open(foods.map(({ eatingSound }) => eatingSound));
    const reactions = this.eaters.length > 1 ? REACTIONS : [];
    Pictures.ahead([...reactions, ...foods.map(({ afterEatingImage }) => afterEatingImage)]);
  }

  /** Behind the scene, where nobody can take them. */
  hide(isHidden: boolean): void {
    for (const stick of this.sticks) stick.isHidden = isHidden;
  }

  /** How it is done is shown before anybody has to ask. */
  begin(): void {
    const middle = this.sticks[2];
    if (middle) this.hint.cmpRef?.show(middle.initialPosition);
  }

  close(): void {
    this.sounds.close();
  }

  /** All skewers are eaten up and gone. */
  get isOver(): boolean {
    return this.sticks.every(({ isRemoved }) => isRemoved);
  }

  /** A bite goes through the sugar and then into the fruit. */
  private feel({ food }: TableFoodEntity): void {
    const thump = () => checkAndTriggerHaptic('impactHeavy');
    thump();
    this.pulse.clear().after(150, thump);
    this.sounds.play(food.eatingSound);
    this.events.onBite();
  }

  /** The sugar breaks, and out comes the juice. */
  private taste(eater: SkewerEater, food: TableFoodEntity): void {
    this.lastBite = { eater, food };
    for (const crumb of crumbsOf(eater.mouthPosition, food.food.pickedImage)) {
      this.crumbs.toss(crumb);
    }
  }

  /** Who has eaten makes the face of the last fruit, and the other one looks on. */
  private release(stick: SkewerStick): void {
    const { eater, food } = this.lastBite ?? {};
    for (const each of this.eaters) {
      if (!eater) each.rest();
      else if (each === eater) each.rest(food?.food.afterEatingImage || undefined);
      else each.rest(drawOne(REACTIONS));
    }
    if (!eater) this.hint.cmpRef?.show(stick.initialPosition);
    this.events.onRelease?.(stick);
  }

  /** Nobody eats before the show has begun, nor when it is over. */
  update(dt: number, isOn: boolean): void {
    if (isOn) {
      for (const eater of this.eaters) eater.update(dt);
      this.invitation.update(dt, this.hand.stick !== null);
    }
    this.pulse.update(dt);
    for (const stick of this.sticks) stick.update(dt);
  }

  render(): void {
    for (const entity of [...this.eaters, ...this.sticks]) entity.render();
  }
}
