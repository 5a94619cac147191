import type { CategorizeGameCharacter, Side } from '../../api/CategorizeGameAPI';
import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import type { Placement } from '../../platform/contract';
import { DOLL, START_Y, STOP_Y } from './dollLayout';

export enum GameCharacterStatus {
  /** At the start, unseen. */
  READY = 0,
  /** On the belt, moving or waiting in the queue. */
  RUNNING = 1,
  /** On its way out to a side. */
  PACKED = 2,
}

const { READY, RUNNING, PACKED } = GameCharacterStatus;

/** In layout units per ms. */
const SPEED = (0.9 * SCREEN_HEIGHT) / 1000;
/** Dolls keep this distance when they set off, and more the longer they run. */
const DISTANCE = 0.6 * DOLL;

/** In ms. */
const TURN = 1000;
const POP = 150;
const SHAKE = 500;

/** A kind of dolls, and which picture of its side it has. */
export interface Kind {
  character: CategorizeGameCharacter;
  /** Names its pictures: "left0", "right1" or "golden". */
  name: string;
}

/** A doll. When it has left the stage it comes down the belt again as another one. */
export class GameCharacter extends Actor<string> {
  status = READY;
  kind: Kind | null = null;
  /** The doll that set off before it. */
  front: GameCharacter = this;
  private distance = DISTANCE;
  private grown = 1;
  private layer = 0;
  private turn = 0;
  /** Since it was packed, or thrown to the wrong side. */
  private age = Infinity;

  constructor(readonly idx: number) {
    super(SCREEN_WIDTH / 2, START_Y, DOLL, DOLL);
    this.degree = 90;
  }

  /** `order`: how many have set off before. They lie above it. */
  run(kind: Kind, order: number): void {
    this.wear(kind);
    this.layer = 100_000 - order;
    this.status = RUNNING;
    this.speed = SPEED;
  }

  wear(kind: Kind): void {
    this.kind = kind;
    this.look = `${kind.name}-normal`;
  }

  /** Leaves in a present. */
  pack(side: Side): void {
    this.look = `${this.kind?.name}-good`;
    this.status = PACKED;
    this.degree = side === 'left' ? 120 : 60;
    this.turn = side === 'left' ? -90 : 90;
    this.speed = SPEED;
    this.age = 0;
  }

  /** That wasn't its side. */
  spoil(): void {
    this.look = `${this.kind?.name}-bad`;
    this.age = 0;
  }

  calm(): void {
    this.look = `${this.kind?.name}-normal`;
  }

  /** It has come far enough to be packed. */
  get isInReach(): boolean {
    return this.status === RUNNING && this.y > START_Y + DOLL;
  }

  /** `isFirst`: nobody is before it in the queue. True when it has just left the stage. */
  step(dt: number, isFirst: boolean): boolean {
    this.update(dt);
    this.age += dt;
    if (this.status === RUNNING) this.queue(dt, isFirst);
    this.move();
    const isOut =
      this.status === PACKED &&
      (Math.abs(this.x - SCREEN_WIDTH / 2) > SCREEN_WIDTH / 2 + DOLL ||
        this.y > SCREEN_HEIGHT + DOLL);
    if (isOut) this.goBack();
    return isOut;
  }

  override get place(): Placement {
    return { ...super.place, zIndex: this.layer };
  }

  private queue(dt: number, isFirst: boolean): void {
    const gap = this.front.y - this.y;
    const isClose = gap > 0 ? gap <= 1.01 * this.distance : !isFirst && gap < 0;
    if (isClose) {
      this.y = this.front.y - this.distance;
      this.speed = 0;
    } else if (gap !== 0) {
      if (gap > 0) this.distance += 0.05 * dt;
      this.speed = SPEED;
    }
    if (this.speed > 0 && this.y !== STOP_Y) this.grown += (1.1 * dt) / 1000;
    if (this.y >= STOP_Y) {
      this.y = STOP_Y;
      this.speed = 0;
    }
  }

  /** What it does on the spot. */
  private move(): void {
    const { age, grown, status } = this;
    if (status === PACKED) {
      this.rotation = along([0, this.turn], age / TURN);
      this.scaleX = grown * along([1.25, 0.95, 1.05], age / POP);
      this.scaleY = grown * along([0.75, 1.1, 1.05], age / POP);
    } else {
      this.rotation = along([0, -14, 14, -12, 12, -8, 8, 0], age / SHAKE);
      this.scale = grown * along([1.2, 1.2, 1.2, 1], age / SHAKE);
    }
  }

  private goBack(): void {
    this.status = READY;
    this.look = null;
    this.x = SCREEN_WIDTH / 2;
    this.y = START_Y;
    this.speed = 0;
    this.degree = 90;
    this.grown = 1;
    this.distance = DISTANCE;
    this.age = Infinity;
  }
}
