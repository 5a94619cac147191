import type {
  CounterEatingType,
  EatingType,
  LunchFoodSlotType,
  LunchMenuStatus,
  LunchMenuType,
  LunchRecipeStatus,
  LunchStandType,
} from './enums';
import type { Translation } from './records';

/**
 * Lists of pictures are addresses with commas between them. Sizes are thousandths of the screen's height,
 * and a width and height only give a picture's proportions.
 */
export interface LunchFood {
  id: number;
  lunchMenuId: number;
  slotType: LunchFoodSlotType;
  eatingType: EatingType | CounterEatingType;
  /** How many of its pictures one scoop is worth. */
  numOfBites: number;
  /** In its place on the tray, from full to empty. */
  foodBoxImage: string;
  boxSize?: number;
  boxWidth?: number;
  boxHeight?: number;
  /** A piece in the hand, in the same order. */
  pickedImage: string;
  pickedSize: number;
  pickedWidth: number;
  pickedHeight: number;
  pickedFoodBoxImage?: string | null;
  /** Of a drink JSON text: the frames of each sip. */
  eatingImage: string | null;
  eatingImageSpeed?: number;
  beforeEatingImage: string | null;
  chewingImage: string | null;
  chewingDuration?: number;
  afterEatingImage: string | null;
  afterEatingPickedImage?: string | null;
  eatingSound: string;
  chewingSound: string;
  emoji: string;
  /** JSON text of a `DispenserInfo`. */
  dispenserInfo?: string;
}

/** A drink that runs out of the machine, and stands in the cup behind and before the ice. */
export interface DispenserInfo {
  innerBack?: string;
  innerFront?: string;
  waterDrop?: string;
}

export interface LunchMenuDispenser {
  bgImage: string;
  bodyImage: string;
  cupBack: string;
  cupMiddle: string;
  cupFront: string;
  faucetBack: string;
  faucetFront: string;
}

/** What a show's level gauge fills. Menus that name it open when it is full. */
export interface LunchLevelInfo {
  id: number;
  level: number;
  maxGauge: number;
  iconImage: string;
  rainbowInitialProb: number;
  rainbowUnlockedProb: number;
  rainbowInProgressProb: number;
  rainbowGaugeAmountMultiplier?: number;
  rainbowGaugeRangeMultiplier?: number;
}

export interface LunchMenuLevel extends LunchLevelInfo {
  lunchMenus: LunchMenuRecord[];
}

/** A container on a stand, a drink, or what becomes of menus. Its own sizes are thousandths of its stand's height. */
export interface LunchMenuRecord {
  id: number;
  /** No two menus have the same. */
  name: string;
  lunchMenuTranslations: Translation[];
  type: LunchMenuType;
  status: LunchMenuStatus;
  lunchMenuLevelId: number;
  lunchMenuLevel: LunchLevelInfo;
  /** The food alone, as the recipe book draws it. */
  iconImage?: string;
  containerImage: string;
  lockedContainerImage: string;
  comingSoonContainerImage: string;
  pickedContainerImage: string;
  containerSize: number;
  containerBottom: number;
  containerLeft: number;
  containerWidth: number;
  containerHeight: number;
  fullScoopImage: string;
  emptyScoopImage: string;
  scoopSize?: number;
  scoopWidth?: number;
  scoopHeight?: number;
  scoopPickupSound: string;
  scoopDropSound: string;
  /** JSON text: see `readCombination`. */
  combinationInfo: string;
  gaugeAmount: number;
  gaugeRange: number;
  rewardAmount: number;
  /** JSON text: see `parseAfterEatingEffect`. */
  afterEatingEffect: string;
  lunchMenuDispenser?: LunchMenuDispenser;
  lunchFoods: LunchFood[];
}

export interface LunchStandRecord {
  id: number;
  type: LunchStandType;
  standImage: string;
  standSize: number;
  standWidth: number;
  standHeight: number;
  bottomMargin: number;
  leftMargin: number;
  lunchMenus: LunchMenuRecord[];
}

interface UserLunchRecipe {
  id: number;
  uid: number;
  lunchRecipeId: number;
  createdAt: string;
  updatedAt: string;
}

/** Who has an entry in `userLunchRecipes` knows it. */
export interface LunchRecipe {
  id: number;
  lunchMenuId: number;
  lunchMenu: LunchMenuRecord;
  orderIndex: number;
  status: LunchRecipeStatus;
  /** What is shown until then, in place of silhouettes. */
  ingredientImages: string;
  resultImage: string;
  userLunchRecipes: UserLunchRecipe[];
}
