import type { Point } from '../../platform/contract';
import type { Container } from './Container';
import type { HeldFood } from './HeldFood';
import type { Box } from './placeUnder';
import type { RowScroll } from './RowScroll';

/** What becomes of a helping that is let go: it lies in its place now, found no room there, or is just gone. */
export type Drop = 'taken' | 'refused' | 'lose';

/**
 * Where helpings are carried to. `ask` says what a drop would do, for the hint and for the drop alike: so
 * neither can promise what the other doesn't hold.
 */
export interface Target<Food, Answer> {
  /** Something is in the hand, or no more. */
  lift?(food: Food): void;
  settle?(delay?: number): void;
  /** What a drop would do here. Null where nothing would be hit. */
  ask(food: Food, held: Box): Answer | null;
  hint(answer: Answer | null): void;
  /** The helping would become something new with what lies there, which then shows through it. */
  isMix?(answer: Answer): boolean;
  take(answer: Answer): Drop;
  update(dt: number): void;
  render(): void;
}

type Moment = 'take' | Drop;

/** After a drop the target stays up until it has been seen. */
const SEEN = 90;

/** A player at a row of stands, with one free hand and something to fill. */
export class Counter<Food, Answer> {
  private container: Container<Food> | null = null;

  constructor(
    readonly held: HeldFood,
    readonly target: Target<Food, Answer>,
    readonly row: RowScroll,
    private readonly on: (moment: Moment, container: Container<Food>) => void,
  ) {}

  /** False for a second finger, and for what can't be had yet. */
  take(container: Container<Food>, at: Point): boolean {
    if (this.container || container.state !== 'open') return false;
    this.container = container;
    this.held.isSheer = false;
    this.target.lift?.(container.food);
    this.held.take(container.helping, at);
    this.row.start(at);
    this.on('take', container);
    return true;
  }

  move(at: Point) {
    if (!this.container) return;
    this.held.follow(at);
    const answer = this.target.ask(this.container.food, this.held.box);
    this.target.hint(answer);
    this.held.isSheer = answer !== null && this.target.isMix?.(answer) === true;
    this.row.move(at, answer !== null);
  }

  /** What became of the helping, if there was one. */
  release(): Drop | null {
    const { container, target, held } = this;
    if (!container) return null;
    this.container = null;
    this.row.stop();
    const answer = target.ask(container.food, held.box);
    target.hint(null);
    const moment = answer === null ? 'lose' : target.take(answer);
    const { emptied, picture } = container.helping;
    if (moment === 'lose') held.letGo();
    else held.letGo(moment === 'taken' ? emptied : picture);
    target.settle?.(moment === 'taken' ? SEEN : 0);
    this.on(moment, container);
    return moment;
  }

  update(dt: number) {
    this.held.update(dt);
    this.target.update(dt);
  }

  render() {
    this.row.render();
    this.held.render();
    this.target.render();
  }
}
