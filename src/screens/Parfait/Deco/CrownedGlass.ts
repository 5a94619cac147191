import { ParfaitFoodType } from '../../../api/enums';
import type { ParfaitContainer, ParfaitFood } from '../../../api/ParfaitFood';
import type { ViewHandle } from '../../../engine/GameObject';
import { SCREEN_WIDTH } from '../../../kit/layout';
import type { Drop, Target } from '../../../play/counter/Counter';
import { LiftedTarget } from '../../../play/counter/LiftedTarget';
import { type Box, placeUnder } from '../../../play/counter/placeUnder';
import { GLASS } from '../glass/geometry';

/** What is on top, and whether it leans to the left. */
export interface Crown {
  food: ParfaitFood;
  isFlipped: boolean;
}

interface CrownHandle extends ViewHandle {
  /** What a drop would put there. */
  hint(crown: Crown | null): void;
  crown(crown: Crown): void;
}

const ENTRANCE = 700;

/** The parfait with room for one decoration: on the half on which it is let go. */
export class CrownedGlass
  extends LiftedTarget<CrownHandle>
  implements Target<ParfaitContainer, Crown>
{
  constructor(private readonly onCrown: (crown: Crown) => void) {
    super({ ...GLASS, entrance: ENTRANCE });
  }

  ask({ parfaitFoods }: ParfaitContainer, held: Box): Crown | null {
    const food = parfaitFoods.find(({ type }) => type === ParfaitFoodType.Decorator);
    if (!food || !placeUnder([this.box], held)) return null;
    return { food, isFlipped: held.x < SCREEN_WIDTH / 2 };
  }

  hint(crown: Crown | null) {
    this.cmpRef?.hint(crown);
  }

  take(crown: Crown): Drop {
    this.cmpRef?.crown(crown);
    this.onCrown(crown);
    return 'taken';
  }
}
