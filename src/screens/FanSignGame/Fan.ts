import type { TycoonGameCustomer, TycoonGameMissionSymbol } from '../../api/TycoonGameAPI';
import type { Point } from '../../platform/contract';
import { Visitor } from '../../play/arcade/Visitor';
import { characterContainerSize, FAN, SPOT } from './fanSignLayout';
import { isRight } from './judgeStroke';

/** Signs to be drawn one after the other. */
export class Wish {
  currentQuestionIndex = 0;
  /** False for a moment after a wrong stroke. */
  isCorrect: false | null = null;

  constructor(readonly targets: readonly TycoonGameMissionSymbol[]) {}

  get isGranted(): boolean {
    return this.currentQuestionIndex >= this.targets.length;
  }

  draw(stroke: readonly Point[]): boolean {
    const target = this.targets[this.currentQuestionIndex];
    if (!target || !isRight(target.name, stroke)) return false;
    this.currentQuestionIndex += 1;
    this.isCorrect = null;
    return true;
  }
}

/** Somebody in the line before the table. The place in the middle is 0. */
export class Fan extends Visitor {
  constructor(
    readonly id: number,
    readonly record: TycoonGameCustomer,
    place: number,
  ) {
    super(SPOT.x + place * characterContainerSize, SPOT.y, FAN.side, FAN.side);
  }
}
