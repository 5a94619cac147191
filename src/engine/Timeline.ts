/** Steps that follow one another in play time, driven by whoever has the clock: they end with its screen. */
export class Timeline {
  private readonly steps: { wait: number; run: () => void }[] = [];

  /** Runs so many ms after the step that was added before it. */
  after(ms: number, run: () => void): this {
    this.steps.push({ wait: ms, run });
    return this;
  }

  /** Drops all that was still to come. */
  clear(): this {
    this.steps.length = 0;
    return this;
  }

  /** A long frame runs all the steps that it spans. */
  update(dt: number): void {
    let left = dt;
    for (let next = this.steps[0]; next; next = this.steps[0]) {
      if (next.wait > left) {
        next.wait -= left;
        return;
      }
      left -= next.wait;
      this.steps.shift();
      next.run();
    }
  }
}
