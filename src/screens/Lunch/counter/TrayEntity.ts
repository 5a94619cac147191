import type { LunchMenuRecord } from '../../../api/LunchMenu';
import type { ViewHandle } from '../../../engine/GameObject';
import type { Point } from '../../../platform/contract';
import type { Drop, Target } from '../../../play/counter/Counter';
import { LiftedTarget } from '../../../play/counter/LiftedTarget';
import { type Box, placeUnder } from '../../../play/counter/placeUnder';
import { dropOn, type Kitchen, type Outcome, type Serving } from './dropOn';
import { PLACE_COUNT, placesIn, TRAY, TRAY_TOP } from './trayPlaces';

/** What a drop would do, and where. */
type Answer = Outcome & { index: number };

/** A place that would take what is held over it. */
export interface Mark {
  index: number;
  isMix: boolean;
}

interface TrayHandle extends ViewHandle {
  mark(mark: Mark | null): void;
  serve(index: number, serving: Serving, isNewMix: boolean): void;
}

const ENTRANCE = 1000;

/** The player's tray with what has been put on it. Nothing is ever taken off again. */
export class TrayEntity
  extends LiftedTarget<TrayHandle>
  implements Target<LunchMenuRecord, Answer>
{
  readonly servings: (Serving | null)[] = Array.from({ length: PLACE_COUNT }, () => null);

  constructor(
    private readonly kitchen: Kitchen,
    private readonly on: {
      mix: (menu: LunchMenuRecord) => void;
      full: () => void;
    },
  ) {
    super({ ...TRAY, top: TRAY_TOP, entrance: ENTRANCE });
  }

  /** Where a first helping may lie, in the middle of the screen. */
  get firstGoal(): Point | null {
    const [, , , place] = placesIn(this.restingBox);
    if (!place || this.servings.some(Boolean)) return null;
    return { x: place.x + place.width / 2, y: place.y + 0.25 * place.height };
  }

  ask(menu: LunchMenuRecord, held: Box): Answer | null {
    const place = placeUnder(placesIn(this.box), held);
    const lying = place && this.servings[place.index];
    const outcome = place && dropOn(lying ?? null, menu, place.slot, this.kitchen);
    return outcome ? { ...outcome, index: place.index } : null;
  }

  hint(answer: Answer | null) {
    const isServed = answer?.kind === 'served';
    this.cmpRef?.mark(isServed ? { index: answer.index, isMix: answer.mix !== null } : null);
  }

  take(answer: Answer): Drop {
    if (answer.kind === 'refused') return 'refused';
    const { index, serving, mix } = answer;
    this.servings[index] = serving;
    this.cmpRef?.serve(index, serving, mix === 'new');
    if (mix === 'new') this.on.mix(serving.menu);
    if (this.servings.every(Boolean)) this.on.full();
    return 'taken';
  }
}
