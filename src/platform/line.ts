import type { Off } from './contract';
import { Errand } from './Errand';
import { Listeners } from './Listeners';
import { onLineBack } from './lineBack';

/**
 * What can wait, in the order in which it gets the line: "hidden" is what a screen shows with the next touch,
 * "aside" what lies beyond the window's edge. Pictures that are seen never wait, but for those that have given
 * way to a press.
 */
const ORDER = [
  'seen',
  'answer',
  'code',
  'effect',
  'soon',
  'hidden',
  'music',
  'aside',
  'next',
] as const;
export type Purpose = (typeof ORDER)[number];

const rankOf = (purpose: Purpose) => ORDER.indexOf(purpose);

/** So many keep a slow line busy while some of them wait for their answer. */
const AT_ONCE = 4;
/** How often it is looked whether the line is needed, in ms. */
const LOOK = 100;
/** Whoever takes the line may need what is already on its way, and has asked for it by then. */
const GRACE = 60;

type Waiting = Pick<Errand, 'state' | 'start' | 'giveWay' | 'retry'>;

interface Place {
  purpose: Purpose;
  isDue: () => boolean;
}

/**
 * On a slow line, what is seen or waited for would share it with all that can't be seen yet. So that
 * stands in a queue, and gives way whenever a player goes on to something else.
 */
export class LineQueue {
  private readonly errands = new Map<Waiting, Place>();
  private readonly claims = new Set<object>();
  private readonly freed = new Listeners();
  private isNeeded = () => false;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor() {
    onLineBack(() => {
      for (const errand of this.errands.keys()) errand.retry();
    });
  }

  /** For as long as somebody waits: the line is taken back, and nothing new begins. */
  claim(): Off {
    const claim = {};
    this.claims.add(claim);
    this.takeBack();
    return () => {
      if (!this.claims.delete(claim) || this.claims.size > 0) return;
      this.freed.tell();
      // Whoever waited shows something now, whose pictures come first.
      this.lookLater();
    };
  }

  /** From all that is under way but can wait. It begins anew once what is seen is there. */
  takeBack() {
    setTimeout(() => {
      for (const errand of this.errands.keys()) errand.giveWay();
    }, GRACE);
  }

  /** Nothing new begins while this holds either. */
  watch(isPictureMissing: () => boolean) {
    this.isNeeded = isPictureMissing;
  }

  /** At once where nobody claims it. */
  whenFree(then: () => void): Off {
    if (this.claims.size === 0) {
      then();
      return () => {};
    }
    const off = this.freed.add(() => {
      off();
      then();
    });
    return off;
  }

  /** It doesn't begin before `isDue`. */
  later<Result>(
    purpose: Purpose,
    work: (signal: AbortSignal) => Promise<Result>,
    isDue = () => true,
  ): Errand<Result> {
    const errand = new Errand(work, () => this.lookAround());
    this.errands.set(errand, { purpose, isDue });
    this.lookAround();
    return errand;
  }

  /** Somebody else needs the same, and perhaps sooner. */
  bringForward(errand: Waiting, purpose: Purpose) {
    const place = this.errands.get(errand);
    if (place && rankOf(purpose) < rankOf(place.purpose)) place.purpose = purpose;
  }

  private lookAround() {
    for (const errand of this.errands.keys()) {
      if (errand.state === 'over') this.errands.delete(errand);
    }
    if (this.claims.size === 0 && !this.isNeeded()) this.startNext();
    this.lookLater();
  }

  private lookLater() {
    clearTimeout(this.timer);
    if (this.count('waiting') > 0) this.timer = setTimeout(() => this.lookAround(), LOOK);
  }

  private count(state: Waiting['state']) {
    return [...this.errands.keys()].filter((errand) => errand.state === state).length;
  }

  private startNext() {
    // What screens open with is known once their code is there: nothing less urgent comes beside that.
    const limit = this.isCodeComing() ? 'code' : 'next';
    const waiting = [...this.errands].filter(
      ([{ state }, { purpose, isDue }]) =>
        state === 'waiting' && rankOf(purpose) <= rankOf(limit) && isDue(),
    );
    waiting.sort(([, a], [, b]) => rankOf(a.purpose) - rankOf(b.purpose));
    const free = Math.max(0, AT_ONCE - this.count('running'));
    const chosen = waiting.slice(0, free);
    const next = waiting.find(([, { purpose }]) => purpose === 'next');
    // A long row of hidden shelves would keep the till back until the player stands before it.
    const last = chosen.at(-1)?.[1].purpose;
    const isKeptBack = (last === 'hidden' || last === 'aside') && !this.isNextComing();
    if (next && isKeptBack) chosen.splice(-1, 1, next);
    for (const [errand] of chosen) errand.start();
  }

  private isCodeComing() {
    return [...this.errands].some(
      ([{ state }, { purpose }]) =>
        purpose === 'code' && (state === 'waiting' || state === 'running'),
    );
  }

  private isNextComing() {
    return [...this.errands].some(
      ([{ state }, { purpose }]) => state === 'running' && purpose === 'next',
    );
  }
}

export const Line = new LineQueue();
