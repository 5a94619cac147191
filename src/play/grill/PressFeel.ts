import { draw } from '../../engine/draw';

/** A press that is shorter than this is a tap. */
const TAP = 200;

const WIGGLE = 0.8;
const ROCK = 3.5;

interface Options {
  /** How much of the finger's way it follows, and how far at most. */
  follow: number;
  reach: number;
  /** Whether a press that has moved like this is no tap: by its last step, or by its way from where it began. */
  isStray: (step: number, way: number) => boolean;
}

const towards = (from: number, to: number, rate: number, seconds: number) =>
  from + (to - from) * (1 - Math.exp(-rate * seconds));

const within = (value: number, limit: number) => Math.min(limit, Math.max(-limit, value));

/** How something on the grate gives way to a finger. */
export class PressFeel {
  isPressed = false;
  /** How deep it is pressed down: from 0 to 1. */
  depth = 0;
  /** Where it is beside its place. */
  x = 0;
  y = 0;
  /** In degrees: it rocks while it is held. */
  rotation = 0;
  /** What the last tap has left of a nudge: along its axis, across it, and in degrees. */
  nudge = { along: 0, across: 0, rotation: 0 };

  private pressedAt = 0;
  private hasStrayed = false;
  private way = { x: 0, y: 0 };
  private pull = { x: 0, y: 0 };
  private wiggle = 0;
  private rock = { phase: 0, amount: 0 };

  constructor(private readonly options: Options) {}

  /** For how long it has been pressed, in ms. */
  get held(): number {
    return this.isPressed ? Date.now() - this.pressedAt : 0;
  }

  get isLong(): boolean {
    return this.held >= TAP;
  }

  start(): void {
    this.isPressed = true;
    this.pressedAt = Date.now();
    this.hasStrayed = false;
    this.way = { x: 0, y: 0 };
  }

  drag(dx: number, dy: number): void {
    const { follow, reach, isStray } = this.options;
    const { way, pull } = this;
    this.way = { x: way.x + dx, y: way.y + dy };
    this.pull = {
      x: within(pull.x + follow * dx, reach),
      y: within(pull.y + follow * dy, reach),
    };
    this.hasStrayed ||= isStray(Math.abs(dx), Math.hypot(this.way.x, this.way.y));
  }

  /** True when it was a tap. */
  end(): boolean {
    const isTap = this.isPressed && !this.isLong && !this.hasStrayed;
    this.isPressed = false;
    return isTap;
  }

  /** Leaves it lying a little differently. */
  shove(): void {
    this.nudge = { along: draw(-2, 2), across: draw(-2, 2), rotation: draw(-1.5, 1.5) };
  }

  update(dt: number): void {
    const seconds = dt / 1000;
    const { isPressed, rock } = this;
    this.depth = towards(this.depth, isPressed ? 1 : 0, isPressed ? 12 : 10, seconds);
    const loose = Math.exp(-(isPressed ? 10 : 20) * seconds);
    this.pull = { x: this.pull.x * loose, y: this.pull.y * loose };
    this.wiggle = isPressed ? this.wiggle + 3 * seconds : 0;
    rock.amount = towards(rock.amount, isPressed ? 1 : 0, isPressed ? 4 : 6, seconds);
    rock.phase = isPressed || rock.amount > 0.001 ? rock.phase + 2.2 * 2 * Math.PI * seconds : 0;

    const sway = isPressed ? WIGGLE : 0;
    this.x = this.pull.x + sway * Math.sin(this.wiggle);
    this.y = this.pull.y + 0.6 * sway * Math.sin(1.3 * this.wiggle + 0.5);
    this.rotation = ROCK * rock.amount * Math.sin(rock.phase);
  }
}
