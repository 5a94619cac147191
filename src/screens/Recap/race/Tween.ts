type Ease = (share: number) => number;

export const easeIn: Ease = (share) => share ** 3;
const easeOut: Ease = (share) => 1 - (1 - share) ** 3;

/** A number on its way to the latest aim. A new aim begins from wherever it is. */
export class Tween {
  private from: number;
  private aim: number;
  private elapsed = 0;

  constructor(
    public value: number,
    private readonly duration: number,
    private readonly ease: Ease = easeOut,
  ) {
    this.from = value;
    this.aim = value;
  }

  to(aim: number): void {
    if (aim === this.aim) return;
    this.from = this.value;
    this.aim = aim;
    this.elapsed = 0;
  }

  update(dt: number): void {
    this.elapsed = Math.min(this.duration, this.elapsed + dt);
    this.value = this.from + (this.aim - this.from) * this.ease(this.elapsed / this.duration);
  }
}
