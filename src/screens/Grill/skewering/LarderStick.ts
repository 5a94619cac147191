import type { GrillFood } from '../../../api/GrillFood';
import { approach } from '../../../engine/approach';
import { GameObject, type ViewHandle } from '../../../engine/GameObject';
import { Timeline } from '../../../engine/Timeline';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { Placement, Point } from '../../../platform/contract';
import type { Box } from '../../../play/counter/placeUnder';
import { pointOnStick } from '../../../play/grill/threadFoods';
import { type CombinationRule, combinationIn } from '../recipeRules';
import { Morsel, SQUEEZE } from './Morsel';
import { isFull, LENGTH, middlesOf, WIDTH } from './stack';

/** They fan out. */
const POSITIONS = {
  left: { rotation: -15, x: SCREEN_WIDTH / 2 - 0.1 * SCREEN_HEIGHT },
  center: { rotation: 0, x: SCREEN_WIDTH / 2 },
  right: { rotation: 15, x: SCREEN_WIDTH / 2 + 0.1 * SCREEN_HEIGHT },
} as const;

const REST = 0.85 * SCREEN_HEIGHT;
const HOVERED = 1.1;
const BECKONING = 1.25;

/** What is held lower than this, in parts of the stick, is held over nothing. */
const HANDLE = 0.8;

/** How long a new food is seen before it melts with its own neighbours, in ms. */
const SEEN = 250;

/** From one food to the next, a shock takes so many ms. */
const SHOCK = 35;

interface StickHandle extends ViewHandle {
  show(morsels: readonly Morsel[]): void;
}

interface Events {
  /** Neighbours melt into something else: there, on the screen. */
  onCombine(rule: CombinationRule, at: Point): void;
  /** Nothing slides any more, and nothing else becomes of its foods. */
  onRest(): void;
}

/** A stick with its foods, which melt into others where a recipe says so. */
export class LarderStick extends GameObject<StickHandle> {
  isHovered = false;
  /** The lowest comes first. */
  private morsels: readonly Morsel[] = [];
  /** These melt together, so high above the lower end. */
  private melting: { run: readonly Morsel[]; middle: number } | null = null;
  private isChecking = false;
  /** How high each of them belongs. */
  private middles: readonly number[] = [];
  scale = 1;
  private hover = 1;
  private goal: Point & { scale: number };
  private readonly script = new Timeline();

  constructor(
    position: keyof typeof POSITIONS,
    private readonly rules: readonly CombinationRule[],
    private readonly on: Events,
  ) {
    const { x, rotation } = POSITIONS[position];
    // It comes in from below.
    super(x, REST + SCREEN_HEIGHT, WIDTH, LENGTH);
    this.rotation = rotation;
    this.goal = { x, y: REST, scale: 1 };
  }

  get foods(): readonly GrillFood[] {
    return this.morsels.map(({ food }) => food);
  }

  get isFull(): boolean {
    return isFull(this.foods);
  }

  get isBusy(): boolean {
    return this.isChecking || this.morsels.some(({ isSliding }) => isSliding);
  }

  /** The food comes down over the tip, from wherever it was held. */
  thread(food: GrillFood, held: Point): void {
    this.keep([
      ...this.morsels,
      new Morsel(food, { ...this.toStick(held), rotation: -this.rotation }),
    ]);
  }

  /** How far a held thing is from the stick. Endless where it wouldn't be threaded. */
  distanceTo({ x, y, width, height }: Box): number {
    const along = this.toStick({ x, y }).y;
    if (along > HANDLE * LENGTH) return Number.POSITIVE_INFINITY;
    const nearest = this.toScreen(LENGTH - Math.max(0, along));
    const beside = Math.abs(nearest.x - x) - width / 2;
    const above = Math.abs(nearest.y - y) - height / 2;
    return Math.hypot(Math.max(0, beside), Math.max(0, above));
  }

  /** Grows for a moment by itself. */
  beckon(): void {
    this.hover = BECKONING;
  }

  goTo(goal: Partial<Point> & { scale: number }): void {
    this.goal = { ...this.goal, ...goal };
  }

  /** It comes up to be seen, and its foods go to where they will lie on the fire. */
  finish(): void {
    this.goTo({ y: 0.54 * SCREEN_HEIGHT, scale: 1.1 });
    this.middles = middlesOf(this.foods, true);
  }

  override update(dt: number): void {
    const { x, y, scale } = this.goal;
    this.x = approach(this.x, x, 0.08, dt);
    this.y = approach(this.y, y, 0.08, dt);
    this.scale = approach(this.scale, scale, 0.08, dt);
    this.hover = approach(this.hover, this.isHovered && !this.isFull ? HOVERED : 1, 0.4, dt);
    this.script.update(dt);
    this.moveFoods(dt);
  }

  override render(): void {
    super.render();
    for (const morsel of this.morsels) morsel.render();
  }

  override get place(): Placement {
    const scale = this.scale * this.hover;
    return { ...super.place, scaleX: scale, scaleY: scale };
  }

  private moveFoods(dt: number): void {
    let hasArrived = false;
    this.morsels.forEach((morsel, i) => {
      const middle = this.melting?.run.includes(morsel) ? this.melting.middle : this.middles[i];
      if (morsel.move(LENGTH - (middle ?? 0), dt)) hasArrived = true;
    });
    if (!hasArrived) return;
    for (const [i, morsel] of this.morsels.entries())
      morsel.jolt((this.morsels.length - 1 - i) * SHOCK);
    if (!this.isChecking) this.check();
  }

  /** Whether something becomes of its foods. While one is still on its way down, that one will ask. */
  private check(): void {
    this.isChecking = false;
    if (this.isBusy) return;
    const found = combinationIn(this.foods, this.rules);
    if (found) this.combine(found.rule, found.start);
    else this.on.onRest();
  }

  private combine(rule: CombinationRule, start: number): void {
    const run = this.morsels.slice(start, start + rule.pattern.length);
    const middle = run.reduce((sum, { y }) => sum + LENGTH - y, 0) / run.length;
    this.isChecking = true;
    this.melting = { run, middle };
    for (const morsel of run) morsel.squeeze();
    this.script
      .after(SQUEEZE, () => {
        const melted = new Morsel(rule.combinationFood);
        melted.y = LENGTH - middle;
        melted.jolt();
        this.melting = null;
        const above = this.morsels.slice(start + run.length);
        this.keep([...this.morsels.slice(0, start), melted, ...above]);
      })
      .after(SEEN, () => this.check());
    this.on.onCombine(rule, this.toScreen(middle));
  }

  private keep(morsels: readonly Morsel[]): void {
    this.morsels = morsels;
    this.middles = middlesOf(this.foods);
    this.cmpRef?.show(morsels);
  }

  private toStick({ x, y }: Point): Point {
    const turn = GameObject.convertToRadian(-this.rotation);
    const [dx, dy] = [(x - this.x) / this.scale, (y - this.y) / this.scale];
    return {
      x: WIDTH / 2 + dx * Math.cos(turn) - dy * Math.sin(turn),
      y: LENGTH / 2 + dx * Math.sin(turn) + dy * Math.cos(turn),
    };
  }

  private toScreen(up: number): Point {
    return pointOnStick(this, LENGTH, up);
  }
}
