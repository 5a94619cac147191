interface Pose {
  x: number;
  y: number;
  degree: number;
}

const DURATION = 130;

/** Draws a thing that has jumped to another place on its way there. */
export class Glide {
  private start: Pose = { x: 0, y: 0, degree: 0 };
  private left = 0;

  /** Call before the jump. */
  from(thing: Pose): void {
    this.start = this.poseOf(thing);
    this.left = DURATION;
  }

  update(dt: number): void {
    this.left = Math.max(0, this.left - dt);
  }

  /** Where to draw it now. */
  poseOf({ x, y, degree }: Pose): Pose {
    const back = (this.left / DURATION) ** 2;
    const turn = ((((this.start.degree - degree) % 360) + 540) % 360) - 180;
    return {
      x: x + back * (this.start.x - x),
      y: y + back * (this.start.y - y),
      degree: degree + back * turn,
    };
  }
}
