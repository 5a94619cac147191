import { HotSpringCosmeticType } from '../../../api/enums';
import { along } from '../../../engine/along';
import type { Placement } from '../../../platform/contract';
import { DeckEntity } from '../../../play/table/DeckEntity';
import { sizeOf } from '../../../play/table/TableFoodEntity';
import type { Care } from './readBaskets';
import { BASKET_HEIGHT, BASKET_WIDTH } from './spaLayout';

const PULSE = 300;

/** The thing to wash with, while it lies in its basket. */
export class BasketCosmeticEntity extends DeckEntity {
  status: 'UnPicked' | 'Picked' = 'UnPicked';
  /** Until an ad has been watched. */
  isLocked: boolean;
  /** It has done its work, or the basket is hurrying off. */
  isDisabled = false;
  private pulseTime = PULSE;

  constructor(readonly care: Care) {
    const { displaySize, displayWidth, displayHeight, type } = care.cosmetic;
    const { width, height } = sizeOf(displaySize, displayWidth, displayHeight);
    super(0.5 * BASKET_WIDTH, 0.5 * BASKET_HEIGHT - 0.17 * height, width, height);
    this.isLocked = type === HotSpringCosmeticType.Ad;
  }

  get picture(): string | null {
    return this.status === 'Picked' ? null : this.care.cosmetic.displayImage;
  }

  get canPick(): boolean {
    return !this.isLocked && !this.isDisabled && this.status === 'UnPicked';
  }

  /** The hand has lost it before its work was done. */
  putBack(): void {
    this.status = 'UnPicked';
    this.pulseTime = 0;
  }

  override get place(): Placement {
    const scale = along([1, 1.1, 1], this.pulseTime / PULSE);
    return { ...super.place, scaleX: scale, scaleY: scale };
  }

  override update(dt: number): void {
    this.pulseTime = Math.min(PULSE, this.pulseTime + dt);
  }
}
