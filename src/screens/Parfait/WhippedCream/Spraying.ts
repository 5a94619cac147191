import { Actor } from '../../../engine/Actor';
import { along } from '../../../engine/along';
import { GameObject } from '../../../engine/GameObject';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { Point } from '../../../platform/contract';
import { glassOf } from '../glass/geometry';

const GLASS = glassOf(0.5 * SCREEN_HEIGHT);
const MIDDLE = { x: SCREEN_WIDTH / 2, y: 0.7 * SCREEN_HEIGHT };
export const CREAMED_GLASS = {
  ...GLASS,
  left: MIDDLE.x - GLASS.width / 2,
  top: MIDDLE.y - GLASS.height / 2,
};

const CAN_HEIGHT = 0.8 * GLASS.height;
const CAN_WIDTH = (CAN_HEIGHT * 100) / 231;
const BLOB = 0.21 * GLASS.height;

/**
 * Where the blobs lie, in shares of the glass from its middle, in the order in which they are sprayed:
 * from left to right in front, and back again behind.
 */
const PLACES = [
  { x: -0.32, y: -0.26, isBehind: false },
  { x: -0.17, y: -0.215, isBehind: false },
  { x: 0, y: -0.2, isBehind: false },
  { x: 0.17, y: -0.22, isBehind: false },
  { x: 0.3, y: -0.26, isBehind: false },
  { x: 0.23, y: -0.32, isBehind: true },
  { x: 0.08, y: -0.328, isBehind: true },
  { x: -0.08, y: -0.34, isBehind: true },
  { x: -0.23, y: -0.32, isBehind: true },
];
const ALL = PLACES.length;

const blobAt = (place: number): Point => {
  const { x, y } = PLACES[Math.min(ALL - 1, Math.max(0, place))] ?? { x: 0, y: 0 };
  return { x: MIDDLE.x + x * GLASS.width, y: MIDDLE.y + y * GLASS.height };
};

const REST = { x: MIDDLE.x, y: MIDDLE.y - CAN_HEIGHT };
/** Before it begins, it leans against the air. */
const LEANING = 15;

const aimAt = (place: number) => {
  const { x, y } = blobAt(place);
  const [dx, dy] = [x - REST.x, y - REST.y];
  // Its nozzle is at its upper end.
  const turn = GameObject.convertToDegree(Math.atan2(dy, dx)) - 270;
  return { turn, reach: Math.hypot(dx, dy) - CAN_HEIGHT / 2 };
};

/**
 * How the can is held when so many blobs are down: it reaches out for the next one, and turns to the one
 * after that while it draws back. Below 0 it still comes round.
 */
const canAt = (blobs: number): { turn: number; reach: number } => {
  const place = Math.min(ALL - 1, Math.floor(blobs));
  if (place < 0) return { turn: along([LEANING, aimAt(0).turn], blobs + 1), reach: 0 };
  const { turn, reach } = aimAt(place);
  const part = blobs - place;
  return {
    turn: along([turn, turn, aimAt(place + 1).turn], part),
    reach: along([0, reach, 0], part),
  };
};

interface Events {
  /** A blob comes out. */
  onBlob: () => void;
  /** The last one is down. */
  onEnd: () => void;
}

const SHAKE = { duration: 700, x: [0, -1, 1, -1, 1, -1, 0], y: [0, 1, -1, 1, -1, 1, 0] };
const TURN_ROUND = 300;
const WHOLE = 3500;
/** Whoever lets go for so long is invited again. */
const PATIENCE = 3000;
const PULSE = 1000;
const POP = 300;
const LEAVE = 1000;

/** How the can comes. */
export const SHAKEN = 'whipped_shake_2.mp3';

/** A can of whipped cream, which goes round the glass for as long as it is held. */
export class Spraying {
  readonly can = new Actor<'can'>(REST.x, REST.y, CAN_WIDTH, CAN_HEIGHT, 'can');
  readonly blobs = PLACES.map(({ isBehind }, i) => {
    const { x, y } = blobAt(i);
    const blob = new Actor<'cream'>(x, y, BLOB, BLOB);
    return { blob, isBehind, picture: i, age: 0 };
  });
  /** How many are down. From -1 to 0 the can gets ready. */
  private down = -1;
  private shaken = 0;
  private isHeld = false;
  private rested = PATIENCE;
  private gone = 0;

  constructor(private readonly events: Events) {}

  get isOver(): boolean {
    return this.down === ALL;
  }

  hold() {
    if (this.down >= 0) this.isHeld = true;
  }

  release() {
    if (!this.isHeld) return;
    this.isHeld = false;
    this.rested = 0;
  }

  update(dt: number) {
    this.spray(dt);
    for (const one of this.blobs) {
      if (one.blob.look) one.age += dt;
      one.blob.scale = along([0, 0.275, 0.55, 0.825, 1.1, 1], one.age / POP);
    }
    this.place(dt);
  }

  render() {
    this.can.render();
    for (const { blob } of this.blobs) blob.render();
  }

  private spray(dt: number) {
    if (this.isOver) return;
    if (this.shaken < SHAKE.duration) {
      this.shaken += dt;
      return;
    }
    const isComing = this.down < 0;
    // The last blob is down: the rest needs no hand.
    const isRunning = isComing || this.isHeld || this.down >= ALL - 0.5;
    this.rested += dt;
    if (!isRunning) return;
    const pace = isComing ? 1 / TURN_ROUND : ALL / WHOLE;
    this.down = Math.min(isComing ? 0 : ALL, this.down + pace * dt);
    for (const [i, { blob }] of this.blobs.entries()) {
      if (blob.look || this.down < i + 0.5) continue;
      blob.look = 'cream';
      this.events.onBlob();
    }
    if (this.isOver) this.events.onEnd();
  }

  private place(dt: number) {
    const { can } = this;
    const { turn, reach } = canAt(this.down);
    if (this.isOver) this.gone = Math.min(1, this.gone + dt / LEAVE);
    const far = reach - (this.gone * CAN_HEIGHT) / 2;
    const heading = GameObject.convertToRadian(turn + 270);
    const shake = this.shaken / SHAKE.duration;
    can.x = REST.x + far * Math.cos(heading) + 0.05 * CAN_WIDTH * along(SHAKE.x, shake);
    can.y = REST.y + far * Math.sin(heading) + 0.15 * CAN_HEIGHT * along(SHAKE.y, shake);
    can.rotation = turn;
    can.opacity = 1 - this.gone;
    const squeezed = Math.max(0, ...this.blobs.map(({ age }) => (age < POP ? age / POP : 0)));
    const isWaiting = this.down >= 0 && !this.isOver && !this.isHeld && this.rested >= PATIENCE;
    const beat = isWaiting ? along([1, 1.1, 1], ((this.rested - PATIENCE) % PULSE) / PULSE) : 1;
    can.scaleX = beat * along([1, 0.9, 1], squeezed);
    can.scaleY = beat * along([1, 1.05, 1], squeezed);
  }
}
