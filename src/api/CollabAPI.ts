import { BaseAPI } from './BaseAPI';
import type { Report } from './KeptReports';
import type { GlacetteTheme, KitchenFruit } from './KitchenInfo';
import type { Pet } from './records';

/** Another streamer, as they dressed and furnished their room. */
export interface CostumePreset {
  id: number;
  characterId: number;
  character: { normalImage: string };
  background: { id: number; imagePath: string };
  desk: { imagePath: string };
  deskItem: { imagePath: string };
  /** Only the first one comes along. */
  costumePresetPets: { pet: Pet }[];
  username: string;
  /** Decides the font of the name. */
  languageCode: string;
  subCount: number;
}

/** A festive look of everything between the kitchen and the table. */
export interface CollabTheme
  extends Omit<GlacetteTheme['sugarScreen'], 'background' | 'gasStoveButtons'> {
  kitchenBackground: string;
  kitchenNextButtonActive: string;
  kitchenNextButtonInactive: string;
  stick: string;
  stickDeco: string;
  sugarBackground: string;
  glacetteCompleteBackground: string;
  /** Turned on. */
  gasStoveButtonActive: string;
  /** Ready to be turned. */
  gasStoveButtonInactive: string;
}

/** One show with a guest, from the search to the result. */
export interface CollabInfo {
  /** Its report names it. */
  showId: number;
  candidateCostumePresets: CostumePreset[];
  selectedCostumePreset: CostumePreset;
  /** By their `newId`: what the guest brings for the player's skewer. */
  guestFruits: { id: number }[];
  /** The guest's own skewer, from the lowest fruit to the tip. */
  glacettePresetFruits: KitchenFruit[];
  /** Null for the usual look. */
  selectedTheme: CollabTheme | null;
}

class CollabAPIHandler extends BaseAPI {
  constructor() {
    super('/collab');
  }

  getCollabInfo(params: { myCharacterId: number }) {
    return this.get<{ collabInfo: CollabInfo }>({ endPoint: '/info', params });
  }

  /** Everything is eaten. `fruitIds` are the `newId`s of the player's skewer. */
  endEat(body: { fruitIds: number[]; showId: number }): Report<{ showStageIncrease: boolean }> {
    return { endPoint: '/collab/endEat', body };
  }

  /** The plain reward, for who doesn't stop the roulette. */
  rewardCollab(): Report {
    return { endPoint: '/collab/reward', body: {} };
  }
}

export const CollabAPI = new CollabAPIHandler();
