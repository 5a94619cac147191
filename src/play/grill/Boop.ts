const GROWS = 90;
const SHRINKS = 140;

/** Something swells for a moment, and is itself again. */
export class Boop {
  scale = 1;
  private age = GROWS + SHRINKS;

  constructor(private readonly peak: number) {}

  start(): void {
    this.age = 0;
  }

  update(dt: number): void {
    this.age += dt;
    const grown = Math.min(1, this.age / GROWS);
    const shrunk = Math.min(1, Math.max(0, this.age - GROWS) / SHRINKS);
    const out = 1 - (1 - grown) ** 3;
    const back = 1 - (1 - shrunk) ** 2;
    this.scale = 1 + (this.peak - 1) * (out - back);
  }
}
