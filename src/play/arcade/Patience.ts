import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';

interface Settings {
  /** It runs out when the last of them shows. */
  numOfImages: number;
  /** How long each of them shows, in ms. */
  step: number;
  /** Again and again in the last seconds. */
  onBeat: () => void;
  onEnd: () => void;
}

/** In ms. */
const HURRY = 2500;
const BEAT = 500;

/** How long a visitor still waits. Its looks are the numbers of its pictures. */
export class Patience extends Actor<string> {
  private passed = 0;
  private isRunning = false;

  constructor(
    x: number,
    y: number,
    side: number,
    private readonly settings: Settings,
  ) {
    super(x, y, side, side);
  }

  get isHurried(): boolean {
    return this.isRunning && this.left <= HURRY;
  }

  start(): void {
    this.passed = 0;
    this.look = '0';
    this.isRunning = true;
  }

  /** It stands still until it is hidden. */
  stop(): void {
    this.isRunning = false;
    this.scale = 1;
  }

  hide(): void {
    this.look = null;
  }

  override update(dt: number): void {
    if (!this.isRunning) return;
    const { numOfImages, step, onBeat, onEnd } = this.settings;
    const beats = this.beats;
    this.passed += dt;
    this.look = String(Math.min(numOfImages - 1, Math.floor(this.passed / step)));
    if (this.left <= 0) {
      this.stop();
      onEnd();
    } else if (this.isHurried) {
      if (this.beats > beats) onBeat();
      this.scale = along([1, 1.25, 0.95, 1], ((HURRY - this.left) % BEAT) / BEAT);
    }
  }

  private get left(): number {
    const { numOfImages, step } = this.settings;
    return Math.max(1, numOfImages - 1) * step - this.passed;
  }

  private get beats(): number {
    return Math.floor((HURRY - this.left) / BEAT);
  }
}
