import type { KitchenFruit } from '../../../api/KitchenInfo';
import { GameObject, type ViewHandle } from '../../../engine/GameObject';
import type { ThreadingSettings } from './ThreadingSettings';

export interface StickHandle extends ViewHandle {
  /** A fruit is on its way. */
  showRotationArea(kitchenFruit: KitchenFruit): void;
  hideRotationArea(): void;
  /** That fruit is pierced at the tip. */
  spurt(): void;
  /** The finished skewer leans to the side. */
  startMoveLeftAnim(): void;
}

export class Stick extends GameObject<StickHandle> {
  readonly tipY: number;
  readonly stickBottomY: number;
  /** Where the lower edge of the first fruit rests. */
  readonly initialFruitMoverBottomY: number;
  /** Where the lower edge of the fruit that is on its way down will rest. */
  fruitMoverBottomY = 0;
  readonly rotationAreaInfo: { x: number; y: number; width: number; height: number };
  /** A fruit is on the stick once its lower edge has passed this line from above. */
  readonly entryY: number;
  /** From the tip down to the middle of the fruit that landed last. */
  moveUpDistance = 0;

  constructor(readonly settings: ThreadingSettings) {
    const { x, y, width, height } = settings.stick;
    super(x, y, width, height);
    this.tipY = y - height / 2;
    this.stickBottomY = y + height / 2;
    this.initialFruitMoverBottomY = this.stickBottomY - height * 0.2;
    this.entryY = this.tipY + settings.entryDepth;
    const side = settings.turningSide;
    this.rotationAreaInfo = { x, y: this.entryY - side / 2, width: side, height: side };
  }

  /** Each fruit sinks a quarter of its own height into the one below it. */
  setBottomLine(fruits: readonly { height: number }[], index: number) {
    const below = fruits.slice(0, index).reduce((sum, fruit) => sum + fruit.height, 0);
    const sunk = fruits.slice(1, index + 1).reduce((sum, fruit) => sum + fruit.height, 0) * 0.25;
    this.fruitMoverBottomY = this.initialFruitMoverBottomY - below + sunk;
  }
}
