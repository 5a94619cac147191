import { Easing } from 'react-native';
import { along } from '../../engine/along';
import { SCREEN_HEIGHT } from '../../kit/layout';
import type { Placement } from '../../platform/contract';

const DURATION = 1000;
const RECOVERY = 300;
/** Who floats rocks to and fro. */
const ROCK = 10_000;

interface Change {
  opacity?: number;
  scaleX?: number;
  scaleY?: number;
  /** In parts of the screen's height. */
  lift?: number;
}

/** What somebody may be brought into by a food. They stay so until the show is over, or until they recover. */
const SHAPES: Record<string, Change | undefined> = {
  opacity: { opacity: 0.7 },
  skew: { scaleX: 0.85, scaleY: 1.15 },
  float: { lift: 0.1 },
};

const ease = Easing.inOut(Easing.ease);

/** How a streamer differs from their usual shape. */
export class Shape {
  /** How far each change has come, in ms. */
  private readonly times = new Map<string, number>();
  private isRecovering = false;
  private rockTime = 0;

  /** Begins anew when it is changed in the same way again. How long it takes, in ms. */
  change(shape = ''): number {
    if (!SHAPES[shape]) return 0;
    if (this.isRecovering) this.times.clear();
    this.isRecovering = false;
    this.times.set(shape, 0);
    this.rockTime = 0;
    return DURATION;
  }

  /** Back to the usual shape, and quicker than out of it. */
  recover(): void {
    this.isRecovering = true;
  }

  update(dt: number): void {
    const step = this.isRecovering ? (-dt * DURATION) / RECOVERY : dt;
    for (const [shape, time] of this.times) {
      this.times.set(shape, Math.max(0, Math.min(DURATION, time + step)));
    }
    this.rockTime += dt;
  }

  get place(): Required<Pick<Placement, 'opacity' | 'scaleX' | 'scaleY' | 'rotation'>> & {
    lift: number;
  } {
    const place = { opacity: 1, scaleX: 1, scaleY: 1, lift: 0, rotation: 0 };
    for (const [shape, time] of this.times) {
      const { opacity = 1, scaleX = 1, scaleY = 1, lift = 0 } = SHAPES[shape] ?? {};
      const share = ease(time / DURATION);
      place.opacity *= 1 + share * (opacity - 1);
      place.scaleX *= 1 + share * (scaleX - 1);
      place.scaleY *= 1 + share * (scaleY - 1);
      if (!lift) continue;
      const rock = (this.rockTime / ROCK) % 1;
      place.lift += share * (lift - along([0, 0.02, 0], rock)) * SCREEN_HEIGHT;
      place.rotation += share * along([0, 10, 0, -10, 0], rock);
    }
    return place;
  }
}
