import { Timeline } from '../../engine/Timeline';

/** So many hits of a combo start a fever. */
const THRESHOLD = 15;
/** The last dolls before it are all alike, too. */
const NEAR = THRESHOLD - 3;

/** In ms. */
const TITLE = 800;
const LASTS = 3500;

interface Events {
  onStart: () => void;
  /** The title has been read. */
  onTitleEnd: () => void;
  /** After every end, and whenever a combo ends. */
  onEnd: () => void;
}

/** Comes when a combo is long, and makes the next dolls all of one kind. */
export class Fever {
  isOn = false;
  isTitleOn = false;
  private count = 0;
  private readonly script = new Timeline();

  constructor(private readonly events: Events) {}

  /** Whether dolls that set off now are all alike. */
  get makesAlike(): boolean {
    return this.isOn || this.count >= NEAR;
  }

  hit(): void {
    if (this.isOn) return;
    this.count += 1;
    if (this.count < THRESHOLD) return;
    this.count = 0;
    this.isOn = true;
    this.isTitleOn = true;
    this.events.onStart();
    this.script
      .clear()
      .after(TITLE, () => {
        this.isTitleOn = false;
        this.events.onTitleEnd();
      })
      .after(LASTS - TITLE, () => this.end());
  }

  end(): void {
    this.script.clear();
    this.count = 0;
    this.isOn = false;
    this.isTitleOn = false;
    this.events.onEnd();
  }

  update(dt: number): void {
    this.script.update(dt);
  }
}
