import { HttpError } from './http';
import { isLineAlive } from './lineBack';

/** What fails is tried again after this pause, in ms, then after twice as long, and so on. */
const PAUSE = 5000;
/** So often it may fail while the line is alive. A silence isn't its own fault, however long it lasts. */
const FAULTS = 6;

type State = 'waiting' | 'running' | 'failed' | 'over';

/** Something to fetch that can wait. `work` rejects when its signal ends it. */
export class Errand<Result = unknown> {
  state: State = 'waiting';
  /** Rejects when it was dropped, refused, or has failed too often. */
  readonly result: Promise<Result>;

  private settle: { resolve: (result: Result) => void; reject: (error: unknown) => void };
  private controller = new AbortController();
  private isUrgent = false;
  private faults = 0;
  private pause = PAUSE;
  private timer: ReturnType<typeof setTimeout> | undefined;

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
    clearTimeout(this.timer);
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
    this.stop('waiting');
  }

  /** The line was dead and is back. */
  retry() {
    this.pause = PAUSE;
    this.waitAgain();
  }

  /** Nobody needs it any more. */
  drop() {
    if (this.state === 'over') return;
    this.settle.reject(new Error('no longer needed'));
    this.stop('over');
  }

  private fail(error: unknown) {
    const isAnswered = error instanceof HttpError;
    if (isAnswered || isLineAlive()) this.faults += 1;
    if ((isAnswered && error.isRefusal) || this.faults >= FAULTS) {
      this.settle.reject(error);
      return this.turn('over');
    }
    this.turn('failed');
    this.timer = setTimeout(() => this.waitAgain(), this.pause);
    this.pause *= 2;
  }

  private waitAgain() {
    if (this.state === 'failed') this.turn('waiting');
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
