import type { GrillFood } from '../../../api/GrillFood';
import type { Point } from '../../../platform/contract';
import type { Drop, Target } from '../../../play/counter/Counter';
import type { Box } from '../../../play/counter/placeUnder';
import type { CampRecipes } from '../CampRecipes';
import { type CombinationRule, combinationIn } from '../recipeRules';
import { LarderStick } from './LarderStick';

/** How far from a stick a food may be let go, in parts of its larger side. */
const REACH = 0.3;

/** What a drop would do: this stick gets the food, unless it is full. */
interface Answer {
  stick: LarderStick;
  food: GrillFood;
  held: Box;
  /** It would melt with its new neighbours. */
  isMagic: boolean;
}

interface Events {
  onCombine(rule: CombinationRule, at: Point): void;
  /** The held food has come to another stick, or to none. */
  onReach(answer: Answer | null): void;
  onTake(): void;
  /** Every stick has a food now. */
  onReady(): void;
  /** No stick takes another one. */
  onFull(): void;
}

/** The three sticks of an evening, where a counter's foods go. */
export class Skewers implements Target<GrillFood, Answer> {
  readonly sticks: readonly LarderStick[];
  private reached: Answer | null = null;

  constructor(
    readonly recipes: CampRecipes,
    private readonly on: Events,
  ) {
    const events = { onCombine: on.onCombine, onRest: () => this.rest() };
    this.sticks = (['left', 'center', 'right'] as const).map(
      (position) => new LarderStick(position, recipes.combinationRules, events),
    );
  }

  lift(): void {
    this.on.onTake();
  }

  ask(food: GrillFood, held: Box): Answer | null {
    const reach = REACH * Math.max(held.width, held.height);
    const distances = this.sticks.map((stick) => stick.distanceTo(held));
    const nearest = Math.min(...distances);
    const stick = this.sticks[distances.indexOf(nearest)];
    if (!stick || nearest > reach) return null;
    const isMagic =
      !stick.isFull &&
      combinationIn([...stick.foods, food], this.recipes.combinationRules) !== null;
    return { stick, food, held, isMagic };
  }

  hint(answer: Answer | null): void {
    if (answer?.stick === this.reached?.stick) return;
    if (this.reached) this.reached.stick.isHovered = false;
    if (answer) answer.stick.isHovered = true;
    this.reached = answer;
    this.on.onReach(answer);
  }

  take({ stick, food, held }: Answer): Drop {
    if (stick.isFull) return 'refused';
    stick.thread(food, held);
    if (this.sticks.every(({ foods }) => foods.length > 0)) this.on.onReady();
    return 'taken';
  }

  /** Shows which sticks still wait for a food. */
  beckon(): void {
    for (const stick of this.sticks) if (stick.foods.length === 0) stick.beckon();
  }

  /** The foods of each stick, from left to right. */
  get grillFoods(): GrillFood[][] {
    return this.sticks.map(({ foods }) => [...foods]);
  }

  get isBusy(): boolean {
    return this.sticks.some(({ isBusy }) => isBusy);
  }

  update(dt: number): void {
    for (const stick of this.sticks) stick.update(dt);
  }

  render(): void {
    for (const stick of this.sticks) stick.render();
  }

  private rest(): void {
    if (this.isBusy) return;
    this.recipes.lookForFeast(this.grillFoods);
    if (!this.recipes.isMerging && this.sticks.every(({ isFull }) => isFull)) this.on.onFull();
  }
}
