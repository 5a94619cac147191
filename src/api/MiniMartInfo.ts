import type {
  BiteType,
  MiniMartContainerType,
  MiniMartPlacementStatus,
  MiniMartRecipeType,
  MiniMartStandType,
} from './enums';

/** Fetched at the mart's door. It goes from screen to screen. Lists of pictures have commas between them. */
export interface MiniMartInfo {
  miniMartStands: MiniMartStandData[];
  miniMartRecipes: MiniMartRecipe[];
  /** How the player's pet looks after each food. */
  mukbangFoodPetMotions: { mukbangFoodId: number; petMotionId: number }[];
}

/** Its size and margins are thousandths of the screen's height, those of what stands on it are of its own. */
export interface MiniMartStandData {
  id: number;
  type: MiniMartStandType;
  standImage: string;
  standSize: number;
  standWidth: number;
  standHeight: number;
  leftMargin?: number;
  bottomMargin: number;
  /** Of the machine that takes secret codes: its pictures, as JSON text. */
  customData?: string;
  miniMartPlacements: MiniMartPlacement[];
}

export interface MiniMartPlacement {
  id: number;
  status: MiniMartPlacementStatus;
  left: number;
  bottom: number;
  size: number;
  zIndex: number;
  rotation: number;
  miniMartContainer: MiniMartContainerData;
}

interface MiniMartContainerData {
  type: MiniMartContainerType;
  containerImage: string;
  /** While its food is in the hand. */
  pickedContainerImage: string;
  comingSoonContainerImage: string;
  containerImageWidth: number;
  containerImageHeight: number;
  pickSound: string;
  /** None in what only decorates. */
  miniMartFood?: MiniMartFood;
}

/** Packed, as it is carried away. */
export interface MiniMartFood {
  id: number;
  packageImage: string;
  packageSize: number;
  packageWidth: number;
  packageHeight: number;
  packageSound: string;
  /** How it lies in the basket: JSON text of a `BasketPositionInfo`. */
  basketPositionInfo: string;
  rewardAmount: number;
  mukbangFoodId: number;
  mukbangFood: MukbangFood;
}

interface MukbangFood {
  name: string;
  mukbangFoodTranslations: { languageCode: string; name: string }[];
  /** From untouched to eaten up. Each bite leads to the next one. */
  mukbangFoodSteps: MukbangFoodStep[];
}

export interface MukbangFoodStep {
  step: number;
  /** Steps with the same number are one portion. */
  groupStep: number;
  foodBoxImage: string;
  foodBoxSize: number;
  foodBoxWidth: number;
  foodBoxHeight: number;
  /** On the table while a portion is in the hand: '' for nothing, null for what is left afterwards. */
  pickedFoodBoxImage: string | null;
  pickedImage: string;
  pickedSize: number;
  pickedWidth: number;
  pickedHeight: number;
  afterEatingPickedImage?: string;
  beforeEatingImage?: string;
  eatingImages?: string;
  /** In ms, for each of them. */
  eatingImageSpeed?: number;
  eatingDuration?: number;
  chewingImage?: string;
  chewingDuration?: number;
  eatingSound?: string;
  chewingSound?: string;
  afterEatingImage?: string | null;
  emoji: string;
  /** From its middle, in parts of its size. */
  bitePositionX?: number;
  bitePositionY?: number;
  biteType?: BiteType;
  tailEffect?: TailEffect | null;
}

/** What a food trails behind it while it is carried. */
export interface TailEffect {
  images: string[];
  /** In heights of the food. */
  size: number;
  width: number;
  height: number;
  /** From the food's middle, in parts of its size. */
  xAdjust: number;
  yAdjust: number;
  /** Above 0 they fly before the food. */
  zIndex: number;
  /** How far beside the way they start, in their own sizes. */
  variance: number;
  sizeRange: number;
  /** In layout units per ms. */
  speed: number;
  degree: number;
  degreeRange: number;
  /** How far they fly, in parts of the screen's height. */
  disappearDistance: number;
  /** In ms, while the food is held still. */
  emitTimeThreshold: number;
  emitTimeSparkleCount: number;
  /** In parts of the screen's height. */
  emitDistanceThreshold: number;
  emitDistanceSparkleCount: number;
}

/** Two foods that become another one. */
export interface MiniMartRecipe {
  id: number;
  /** As it is printed. The first is 1. */
  orderIndex: number;
  type: MiniMartRecipeType;
  /** Until it has been found. Without one there is a silhouette. */
  hiddenImagePath?: string;
  miniMartFood: MiniMartFood;
  miniMartRecipeRequirements: { miniMartFood: MiniMartFood; hiddenImagePath?: string }[];
  /** Not empty when the player has found it. */
  userMiniMartRecipes: UserMiniMartRecipe[];
}

interface UserMiniMartRecipe {
  /** -1 of what was found in this visit. */
  id: number;
  uid: number;
  miniMartRecipeId: number;
  createdAt: string;
  updatedAt: string;
}
