import type {
  GrillBackgroundEffectType,
  GrillContainerType,
  GrillPlacementStatus,
  GrillRecipeStatus,
  GrillStandType,
} from './enums';
import type { GrillFood } from './GrillFood';
import type { RecipeBookStyle } from './RecipeBookStyle';

/** Fetched once in an evening. It goes from step to step, and from show to show. */
export interface GrillInfo {
  grillTheme: GrillTheme;
  /** Tried in this order. */
  grillRecipes: GrillRecipe[];
  grillLevels: GrillLevel[];
  /** The last one is being filled. */
  userGrillLevels: UserGrillLevel[];
  matchBox: MatchBox;
  grillFoodPetMotions: GrillFoodPetMotion[];
  grillPresets: GrillPreset[];
}

/** The pictures, colours and tunes of the camp. */
export interface GrillTheme {
  grillStands: GrillStandData[];
  grillRecipeBook: RecipeBookStyle;
  backgroundEffectType?: GrillBackgroundEffectType;
  backgroundEffectImages: string;
  grillScoopScreenBgm: string;
  grillMatchScreenBgm: string;
  grillEatingScreenBgm: string;
  skewerScreenStandBgImage: string;
  skewerScreenStickImage: string;
  skewerScreenCompleteBgImage: string;
  matchScreenBgImage: string;
  cookingScreenCompleteBgImage: string;
  cookingScreenCompleteBannerImage: string;
  cookingScreenCompleteSparkleGif: string;
  mukbangBgImage: string;
  mukbangTableImage: string;
  mukbangPetChairImage: string;
  resultScreenBgImage: string;
  resultScreenPhotoFrameImage: string;
  resultScreenButtonImage: string;
  resultScreenButtonTextColor: string;
  resultScreenSkipTextColor: string;
  resultScreenRewardTextColor: string;
}

/** Its size and margins are thousandths of the screen's height, those of what stands on it are of its own. */
export interface GrillStandData {
  id: number;
  type: GrillStandType;
  standImage: string;
  standSize: number;
  standWidth: number;
  standHeight: number;
  bottomMargin: number;
  leftMargin: number;
  grillPlacements: GrillPlacement[];
}

export interface GrillPlacement {
  id: number;
  status: GrillPlacementStatus;
  left: number;
  bottom: number;
  size: number;
  width: number;
  height: number;
  zIndex: number;
  grillContainer: GrillContainerData;
}

export interface GrillContainerData {
  id: number;
  type: GrillContainerType;
  /** Opens it. Without one it has always been open. */
  grillLevel?: GrillLevelInfo;
  grillFood: GrillFood;
  containerImage: string;
  pickedContainerImage: string;
  lockedContainerImage: string;
  comingSoonContainerImage: string;
  pickSound: string;
}

export interface GrillLevelInfo {
  id: number;
  level: number;
  /** The points that fill it. */
  maxGauge: number;
  iconImage: string;
}

export interface GrillLevel extends GrillLevelInfo {
  grillContainers: GrillContainerData[];
}

export interface UserGrillLevel {
  id: number;
  uid: number;
  grillLevelId: number;
  currentGauge: number;
  /** It has been filled. */
  isUnlocked: boolean;
  grillLevel: GrillLevelInfo;
}

interface UserGrillRecipe {
  /** -1 when it was found this evening, and 0 once that show is over. */
  id: number;
  uid: number;
  grillRecipeId: number;
  createdAt: string;
  updatedAt: string;
}

export interface GrillRecipe {
  id: number;
  grillFood: GrillFood;
  grillFoodId: number;
  /** Ids of neighbours on a stick, from the bottom up. */
  combinationInfo: string;
  /** JSON text of a `MergingInfo`, or of its sticks alone. */
  mergingInfo?: string | null;
  orderIndex: number;
  status: GrillRecipeStatus;
  /** Who has an entry here knows it. */
  userGrillRecipes: UserGrillRecipe[];
  /** What is shown until then. */
  ingredientImages: string;
  resultImage: string;
}

/** Whole sticks that become a feast, and how the book shows that. */
export interface MergingInfo {
  /** Ids of the foods on each of them, from the bottom up. */
  mergeCombinationData: number[][];
  mergeRecipeIngredientImage: string[];
  mergeRecipeBgImage: string;
  mergeResultImage: string;
  mergeIngredientSilhouetteColors: string[];
  mergeResultColor: string;
  mergeRecipeTextColor: string;
  mergeRecipeBannerImage: string;
  mergeRecipeBannerTextColor: string;
}

/** How the player's pet looks after a food. */
interface GrillFoodPetMotion {
  grillFoodId: number;
  petMotionId: number;
}

export interface MatchBox {
  boxBackImage: string;
  boxFrontImage: string;
  matchBoxSticks: MatchBoxStick[];
}

interface MatchBoxStick {
  id: number;
  matchStickId: number;
  matchStick: MatchStick;
}

/** A match, and the fire that it lights. */
export interface MatchStick {
  id: number;
  name: string;
  stickImage: string;
  burnedStickImage: string;
  stickFireImage: string;
  ignitionSound: string;
  sparkleImages: string;
  fireImages: string;
  firePitImage: string;
  grillingIronImage: string;
}

/** What may be in a row of gift boxes. */
export interface GrillPreset {
  weight?: number;
  grillPresetFoods: { orderIndex: number; grillFood: GrillFood }[];
}
