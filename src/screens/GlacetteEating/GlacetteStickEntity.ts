import type { KitchenFruit } from '../../api/KitchenInfo';
import { CharacterStatus } from '../../play/skewer/sticks/EaterEntity';
import { StickEntity, type StickRest } from '../../play/skewer/sticks/StickEntity';
import { GlacetteEatingManager } from './GlacetteEatingManager';

/** One of the show's five skewers. */
export class GlacetteStickEntity extends StickEntity {
  constructor(rest: StickRest, fruits: readonly KitchenFruit[]) {
    super(GlacetteEatingManager, rest, fruits);
  }

  protected override mouth() {
    return GlacetteEatingManager.entityInfo?.myCharacterEntity.mousePosition;
  }

  protected override onPick(): void {
    GlacetteEatingManager.clearEatingPauseChatTimeout();
    GlacetteEatingManager.entityInfo?.eatingHintEntity.cmpRef?.hide();
  }

  /** The streamer makes the face of the last fruit. */
  protected override onRelease(): void {
    GlacetteEatingManager.startEatingPauseChatTimeout();
    const { myCharacterEntity: streamer, eatingHintEntity } =
      GlacetteEatingManager.entityInfo ?? {};
    if (!this.isAtLeastEaten) eatingHintEntity?.cmpRef?.show(this.initialPosition);
    const face = this.isAtLeastEaten && this.lastEatenFruit?.afterEatingImage;
    if (face) streamer?.setStatus(CharacterStatus.AfterEating, face);
    else streamer?.setStatus(CharacterStatus.Default);
    streamer?.letGo();
  }

  protected override onRemove(): void {
    GlacetteEatingManager.countRemovedStick();
  }
}
