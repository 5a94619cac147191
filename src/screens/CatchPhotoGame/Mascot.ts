import { Actor } from '../../engine/Actor';
import { SCREEN_HEIGHT } from '../../kit/layout';
import type { Placement } from '../../platform/contract';
import { CATCH_PHOTO_GAME_HOLE } from './photoLayout';
import type { Pose, Round } from './rounds';
import { drawFlips, runOf } from './run';

/** In ms. */
const APPEARS = 200;
export const VANISHES = 100;

const { TOP, HEIGHT } = CATCH_PHOTO_GAME_HOLE;

/** How high above the middle of the frame he runs is drawn by lot, and how much the frame has room for. */
const drawLane = (size: number) =>
  TOP + HEIGHT / 2 + (Math.random() - 0.5) * 0.7 * (HEIGHT - 2 * size);

/** The same mascot outside the frame, where the camera sees him out of focus. */
class Haze extends Actor<Pose> {
  constructor(private readonly mascot: Mascot) {
    super(mascot.x, mascot.y, mascot.width, mascot.height, mascot.look);
  }

  override get place(): Placement {
    return this.mascot.place;
  }

  override render(): void {
    this.look = this.mascot.look;
    super.render();
  }
}

/** The mascot in one round: he runs to and fro until his photo is taken. */
export class Mascot extends Actor<Pose> {
  readonly haze: Actor<Pose>;
  private readonly run: ReturnType<typeof runOf>;
  private time = 0;
  private isRunning = false;
  private isLeaving = false;
  private lift = 0;

  constructor(
    readonly round: Round,
    /** Of the round, from 0. */
    index: number,
  ) {
    const size = round.stage.size * SCREEN_HEIGHT;
    super(-size / 2, drawLane(size), size, size, 'normal');
    this.run = runOf(round, drawFlips(index, round.jump));
    this.opacity = 0;
    this.haze = new Haze(this);
  }

  start(): void {
    this.isRunning = true;
  }

  /** Where he can be seen now, and upright. */
  stop(): void {
    this.isRunning = false;
    this.opacity = 1;
    this.rotation = 0;
  }

  leave(): void {
    this.isLeaving = true;
  }

  override update(dt: number): void {
    if (this.isLeaving) this.opacity = Math.max(0, this.opacity - dt / VANISHES);
    if (!this.isRunning) return;
    this.time += dt;
    this.opacity = Math.min(1, this.time / APPEARS);
    const { x, height, scaleX, rotation } = this.run(this.time);
    this.x = x + this.width / 2;
    this.lift = height;
    this.scaleX = scaleX;
    this.rotation = rotation;
  }

  override get place(): Placement {
    const { top = 0, ...place } = super.place;
    return { ...place, top: top - this.lift };
  }

  override render(): void {
    super.render();
    this.haze.render();
  }
}
