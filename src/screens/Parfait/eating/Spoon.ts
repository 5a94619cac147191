import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { PictureSource } from '../../../platform/contract';
import { DeckEntity } from '../../../play/table/DeckEntity';
import type { FoodMoverEntity } from '../../../play/table/FoodMoverEntity';
import { isScoop } from './parfaitTable';

const HEIGHT = 0.075 * SCREEN_HEIGHT;
const WIDTH = (HEIGHT * 95) / 33;

/** Half of the spoon under a scoop in the hand: what is behind the ice cream, or before it. */
export class Spoon extends DeckEntity {
  constructor(
    private readonly hand: FoodMoverEntity,
    private readonly half: PictureSource,
  ) {
    super(0, 0, WIDTH, HEIGHT);
  }

  /** All that its view needs. */
  get cards() {
    return [{ picture: this.half, width: WIDTH, height: HEIGHT }];
  }

  override get picture(): PictureSource | null {
    const food = this.hand.heldFood;
    return food && isScoop(food.foodIdx) ? this.half : null;
  }

  override render(): void {
    this.x = this.hand.x - 0.24 * WIDTH;
    this.y = this.hand.y + 0.7 * HEIGHT;
    super.render();
  }
}
