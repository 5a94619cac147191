import { GameObject, type ViewHandle } from '../../../engine/GameObject';
import { SCREEN_HEIGHT } from '../../../kit/layout';

export interface StopButtonHandle extends ViewHandle {
  setDisplayedRewardAmount: (text: string) => void;
}

/** Says what a stop would pay now. */
export class StopButtonEntity extends GameObject<StopButtonHandle> {
  displayedRewardAmount = 0;

  constructor() {
    const height = 0.09 * SCREEN_HEIGHT;
    super(0, 0, 2.4 * height, height);
  }

  setRewardText(amount: number): void {
    if (amount === this.displayedRewardAmount) return;
    this.cmpRef?.setDisplayedRewardAmount(String(amount));
    this.displayedRewardAmount = amount;
  }
}
