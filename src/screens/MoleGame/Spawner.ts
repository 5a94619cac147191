/** Sends somebody up at once, and then again and again. */
export class Spawner {
  /** Since the last one; absent before the first. */
  private waited: number | undefined;

  constructor(
    /** In ms. */
    private readonly period: number,
    private readonly spawn: () => void,
  ) {}

  /** At most one in a frame, however long that was. */
  update(dt: number): void {
    const waited = this.waited === undefined ? Infinity : this.waited + dt;
    this.waited = waited > this.period ? 0 : waited;
    if (waited > this.period) this.spawn();
  }
}
