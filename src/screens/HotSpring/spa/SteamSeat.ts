import { Actor } from '../../../engine/Actor';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Placement } from '../../../platform/contract';
import type { CharacterEntity } from '../../../play/table/CharacterEntity';

/** So far above the water it is thick. */
const THICK = 0.015 * SCREEN_HEIGHT;

/** Carries a bather who floats out of the water, and hides what is painted of it around them. */
export class SteamSeat extends Actor<'steam'> {
  constructor(private readonly bather: CharacterEntity) {
    const { x, y, width, height } = bather;
    super(x, y, width, height, 'steam');
  }

  override get place(): Placement {
    const { lift, place } = this.bather;
    if (lift <= 0) return { ...super.place, opacity: 0 };
    return { ...place, opacity: Math.min(1, lift / THICK) };
  }
}
