import type { KitchenFruit } from '../../api/KitchenInfo';
import { CharacterStatus } from '../../play/skewers/EaterEntity';
import { StickEntity } from '../../play/skewers/StickEntity';
import { GlacetteEatingManager } from './GlacetteEatingManager';

/** One of the show's five skewers, by its place on the desk from the left. */
export class GlacetteStickEntity extends StickEntity {
  constructor(index: number, fruits: readonly KitchenFruit[]) {
    super(GlacetteEatingManager, { x: 0.47 + 0.16 * (index - 2), y: 0.65, layer: 1 }, fruits);
  }

  protected override mouth() {
    return GlacetteEatingManager.entityInfo?.myCharacterEntity.mousePosition;
  }

  protected override onPick(): void {
    GlacetteEatingManager.clearEatingPauseChatTimeout();
  }

  /** The streamer makes the face of the last fruit. */
  protected override onRelease(): void {
    GlacetteEatingManager.startEatingPauseChatTimeout();
    const streamer = GlacetteEatingManager.entityInfo?.myCharacterEntity;
    const face = this.isAtLeastEaten && this.lastEatenFruit?.afterEatingImage;
    if (face) streamer?.setStatus(CharacterStatus.AfterEating, face);
    else streamer?.setStatus(CharacterStatus.Default);
    streamer?.letGo();
  }

  protected override onRemove(): void {
    GlacetteEatingManager.countRemovedStick();
  }
}
