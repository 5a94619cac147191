import { PetMotionType } from '../../../api/enums';
import type { Point } from '../../../platform/contract';

const TAP_DURATION = 1600;

/** What the pet's view and owner do for it. */
export interface DeskPetActions {
  /** Shows one of the tap motions; how long it takes, if it says so. */
  tap: () => number | undefined;
  /** Back to the picture of rest. */
  rest: () => void;
  pick: () => void;
  /** How far the finger has come since it touched the pet. */
  drag: (dx: number, dy: number) => void;
  drop: () => void;
}

/** What a finger does to the pet: a touch makes it play, an upward drag picks it up. */
export class DeskPet {
  /** Where the finger came down. */
  private from?: Point;
  private playing?: ReturnType<typeof setTimeout>;

  constructor(
    /** How far up a finger has to pull before the pet lets go of the ground. */
    private readonly grip: number,
    private readonly actions: { readonly current: DeskPetActions },
    private state = PetMotionType.Default,
  ) {}

  /** False for a second finger. */
  touchStart(at: Point): boolean {
    if (this.from) return false;
    this.from = at;
    return true;
  }

  touchMove(at: Point) {
    if (!this.from) return;
    const dx = at.x - this.from.x;
    const dy = at.y - this.from.y;
    if (this.state !== PetMotionType.Picked) {
      if (Math.abs(dx) >= Math.abs(dy) || dy > -this.grip) return;
      clearTimeout(this.playing);
      this.state = PetMotionType.Picked;
      this.actions.current.pick();
    }
    this.actions.current.drag(dx, dy);
  }

  touchEnd() {
    this.from = undefined;
    if (this.state === PetMotionType.Picked) {
      this.state = PetMotionType.Default;
      this.actions.current.drop();
    } else if (this.state === PetMotionType.Default) {
      this.state = PetMotionType.Tap;
      const duration = this.actions.current.tap() ?? TAP_DURATION;
      this.playing = setTimeout(() => {
        this.state = PetMotionType.Default;
        this.actions.current.rest();
      }, duration);
    }
  }

  stop() {
    clearTimeout(this.playing);
  }
}
