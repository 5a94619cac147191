/** What has been missed while nobody looked isn't made up for. */
const MOST = 4;

/** Tells how often something that comes at intervals is due. */
export class Beat {
  private gathered = 0;

  /** Both in ms. */
  due(dt: number, interval: number): number {
    this.gathered += dt;
    const times = Math.floor(this.gathered / interval);
    this.gathered -= times * interval;
    return Math.min(MOST, times);
  }
}
