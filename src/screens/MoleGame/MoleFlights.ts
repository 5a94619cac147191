import { along } from '../../engine/along';
import { GameObject } from '../../engine/GameObject';
import type { Thrown } from '../../engine/planFlight';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { COIN } from '../../play/arcade/coin';
import { BOX } from './moleLayout';

/** In ms. */
const COIN_FLIES = 500;
const SPOKEN = 1150;

/** A caught coin jumps out of its hole. */
export class Coin extends GameObject implements Thrown {
  readonly look = COIN;
  private age = 0;
  private readonly start: number;

  constructor(x: number, y: number) {
    super(x, y, BOX.width / 2, BOX.width / 2);
    this.start = y;
    this.opacity = 0;
  }

  override update(dt: number): void {
    this.age += dt;
    const share = this.age / COIN_FLIES;
    this.y = this.start - (share * BOX.height) / 2;
    this.width = (along([1, 1.5, 1.2], share) * BOX.width) / 2;
    this.height = this.width;
    this.opacity = along([0, 1, 1, 1, 1, 1, 1, 1, 1, 1, 0], share);
  }

  get isOver(): boolean {
    return this.age >= COIN_FLIES;
  }
}

/** What the friend says when he was hit. */
export class Complaint extends GameObject implements Thrown<{ text: string }> {
  private age = 0;

  constructor(
    x: number,
    y: number,
    readonly look: { text: string },
  ) {
    super(x, y, 0.36 * SCREEN_HEIGHT, 0.05 * SCREEN_HEIGHT);
  }

  override update(dt: number): void {
    this.age += dt;
    this.rotation = along([0, -6, 6, -5, 5, -3, 3, 0], this.age / 400);
    this.opacity = along([1, 0], (this.age - SPOKEN + 100) / 100);
  }

  get isOver(): boolean {
    return this.age >= SPOKEN;
  }
}
