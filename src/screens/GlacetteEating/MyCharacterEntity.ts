import { CHAT_TYPE_ID } from '../../api/enums';
import { EaterEntity } from '../../play/skewer/sticks/EaterEntity';
import { GlacetteEatingManager } from './GlacetteEatingManager';

/** The player's streamer, alone in the middle of the show. */
export class MyCharacterEntity extends EaterEntity {
  constructor(cooldown: number) {
    super(GlacetteEatingManager, { xGap: 0, mouthSide: -1, cooldown });
  }

  protected override onEating(): void {
    GlacetteEatingManager.entityInfo?.chats.firePresetChat(CHAT_TYPE_ID.EATING_START, 700);
  }
}
