import { Timeline } from '../../engine/Timeline';

/** Hits in a row, each soon after the one before. */
export class Combo {
  count = 0;
  private readonly lapse = new Timeline();

  constructor(
    /** In ms. */
    private readonly patience: number,
    private readonly onEnd: () => void,
  ) {}

  hit(): void {
    this.count += 1;
    this.lapse.clear().after(this.patience, () => this.end());
  }

  end(): void {
    this.hold();
    this.count = 0;
    this.onEnd();
  }

  /** It lapses no more. */
  hold(): void {
    this.lapse.clear();
  }

  update(dt: number): void {
    this.lapse.update(dt);
  }
}
