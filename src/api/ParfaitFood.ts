import type {
  CounterEatingType,
  EatingType,
  ParfaitContainerType,
  ParfaitFoodType,
  ParfaitPlacementStatus,
  ParfaitStandType,
} from './enums';
import type { Translation } from './records';

/**
 * Lists of pictures are addresses with commas between them. Sizes are thousandths of the screen's height,
 * and a width and height only give a picture's proportions.
 */
export interface ParfaitFood {
  id: number;
  type: ParfaitFoodType;
  parfaitContainerId: number;
  /** Only of what a recipe makes. */
  parfaitContainer?: ParfaitContainer;
  eatingType: EatingType | CounterEatingType;
  /** In the glass, from whole to eaten up. The making steps show the first picture. */
  foodBoxImage: string;
  boxSize: number;
  boxWidth: number;
  boxHeight: number;
  pickedImage: string;
  pickedSize: number;
  pickedWidth: number;
  pickedHeight: number;
  pickedFoodBoxImage?: string;
  afterEatingPickedImage: string | null;
  numOfBites: number;
  emoji: string;
  gaugeAmount: number;
  gaugeRange: number;
  rewardAmount: number;
  eatingSound: string;
  chewingSound: string;
  eatingImage: string | null;
  eatingImageSpeed: number;
  beforeEatingImage: string | null;
  chewingImage: string | null;
  chewingDuration: number;
  afterEatingImage: string | null;
  /** JSON text: see `parseAfterEatingEffect`. */
  afterEatingEffect: string;
  /** JSON text: a `DecorationPlace`, or the `CombinationPieces` of a combination. */
  parfaitFoodInfo: string;
}

/** Where a decoration sits, in shares of the glass and from its middle. */
export interface DecorationPlace {
  decoX: number;
  decoY: number;
  decoSize: number;
  decoRotation: number;
  decoZindex: number;
}

/** Each list has an entry for each piece that is eaten. */
export interface CombinationPieces {
  combFoodInfo: {
    beforeEatingImages: string[];
    eatingImages: string[][];
    chewingImages: string[];
    afterEatingImages: string[];
    afterEatingPickedImages: string[];
    eatingSounds: string[];
    chewingSounds: string[];
    chewingDurations: number[];
    emojiList: string[];
    pickedInfo: { size: number; width: number; height: number }[];
  };
}

/** A tub as it is seen from above, while a ball is carved out of it. */
interface ParfaitScoopingModal {
  /** Wiped away by the scooper. */
  containerFrontImage: string;
  /** And what is under it. */
  containerBackImage: string;
  scoopPattern: string;
  scoopBorder: string;
  /** JSON text: a list of `ToppingRecord`. */
  toppingInfo: string;
}

/** Something that lies in a tub. `size` and `bottom` are thousandths of its height, `left` of its width. */
export interface ToppingRecord {
  id: number;
  uri: string;
  size: number;
  bottom: number;
  left: number;
  width: number;
  height: number;
}

/** An ingredient, as it is taken from a stand. */
export interface ParfaitContainer {
  id: number;
  type: ParfaitContainerType;
  name: string;
  parfaitTranslations: Translation[];
  /** Open once this level is complete. */
  parfaitLevelId: number;
  containerImage: string;
  lockedContainerImage: string;
  comingSoonContainerImage: string;
  pickedContainerImage: string;
  /** In the hand: full, and after the drop. */
  pickedImage: string;
  unPickedImage: string;
  pickedSize: number;
  pickedWidth: number;
  pickedHeight: number;
  pickedSound: string;
  dropSound: string;
  /** JSON text: `{ parfaitContainerIds }` that make a combination, each as often as it is needed. */
  combinationInfo: string;
  parfaitScoopingModal?: ParfaitScoopingModal;
  parfaitFoods: ParfaitFood[];
}

/** Its sizes and places are thousandths of its stand's height. */
export interface ParfaitPlacement {
  id: number;
  status: ParfaitPlacementStatus;
  left: number;
  bottom: number;
  size: number;
  width: number;
  height: number;
  parfaitContainerId: number;
  parfaitContainer: ParfaitContainer;
}

export interface ParfaitStand {
  id: number;
  type: ParfaitStandType;
  orderIndex: number;
  standImage: string;
  standSize: number;
  standWidth: number;
  standHeight: number;
  leftMargin: number;
  bottomMargin: number;
  parfaitPlacements: ParfaitPlacement[];
}
