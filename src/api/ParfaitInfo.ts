import type { ParfaitRecipeType } from './enums';
import type { ParfaitContainer, ParfaitFood, ParfaitStand } from './ParfaitFood';

interface ParfaitTexts {
  parfaitLiveTitleText: string;
  parfaitExitMessageText: string;
}

export interface ParfaitLiveTranslation extends ParfaitTexts {
  languageCode: string;
}

/** The café in one of its looks. Where a picture isn't given, the game has its own. */
export interface ParfaitTheme extends ParfaitTexts {
  parfaitCreateBgImage?: string;
  scoopBgMusic: string;
  loadingScreenBgMusic?: string;
  pobbiSkateGif: string;
  whippedCreamBgImage?: string;
  whippedCreamCanImage?: string;
  parfaitCreateCompleteBgImage?: string;
  parfaitCreateCompleteBoardImage?: string;
  parfaitCreateCompleteTitleImage?: string;
  recipeBookIconImage?: string;
  recipeBookPlateImage?: string;
  recipeBookTitleTextColor: string;
  parfaitLiveTranslation?: ParfaitLiveTranslation[];
  eatingBgMusic: string;
  eatingBgImage?: string;
  eatingDeskImage?: string;
  normalGaugeColor: string;
  unlockedGaugeColor: string;
  progressGaugeTextColor: string;
  increaseGaugeTextColor: string;
  eatingResultScreenBgImage?: string;
  resultScreenDateTextColor: string;
  resultScreenDateTextStrokeColor: string;
  resultScreenRewardTextColor: string;
  resultScreenSkipTextColor: string;
}

export interface ParfaitLevel {
  id: number;
  level: number;
  maxGauge: number;
  iconImage: string;
  /** What opens when it is complete. */
  parfaitContainers: ParfaitContainer[];
}

export interface UserParfaitLevel {
  id: number;
  uid: number;
  parfaitLevelId: number;
  currentGauge: number;
  /** Its gauge has been filled. */
  isUnlocked: boolean;
  parfaitLevel: ParfaitLevel;
}

export interface UserParfaitRecipe {
  id: number;
  uid: number;
  parfaitRecipeId: number;
}

/** Its margins and the box of its name are pixels of its picture. */
export interface ParfaitRecipe {
  id: number;
  type: ParfaitRecipeType;
  parfaitFoodId: number;
  parfaitFood: ParfaitFood;
  /** With an entry, the player has found it. */
  userParfaitRecipes: UserParfaitRecipe[];
  recipeImage: string;
  unlockedRecipeImage: string;
  recipeImageWidth: number;
  recipeImageHeight: number;
  marginTop: number;
  textLeft: number;
  textBottom: number;
  textWidth: number;
  textHeight: number;
  textColor: string;
}

/** Fetched once in a visit. It goes from step to step and from parfait to parfait. */
export interface ParfaitInfo {
  parfaitTheme: ParfaitTheme;
  parfaitStands: ParfaitStand[];
  parfaitLevels: ParfaitLevel[];
  /** From the first to the one in progress. */
  userParfaitLevels: UserParfaitLevel[];
  parfaitRecipes: ParfaitRecipe[];
}

/** What the steps from the stands to the show hand on. */
export interface ParfaitInMaking {
  parfaitInfo: ParfaitInfo;
  /** In the order in which they went into the glass: three layers, three scoops, the decoration. */
  parfaitFoods: ParfaitFood[];
  /** By the last show. */
  unlockedParfaitContainers: ParfaitContainer[];
}
