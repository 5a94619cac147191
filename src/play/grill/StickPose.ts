import type { Point } from '../../platform/contract';
import type { Pose } from './threadFoods';

/** In ms: how long it takes to where it is put. */
const SETTLES = 130;
const PULSE = 1000 / 1.2;

const MOST_TILT = 22;

/** Where a stick belongs, and where it is seen on its way there. */
export class StickPose {
  now: Pose;
  /** Since it was last put somewhere: how far it was from there, and how long ago. */
  private way = { x: 0, y: 0, scale: 0, rotation: 0, age: 0, duration: 0 };
  private swing = { speed: 0, tilt: 0 };
  private waited = 0;
  private lifted = { share: 0, height: 0 };

  constructor(public home: Pose) {
    this.now = home;
  }

  settle(pose: Pose, duration = SETTLES): void {
    const { now } = this;
    this.home = pose;
    this.swing = { speed: 0, tilt: 0 };
    this.way = {
      x: now.x - pose.x,
      y: now.y - pose.y,
      scale: now.scale - pose.scale,
      rotation: now.rotation - pose.rotation,
      age: 0,
      duration,
    };
  }

  /** After it was settled in a hand. */
  carry({ x, y }: Point): void {
    this.swing.speed = 0.4 * this.swing.speed + 36 * (x - this.home.x);
    this.home = { ...this.home, x, y };
  }

  /** `share`: how far it swells and rises along its axis, up to `height`. */
  lift(share: number, height: number): void {
    this.lifted = { share, height };
  }

  update(dt: number, isWaiting: boolean): void {
    const seconds = dt / 1000;
    const { home, way, swing, lifted } = this;
    way.age += dt;
    const share = way.duration > 0 ? Math.min(1, way.age / way.duration) : 1;
    const left = 1 - share * share * (3 - 2 * share);

    swing.speed *= Math.exp(-8 * seconds);
    const tilt = Math.min(MOST_TILT, Math.max(-MOST_TILT, -0.06 * swing.speed));
    swing.tilt += (tilt - swing.tilt) * (1 - Math.exp(-10 * seconds));

    this.waited = isWaiting ? this.waited + dt : 0;
    const pulse = 0.03 * (1 - Math.cos((2 * Math.PI * this.waited) / PULSE));
    const rotation = home.rotation + left * way.rotation + swing.tilt;
    const turn = (rotation * Math.PI) / 180;
    const rise = lifted.share * lifted.height;
    this.now = {
      x: home.x + left * way.x + rise * Math.sin(turn),
      y: home.y + left * way.y - rise * Math.cos(turn),
      scale: (home.scale + left * way.scale) * (1 + pulse + 0.08 * lifted.share),
      rotation,
    };
  }
}
