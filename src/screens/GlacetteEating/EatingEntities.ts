import type { KitchenFruit } from '../../api/KitchenInfo';
import type { ViewHandle } from '../../engine/GameObject';
import { HolderEntity } from '../../engine/HolderEntity';
import type { CoinDisplayHandle } from '../../play/money/CoinDisplay';
import type { GetMoneyHandle } from '../../play/money/GetMoneyCmp';
import type { PetAreaHandle } from '../../play/room/pet/PetAreaCmp';
import type { ShowChat } from '../../play/show/chat/ShowChat';
import type { EatingHintHandle } from '../../play/skewer/sticks/EatingHint';
import { GlacetteStickEntity } from './GlacetteStickEntity';
import { MyCharacterEntity } from './MyCharacterEntity';
import type { ShowSettings } from './ShowSettings';

export interface PresentCatHandle extends ViewHandle {
  showCatWalkAnim: () => void;
}

export interface UserMissionHandle extends ViewHandle {
  startAppearAnim: () => void;
}

export interface SponsorHandle extends ViewHandle {
  showPhoneAnim: () => void;
}

const NUM_OF_STICKS = 5;

export const makeEatingEntities = (
  fruits: readonly KitchenFruit[],
  { cooldown, sticks: { x, apart, ...rest } }: Pick<ShowSettings, 'cooldown' | 'sticks'>,
  chats: ShowChat,
) => ({
  myCharacterEntity: new MyCharacterEntity(cooldown),
  glacetteStickEntities: Array.from(
    { length: NUM_OF_STICKS },
    (_, index) => new GlacetteStickEntity({ ...rest, x: x + apart * index, layer: 1 }, fruits),
  ),
  eatingHintEntity: new HolderEntity<EatingHintHandle>(),
  presentCatEntity: new HolderEntity<PresentCatHandle>(),
  petAreaEntity: new HolderEntity<PetAreaHandle>(),
  chats,
  getMoneyEntity: new HolderEntity<GetMoneyHandle>(),
  coinDisplayEntity: new HolderEntity<CoinDisplayHandle>(),
  userMissionEntity: new HolderEntity<UserMissionHandle>(),
  sponsorEntity: new HolderEntity<SponsorHandle>(),
});

export type EatingEntities = ReturnType<typeof makeEatingEntities>;
