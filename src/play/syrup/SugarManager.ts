import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

export enum SugarManagerStatus {
  Making = 0,
  SugarCoatDone = 1,
}

/** Finger travel that coats one fruit. */
const TRAVEL_PER_FRUIT = 2 * SCREEN_WIDTH;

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

  constructor(private readonly numOfFruits: number) {}

  get status() {
    const { Making, SugarCoatDone } = SugarManagerStatus;
    return this.coated < this.numOfFruits ? Making : SugarCoatDone;
  }

  take(x: number) {
    this.startX = x;
  }

  /** Returns the offset from where the skewer was taken, and the fruit that this move has coated. */
  stir(x: number): { offset: number; coatedIdx?: number } {
    const offset = x - this.startX;
    this.sugarCoatGage += Math.abs(offset - this.lastOffset);
    this.lastOffset = offset;
    if (this.sugarCoatGage < TRAVEL_PER_FRUIT) return { offset };
    this.sugarCoatGage = 0;
    this.coated += 1;
    return { offset, coatedIdx: this.numOfFruits - this.coated };
  }

  /** What was stirred towards the next fruit is lost. */
  letGo() {
    this.sugarCoatGage = 0;
  }
}
