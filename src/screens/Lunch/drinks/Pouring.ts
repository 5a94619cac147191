/** In ms: of the cup on its way up or down, of the whole drink, and of a last look at it. */
const LIFT = 200;
const FILLING = 2000;
const FAREWELL = 800;

interface Events {
  /** The cup has reached the tap, or was let go on its way. */
  onClick: () => void;
  /** The drink begins to run, or stops. */
  onFlow: (isOn: boolean) => void;
  onFull: () => void;
  onEnd: () => void;
}

/** A cup under the tap: as long as it is held up it fills, and what is in it stays. All numbers run from 0 to 1. */
export class Pouring {
  isHeld = false;
  lifted = 0;
  filled = 0;
  /** How far it has come out to the player, once it is full. */
  shown = 0;
  private isFlowing = false;

  constructor(private readonly on: Events) {}

  get isFull() {
    return this.filled === 1;
  }

  press() {
    this.isHeld = true;
  }

  release() {
    if (this.isFull || !this.isHeld) return;
    this.isHeld = false;
    if (this.lifted < 1) this.on.onClick();
    this.flow(false);
  }

  update(dt: number) {
    if (this.isFull) return this.show(dt);
    const before = this.lifted;
    this.lifted = Math.min(1, Math.max(0, before + (this.isHeld ? dt : -dt) / LIFT));
    if (!this.isHeld || this.lifted < 1) return;
    if (before < 1) {
      this.on.onClick();
      this.flow(true);
      return;
    }
    this.filled = Math.min(1, this.filled + dt / FILLING);
    if (!this.isFull) return;
    this.flow(false);
    this.on.onFull();
  }

  private flow(isOn: boolean) {
    if (this.isFlowing === isOn) return;
    this.isFlowing = isOn;
    this.on.onFlow(isOn);
  }

  private show(dt: number) {
    if (this.shown === 1) return;
    this.shown = Math.min(1, this.shown + dt / FAREWELL);
    if (this.shown === 1) this.on.onEnd();
  }
}
