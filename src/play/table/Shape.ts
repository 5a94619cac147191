import { Easing } from 'react-native';
import type { Placement } from '../../platform/contract';

const DURATION = 1000;

/** What somebody may be brought into by a food. They stay so until the show is over. */
const SHAPES: Record<string, { opacity?: number; scaleX?: number; scaleY?: number } | undefined> = {
  opacity: { opacity: 0.7 },
  skew: { scaleX: 0.85, scaleY: 1.15 },
};

const ease = Easing.inOut(Easing.ease);

/** How a streamer differs from their usual shape. */
export class Shape {
  /** For how long each change has been going on. */
  private readonly times = new Map<string, number>();

  /** Begins anew when it is changed in the same way again. How long it takes, in ms. */
  change(shape = ''): number {
    if (!SHAPES[shape]) return 0;
    this.times.set(shape, 0);
    return DURATION;
  }

  update(dt: number): void {
    for (const [shape, time] of this.times) this.times.set(shape, Math.min(DURATION, time + dt));
  }

  get place(): Required<Pick<Placement, 'opacity' | 'scaleX' | 'scaleY'>> {
    const place = { opacity: 1, scaleX: 1, scaleY: 1 };
    for (const [shape, time] of this.times) {
      const { opacity = 1, scaleX = 1, scaleY = 1 } = SHAPES[shape] ?? {};
      const share = ease(time / DURATION);
      place.opacity *= 1 + share * (opacity - 1);
      place.scaleX *= 1 + share * (scaleX - 1);
      place.scaleY *= 1 + share * (scaleY - 1);
    }
    return place;
  }
}
