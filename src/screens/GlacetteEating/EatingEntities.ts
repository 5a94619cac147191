import type { KitchenFruit } from '../../api/KitchenInfo';
import type { ChatLine } from '../../api/records';
import { GameObject, type ViewHandle } from '../../engine/GameObject';
import type { CoinDisplayHandle } from '../../play/CoinDisplay';
import { ChatRing } from './ChatRing';
import { GlacetteStickEntity } from './GlacetteStickEntity';
import { MyCharacterEntity } from './MyCharacterEntity';

/** Stands for a view that doesn't move: others reach it through `cmpRef`. */
export class HolderEntity<Handle extends ViewHandle> extends GameObject<Handle> {
  constructor() {
    super(0, 0, 0, 0);
  }
}

export interface PetAreaHandle extends ViewHandle {
  showEnterAnim: () => void;
}

export interface PresentCatHandle extends ViewHandle {
  showCatWalkAnim: () => void;
}

export interface GetMoneyHandle extends ViewHandle {
  showMoneyAnim: () => void;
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
  chatList: readonly ChatLine[],
  /** The viewers are asked something, or answer. */
  isAnswering: () => boolean,
) => ({
  myCharacterEntity: new MyCharacterEntity(),
  glacetteStickEntities: Array.from(
    { length: NUM_OF_STICKS },
    (_, index) => new GlacetteStickEntity(index, fruits),
  ),
  presentCatEntity: new HolderEntity<PresentCatHandle>(),
  petAreaEntity: new HolderEntity<PetAreaHandle>(),
  chats: new ChatRing(chatList, isAnswering),
  getMoneyEntity: new HolderEntity<GetMoneyHandle>(),
  coinDisplayEntity: new HolderEntity<CoinDisplayHandle>(),
  userMissionEntity: new HolderEntity<UserMissionHandle>(),
  sponsorEntity: new HolderEntity<SponsorHandle>(),
});

export type EatingEntities = ReturnType<typeof makeEatingEntities>;
