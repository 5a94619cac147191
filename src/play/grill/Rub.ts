const FRAME = 1000 / 60;

/** A finger that rubs a stick to and fro on the iron: it rolls, and gets done faster. */
export class Rub {
  /** From 0 to 1. */
  boost = 0;
  private speed = 0;

  /** How far the stick rolls, in degrees. */
  get rotation(): number {
    return 0.08 * this.speed;
  }

  /** `dx`: how far the finger went to the side. Returns how many sparks that strikes. */
  push(dx: number): number {
    if (Math.abs(dx) <= 2) return 0;
    this.speed = Math.min(180, Math.max(-180, this.speed + 0.15 * dx));
    this.boost = Math.min(1, this.boost + 0.0008 * Math.abs(dx));
    return Math.min(3, Math.floor(Math.abs(this.speed) / 20));
  }

  update(dt: number, isPressed: boolean): void {
    const frames = dt / FRAME;
    this.speed *= 0.85 ** frames;
    this.boost *= (isPressed ? 0.95 : 0.9) ** frames;
  }
}
