import { Actor } from '../../../engine/Actor';
import { along } from '../../../engine/along';
import { GameObject, type ViewHandle } from '../../../engine/GameObject';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Placement, Point } from '../../../platform/contract';
import { DeckEntity } from '../../../play/table/DeckEntity';
import { GLASS, SCOOP_SIZE, scoopIn } from '../glass/geometry';
import { onStage, type ScoopingPad } from './ScoopingPad';

export const SCOOPER = { width: (0.1 * SCREEN_HEIGHT * 14) / 9, height: 0.1 * SCREEN_HEIGHT };

/** The tool. It stays where the ice is. */
export class ScooperEntity extends Actor<'scooper'> {
  constructor(private readonly pad: ScoopingPad) {
    super(0, 0, SCOOPER.width, SCOOPER.height);
  }

  override update(): void {
    const { at, isBusy } = this.pad;
    this.look = at && isBusy ? 'scooper' : null;
    if (!at) return;
    const { x, y } = onStage(at);
    // Its bowl is at the left end.
    this.x = x + 0.3 * this.width;
    this.y = y + 0.05 * this.height;
  }
}

export interface BallHandle extends ViewHandle {
  /** How far its grain has run on, in shares of its width. */
  roll: (turns: number) => void;
}

/** Its view is drawn once at this size, and scaled. */
export const BALL = SCOOP_SIZE / 2;
const PERIOD = 2;

/** The ball that grows in the tub. */
export class BallEntity extends GameObject<BallHandle> {
  private turns = 0;
  private last: Point | null = null;

  constructor(private readonly pad: ScoopingPad) {
    super(0, 0, BALL, BALL);
  }

  override update(): void {
    const { at, ball, isBusy } = this.pad;
    this.opacity = isBusy && ball > 0 ? 1 : 0;
    if (!at) return;
    const { x, y } = onStage(at);
    this.x = x;
    this.y = y + 0.1 * ball;
    if (this.last) {
      this.turns += Math.hypot(at.x - this.last.x, at.y - this.last.y) / (2 * BALL);
      this.turns %= PERIOD;
    }
    this.last = at;
  }

  override get place(): Placement {
    const scale = Math.max(0.01, this.pad.ball / BALL);
    return { ...super.place, scaleX: scale, scaleY: scale };
  }

  override render(): void {
    super.render();
    if (this.opacity > 0) this.cmpRef?.roll(this.turns);
  }
}

const FASTEST = 800;
/** Of the way, when it is heard. */
const HEARD = 0.4;
/** It is a small ball at first. */
const GROWTH = [0.6, 1, 1];

interface Flight {
  picture: string;
  from: Point;
  slot: number;
  onHeard: () => void;
  onEnd: () => void;
}

/** A finished scoop on its way from the tub to its place over the glass, where it stays until that has it. */
export class FlyingScoop extends DeckEntity<string> {
  private flight: Flight | null = null;
  private time = 0;
  private duration = 1;

  constructor() {
    super(0, 0, SCOOP_SIZE, SCOOP_SIZE);
  }

  fly(flight: Flight) {
    this.flight = flight;
    this.time = 0;
    const { x, y } = this.goal(flight.slot);
    this.duration = Math.min(FASTEST, Math.hypot(x - flight.from.x, y - flight.from.y));
    this.update(0);
  }

  get isFlying(): boolean {
    return this.flight !== null && this.time < this.duration;
  }

  override get picture(): string | null {
    return this.flight?.picture ?? null;
  }

  override update(dt: number): void {
    const { flight } = this;
    if (!flight || !this.isFlying) return;
    const before = this.time / this.duration;
    this.time += dt;
    const part = Math.min(1, this.time / this.duration);
    if (before < HEARD && part >= HEARD) flight.onHeard();
    const share = part < 0.5 ? 2 * part * part : 1 - 2 * (1 - part) ** 2;
    const goal = this.goal(flight.slot);
    this.x = flight.from.x + share * (goal.x - flight.from.x);
    this.y = flight.from.y + share * (goal.y - flight.from.y);
    this.rotation = share * goal.rotation;
    if (part === 1) flight.onEnd();
  }

  override get place(): Placement {
    const scale = along(GROWTH, this.time / this.duration);
    return { ...super.place, scaleX: scale, scaleY: scale };
  }

  private goal(slot: number) {
    const { left = 0, top = 0, rotation = 0 } = scoopIn(slot, GLASS);
    return {
      x: GLASS.left + left + SCOOP_SIZE / 2,
      y: GLASS.top + top + SCOOP_SIZE / 2,
      rotation,
    };
  }
}
