import { GrillFoodType } from '../../api/enums';
import type { GrillFood } from '../../api/GrillFood';
import { Actor } from '../../engine/Actor';
import type { Size } from '../../platform/contract';
import { listOf } from '../table/EdibleFood';
import { Boop } from './Boop';
import type { FoodChange } from './drawChange';
import { foodSize } from './threadFoods';

/** In ms for each picture of a food; no haste makes it shorter. */
const SHORTEST = 80;
const LONGEST = 3000;

const within = (value: number, least: number, most: number) =>
  Math.min(most, Math.max(least, value));

/** How long each picture of a food stays: large and wide ones take longer. `haste` is 1 when nobody hurries it. */
const stageTime = ({ size, width, height }: GrillFood, haste = 1): number => {
  const length = Math.max(0.01, (size || 0) / 1000);
  const ratio = width > 0 && height > 0 ? width / height : 1;
  const bulk = length * Math.max(1, within(ratio, 0.3, 3));
  return within(1225 * Math.sqrt(bulk / 0.18) * haste, SHORTEST, LONGEST);
};

const lookAt = (changes: number, stage: number) => `${changes}-${stage}`;

/** A food on its stick, from raw to done. The fire may make another one of it, and again another one of that. */
export class FoodEntity extends Actor<string> {
  stage = 0;
  /** How many of its changes are behind it. */
  changed = 0;
  /** What it has grown to: its box stays as large as the first food was. */
  size: Size;
  /** Of its lower edge, from the stick's lower end. */
  bottom = 0;
  /** All it can look like, by the name of the look. */
  readonly pictures: Readonly<Record<string, string>>;
  private cookedFor = 0;
  private readonly boop = new Boop(1.12);

  constructor(
    public food: GrillFood,
    private readonly stickHeight: number,
    /** In their order. */
    private readonly changes: readonly FoodChange[] = [],
  ) {
    const size = foodSize(food, stickHeight);
    super(0, 0, size.width, size.height, lookAt(0, 0));
    this.size = size;
    this.pictures = Object.fromEntries(
      [food, ...changes.map(({ changedFood }) => changedFood)].flatMap(({ grillingImage }, set) =>
        listOf(grillingImage).map((picture, stage) => [lookAt(set, stage), picture.trim()]),
      ),
    );
  }

  get lastStage(): number {
    const last = listOf(this.food.grillingImage).length - 1;
    return Math.max(this.food.type === GrillFoodType.GIFTBOX ? 1 : 0, last);
  }

  get isDone(): boolean {
    return this.stage >= this.lastStage;
  }

  /** From 0 to 1. */
  get progress(): number {
    return this.lastStage === 0 ? 0 : Math.min(1, this.stage / this.lastStage);
  }

  /** The fire has brought it to where it becomes another food. */
  get isDueToChange(): boolean {
    const changingFrame = this.changes[this.changed]?.changingFrame;
    return this.stage === changingFrame || (this.isDone && changingFrame === this.lastStage + 1);
  }

  /** True when it has come a stage further. */
  cook(dt: number, haste: number): boolean {
    if (this.isDone) return false;
    this.cookedFor += dt;
    if (this.cookedFor < stageTime(this.food, haste)) return false;
    this.show(this.stage + 1);
    return true;
  }

  show(stage: number): void {
    this.stage = stage;
    this.cookedFor = 0;
    this.boop.start();
  }

  becomeOther(): void {
    const change = this.changes[this.changed];
    if (!change) return;
    this.food = change.changedFood;
    this.size = foodSize(this.food, this.stickHeight);
    this.changed += 1;
    this.show(0);
  }

  /** `grow`: how much larger a press makes it. */
  step(dt: number, grow: number): void {
    this.boop.update(dt);
    const { width, height } = this.size;
    this.scale = this.boop.scale * grow * Math.max(width / this.width, height / this.height);
    const pictures = listOf(this.food.grillingImage).length;
    this.look = lookAt(this.changed, Math.min(this.stage, pictures - 1));
  }
}
