import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';

export enum SugarManagerStatus {
  Making = 0,
  SugarCoatDone = 1,
}

/** Finger travel that coats one fruit. */
const TRAVEL_PER_FRUIT = 2 * SCREEN_WIDTH;

/** A hand that only trembles makes no wave. */
const WAVE = 0.2 * SCREEN_WIDTH;

const clamp = (value: number, limit: number) => Math.max(-limit, Math.min(limit, value));

/** How the skewer leans and gives way when it is held `offset` beside where it was taken. */
export const leanOf = (offset: number) => {
  const share = (offset / SCREEN_WIDTH) * 0.35;
  return {
    degrees: clamp(share * 180, 45),
    shift: clamp(share * SCREEN_WIDTH, 0.08 * SCREEN_HEIGHT),
  };
};

/** The stirring: to and fro in the syrup, until every fruit from the tip upwards is coated. */
export class SugarManager {
  sugarCoatGage = 0;
  coated = 0;
  private startX = 0;
  private lastOffset = 0;
  private heading = 0;
  private sinceTurn = 0;

  constructor(private readonly numOfFruits: number) {}

  get status() {
    const { Making, SugarCoatDone } = SugarManagerStatus;
    return this.coated < this.numOfFruits ? Making : SugarCoatDone;
  }

  /** How far the next fruit is, from 0 to 1. */
  get share() {
    return this.sugarCoatGage / TRAVEL_PER_FRUIT;
  }

  take(x: number) {
    this.startX = x;
  }

  /**
   * Returns the offset from where the skewer was taken, whether the hand has just turned back, and
   * the fruit that this move has coated.
   */
  stir(x: number): { offset: number; hasTurned: boolean; coatedIdx?: number } {
    const offset = x - this.startX;
    const travel = offset - this.lastOffset;
    this.lastOffset = offset;
    this.sugarCoatGage += Math.abs(travel);
    const hasTurned = this.turn(travel);
    if (this.sugarCoatGage < TRAVEL_PER_FRUIT) return { offset, hasTurned };
    this.sugarCoatGage = 0;
    this.coated += 1;
    return { offset, hasTurned, coatedIdx: this.numOfFruits - this.coated };
  }

  /** What was stirred towards the next fruit is lost. */
  letGo() {
    this.sugarCoatGage = 0;
  }

  private turn(travel: number) {
    const heading = Math.sign(travel) || this.heading;
    const hasTurned = heading !== this.heading && this.sinceTurn > WAVE;
    this.sinceTurn = heading === this.heading ? this.sinceTurn + Math.abs(travel) : 0;
    this.heading = heading;
    return hasTurned;
  }
}
