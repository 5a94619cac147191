import { HotSpringApplyEffectType as Type } from '../../../api/enums';
import type { FloatingPicture } from '../../../api/HotSpringAPI';
import { Sky } from '../../../engine/Sky';
import { Timeline } from '../../../engine/Timeline';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Point } from '../../../platform/contract';
import type { CharacterEntity } from '../../../play/table/CharacterEntity';
import type { BasketCosmeticEntity } from './BasketCosmeticEntity';
import { Bubble } from './Bubble';
import type { Care } from './readBaskets';
import type { SpaBasket } from './SpaBasket';
import { SPLASH, ThrownCosmetic } from './ThrownCosmetic';

/** How long the water takes to change its colour. */
export const WATER_CHANGE = 1000;
/** From the splash until the streamer has enjoyed it. */
const COLOURED = WATER_CHANGE + 1500;
const AFLOAT = 2150;
/** From then until the next basket comes. */
const REST = 3000;

const DROPS = 7;

interface ThrowingEvents {
  onThrow: (care: Care) => void;
  onSplash: (care: Care, at: Point) => void;
  onWater: (picture: string) => void;
  onToys: (pictures: readonly FloatingPicture[]) => void;
  onDone: (item: BasketCosmeticEntity) => void;
}

/** What is thrown into the water at one tap: balls that colour it, and whatever floats on it. */
export class CosmeticClickableEntity {
  readonly sky = new Sky(12);
  private readonly script = new Timeline();

  constructor(
    private readonly character: CharacterEntity,
    private readonly events: ThrowingEvents,
  ) {}

  /** `at` is where it stands on the screen. The basket floats on meanwhile. */
  onClickCosmetic(basket: SpaBasket, at: Point): void {
    const item = basket.cosmetic;
    if (!item?.canPick) return;
    const { care } = item;
    const { cosmetic, effect } = care;
    item.status = 'Picked';
    item.isDisabled = true;
    basket.isAtWork = true;
    this.character.guise = cosmetic.beforeApplyImage;
    const thrown = new ThrownCosmetic(care, at);
    const { end } = thrown;
    this.sky.toss(thrown);
    this.events.onThrow(care);
    this.script
      .clear()
      .after(SPLASH, () => this.splash(care, end))
      .after(effect.type === Type.BathBomb ? COLOURED : AFLOAT, () => {
        this.character.guise = cosmetic.afterApplyImage;
        basket.sendBasketOutside();
        this.events.onDone(item);
      })
      .after(REST, () => {
        basket.isAtWork = false;
      });
  }

  update(dt: number): void {
    this.script.update(dt);
  }

  private splash(care: Care, { x, y }: Point): void {
    const { effectImage, effectImages = [], faceImage } = care.effect;
    this.character.guise = faceImage ?? care.cosmetic.beforeApplyImage;
    const drop = { juiceOf: care.cosmetic.pickedImage };
    for (let i = 0; i < DROPS; i += 1) {
      const at = { x: x + 0.12 * (Math.random() - 0.5) * SCREEN_HEIGHT, y };
      const rise = (0.05 + 0.1 * Math.random()) * SCREEN_HEIGHT;
      const size = (0.01 + 0.015 * Math.random()) * SCREEN_HEIGHT;
      this.sky.toss(new Bubble(drop, at, size, { stays: 300, fades: 900, rise }), {
        delay: 40 * i,
      });
    }
    const [water] = effectImage ?? [];
    if (care.effect.type === Type.BathBomb && water) this.events.onWater(water);
    if (effectImages.length) this.events.onToys(effectImages);
    this.events.onSplash(care, { x, y });
  }
}
