import { HttpError } from './http';

/** What fails is tried again after this pause, in ms, then after twice as long, and so many times. */
const PAUSE = 5000;
const TRIES = 6;

type State = 'waiting' | 'running' | 'failed' | 'over';

/** Something to fetch that can wait. `work` rejects when its signal ends it. */
export class Errand<Result = unknown> {
  state: State = 'waiting';
  /** Rejects when it was dropped, or is given up after many tries. */
  readonly result: Promise<Result>;

  private settle: { resolve: (result: Result) => void; reject: (error: unknown) => void };
  private controller = new AbortController();
  private isUrgent = false;
  private tries = 0;

  constructor(
    private readonly work: (signal: AbortSignal) => Promise<Result>,
    private readonly onChange: () => void,
  ) {
    this.settle = { resolve: () => {}, reject: () => {} };
    this.result = new Promise((resolve, reject) => {
      this.settle = { resolve, reject };
    });
    // Whoever wants to know asks.
    this.result.catch(() => {});
  }

  start() {
    const controller = new AbortController();
    this.controller = controller;
    this.state = 'running';
    this.tries += 1;
    const ours =
      <Outcome>(end: (outcome: Outcome) => void) =>
      (outcome: Outcome) => {
        if (this.controller === controller && this.state === 'running') end(outcome);
      };
    this.work(controller.signal).then(
      ours((result: Result) => {
        this.settle.resolve(result);
        this.turn('over');
      }),
      ours((error: unknown) => this.fail(error)),
    );
  }

  /** Somebody needs it now. */
  hurry() {
    this.isUrgent = true;
    if (this.state === 'waiting' || this.state === 'failed') this.start();
  }

  /** The line is needed for something else. */
  giveWay() {
    if (this.isUrgent || this.state !== 'running') return;
    this.tries -= 1;
    this.stop('waiting');
  }

  /** The line was dead and is back. */
  retry() {
    if (this.state === 'failed') this.turn('waiting');
  }

  /** Nobody needs it any more. */
  drop() {
    if (this.state === 'over') return;
    this.settle.reject(new Error('no longer needed'));
    this.stop('over');
  }

  private fail(error: unknown) {
    const isRefused = error instanceof HttpError && error.status < 500;
    if (isRefused || this.tries >= TRIES) {
      this.settle.reject(error);
      return this.turn('over');
    }
    this.turn('failed');
    setTimeout(() => this.retry(), PAUSE * this.tries);
  }

  private stop(state: State) {
    const { controller } = this;
    this.state = state;
    controller.abort();
    this.onChange();
  }

  private turn(state: State) {
    this.state = state;
    this.onChange();
  }
}
