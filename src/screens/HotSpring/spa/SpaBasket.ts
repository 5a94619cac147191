import { EaterType, HotSpringCosmeticType } from '../../../api/enums';
import { GameObject } from '../../../engine/GameObject';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import { BasketCosmeticEntity } from './BasketCosmeticEntity';
import type { Load } from './readBaskets';
import { BASKET_HEIGHT, BASKET_WIDTH } from './spaLayout';

/** Layout units per ms that cross the screen's height in one second. */
const UNIT = SCREEN_HEIGHT / 1000;
const FLOATING = 0.05 * UNIT;
const CENTERING = 0.09 * UNIT;
const SENT_OUT = 0.2 * UNIT;
const SKIPPED = 0.3 * UNIT;

const LINE = 0.82 * SCREEN_HEIGHT;
const FLOAT_AMPLITUDE = 0.007 * SCREEN_HEIGHT;
/** In radians per ms. */
const FLOAT_FREQUENCY = 0.002;
const SKIP_FLOAT_FREQUENCY = 0.005;

const CENTER = 0.5 * SCREEN_WIDTH;

/**
 * Comes in from the right, floats past the streamer and leaves on the left. Whoever takes something out
 * of it keeps it until all of that is used up.
 */
export class SpaBasket extends GameObject {
  status: 'flow' | 'centering' | 'centered' | 'end' = 'flow';
  atLeastOnceCliked = false;
  isSkipped = false;
  /** What was thrown out of it is still at work. */
  isAtWork = false;
  readonly cosmetic: BasketCosmeticEntity | null;
  private movingTime = 0;
  private currentFloatFrequency = FLOAT_FREQUENCY;

  constructor(
    readonly load: Load,
    readonly basketIndex: number,
  ) {
    super(SCREEN_WIDTH + BASKET_WIDTH / 2, LINE, BASKET_WIDTH, BASKET_HEIGHT);
    this.degree = 180;
    this.cosmetic = load.care ? new BasketCosmeticEntity(load.care) : null;
  }

  get basketType(): 'food' | 'pet-food' | 'cosmetic' | 'ad-cosmetic' {
    const { care, foods } = this.load;
    if (care) return care.cosmetic.type === HotSpringCosmeticType.Ad ? 'ad-cosmetic' : 'cosmetic';
    return foods.some(({ eaterType }) => eaterType === EaterType.Pet) ? 'pet-food' : 'food';
  }

  /** It may be hurried on while it is on screen and nobody has touched it. */
  get canSkip(): boolean {
    const isSeen = this.x > 0 && this.x < SCREEN_WIDTH + 0.2 * this.width;
    return this.status === 'flow' && !this.atLeastOnceCliked && !this.isSkipped && isSeen;
  }

  /** An ad would open what it brings. */
  get isOffered(): boolean {
    return this.cosmetic?.isLocked === true && !this.isSkipped && this.x > 0;
  }

  startBasket(): void {
    this.speed = FLOATING;
  }

  stopBasket(): void {
    this.speed = 0;
  }

  skipBasket(): void {
    this.isSkipped = true;
    this.speed = SKIPPED;
    // It bobs faster, from where it is.
    this.movingTime *= this.currentFloatFrequency / SKIP_FLOAT_FREQUENCY;
    this.currentFloatFrequency = SKIP_FLOAT_FREQUENCY;
  }

  sendBasketOutside(): void {
    if (this.status === 'end') return;
    this.status = 'flow';
    this.degree = 180;
    this.speed = SENT_OUT;
  }

  /** What was taken out of it can be put back: it waits in the middle. */
  centerBasket(): void {
    if (this.status !== 'flow') return;
    this.status = 'centering';
    this.degree = this.x >= CENTER ? 180 : 0;
    this.speed = CENTERING;
  }

  override update(dt: number): void {
    super.update(dt);
    this.movingTime += dt;
    if (this.status === 'flow' && this.x <= -this.width / 2) {
      this.status = 'end';
      this.speed = 0;
    }
    const isThere = this.degree === 180 ? this.x <= CENTER : this.x >= CENTER;
    if (this.status === 'centering' && isThere) {
      this.x = CENTER;
      this.speed = 0;
      this.status = 'centered';
    }
    const height = this.status === 'centered' ? FLOAT_AMPLITUDE / 3 : FLOAT_AMPLITUDE;
    this.y = LINE + height * Math.sin(this.movingTime * this.currentFloatFrequency);
    this.cosmetic?.update(dt);
  }

  override render(): void {
    super.render();
    this.cosmetic?.render();
  }
}
