import { GameObject } from '../../../engine/GameObject';
import { SCREEN_HEIGHT } from '../../../kit/layout';

/** Drawn with seven zones. It never moves. */
export class RouletteBarEntity extends GameObject {
  /** Where each zone ends, as a share of the width. The picture is drawn to these very edges. */
  readonly rangeInfo = {
    range_1_1: 0.145,
    range_3_1: 0.275,
    range_4_1: 0.407,
    range_5_1: 0.595,
    range_4_2: 0.728,
    range_3_2: 0.85,
    range_1_2: 1,
  };

  /** `size` is the height as a share of the stage's. */
  constructor(size: number) {
    const height = size * SCREEN_HEIGHT;
    super(0, 0, (height * 949) / 109, height);
  }
}
