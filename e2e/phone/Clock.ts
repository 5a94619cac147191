/** In ms, as all times here, and whole like them. */
const FRAME = 16;

interface Timer {
  at: number;
  callback: () => unknown;
  /** Comes again after so long. */
  every?: number;
}

const untilNow = () => new Promise((resolve) => setImmediate(resolve));

/**
 * The phone's time. It goes on only in `pass`, and stands still while a request or a picture is under
 * way: nothing depends on the speed of the machine.
 */
export class Clock {
  now = Date.now();
  /** What the game has thrown. */
  readonly errors: string[] = [];
  private readonly timers = new Map<number, Timer>();
  private readonly work = new Set<Promise<unknown>>();
  private lastId = 0;

  after = (ms: number, callback: () => unknown, every?: number): number => {
    this.lastId += 1;
    const at = this.now + Math.ceil(Math.max(0, ms || 0));
    this.timers.set(this.lastId, { at, callback, every });
    return this.lastId;
  };

  cancel = (id: number): void => {
    this.timers.delete(id);
  };

  nextFrame = (callback: (now: number) => unknown): number =>
    this.after(FRAME - (this.now % FRAME), () => callback(this.now));

  /** Time waits for this promise. */
  during = <Result>(promise: Promise<Result>): Promise<Result> => {
    const done = () => this.work.delete(promise);
    this.work.add(promise);
    promise.then(done, done);
    return promise;
  };

  async pass(ms: number): Promise<void> {
    const end = this.now + ms;
    for (;;) {
      await untilNow();
      while (this.work.size > 0) await Promise.allSettled(this.work).then(untilNow);
      const [id, timer] = this.earliest() ?? [];
      if (id === undefined || !timer || timer.at > end) break;
      this.now = Math.max(this.now, timer.at);
      if (timer.every === undefined) this.timers.delete(id);
      else timer.at = this.now + Math.max(1, timer.every);
      this.run(timer.callback);
    }
    this.now = end;
  }

  run = (callback: () => unknown): void => {
    try {
      callback();
    } catch (error) {
      this.fail(error);
    }
  };

  /** Errors of the script are none of Node's. */
  fail = (error: unknown): void => {
    const { message, stack } = error as Partial<Error>;
    this.errors.push(typeof stack === 'string' ? stack : String(message ?? error));
  };

  private earliest() {
    let first: [number, Timer] | undefined;
    for (const entry of this.timers) if (!first || entry[1].at < first[1].at) first = entry;
    return first;
  }
}
