const FRAME = 1000 / 60;
/** In ms: a finger that has stood still for so long rests. */
const RESTS = 50;

/** A finger that rubs a stick to and fro on the iron: it rolls, and gets done faster. */
export class Rub {
  /** From 0 to 1. */
  boost = 0;
  private speed = 0;
  /** How far the finger has swung, in layout units. */
  private swing = 0;
  /** For how long the finger hasn't gone on, in ms. */
  private rested = 0;

  /** How far the stick rolls, in degrees. */
  get rotation(): number {
    return 0.08 * this.speed;
  }

  /** `dx`: how far the finger went to the side. Returns how many sparks that strikes. */
  push(dx: number): number {
    if (Math.abs(dx) <= 2) return 0;
    this.rested = 0;
    this.speed = Math.min(180, Math.max(-180, this.speed + 0.15 * dx));
    this.boost = Math.min(1, this.boost + 0.0008 * Math.abs(dx));
    // Turning back costs half of it, so that many short strokes strike sparks as well as a long one.
    this.swing = dx + (this.swing * dx > 0 ? this.swing : -this.swing / 2);
    return Math.min(3, Math.floor((0.15 * Math.abs(this.swing)) / 20));
  }

  update(dt: number, isPressed: boolean): void {
    const isRubbed = isPressed && this.rested < RESTS;
    this.rested += dt;
    if (isRubbed) return;
    const frames = dt / FRAME;
    this.swing = 0;
    this.speed *= 0.85 ** frames;
    this.boost *= (isPressed ? 0.95 : 0.9) ** frames;
  }
}
