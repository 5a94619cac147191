import type {
  LunchFood,
  LunchMenuLevel,
  LunchMenuRecord,
  LunchRecipe,
  LunchStandRecord,
} from './LunchMenu';
import type { RecipeBookStyle } from './RecipeBookStyle';

interface LunchTexts {
  lunchLiveTitleText: string;
  lunchResultTitleText: string;
  lunchExitMessageText: string;
}

export interface LunchLiveTranslation extends LunchTexts {
  languageCode: string;
}

/** The canteen in one of its themes. */
export interface LunchSchool extends LunchTexts {
  id: number;
  trayImage: string;
  characterImage: string;
  scoopBgImage: string;
  scoopBgMusic: string;
  loadingScreenBgMusic?: string;
  beverageBgImage: string;
  eatingBgImage: string;
  eatingDeskImage: string;
  eatingBgMusic: string;
  eatingResultScreenBgImage: string;
  lunchStands: LunchStandRecord[];
  lunchLiveTranslation?: LunchLiveTranslation[];
  normalGaugeColor: string;
  unlockedGaugeColor: string;
  progressGaugeTextColor: string;
  increaseGaugeTextColor: string;
  resultTitleTextColor: string;
  resultScreenRewardTextColor: string;
  resultScreenSkipTextColor: string;
  lunchRecipeBook: RecipeBookStyle;
}

export interface UserLunchMenuLevel {
  id: number;
  uid: number;
  lunchMenuLevelId: number;
  currentGauge: number;
  lunchMenuLevel: LunchMenuLevel;
}

/** Fetched once in a visit. It goes from step to step and from tray to tray. */
export interface LunchInfo {
  lunchSchool: LunchSchool;
  lunchMenuLevels: LunchMenuLevel[];
  userLunchMenuLevel: UserLunchMenuLevel;
  /** As the book shows them. */
  lunchRecipes: LunchRecipe[];
  /** How often a rainbow tray follows, once all levels are full. */
  maxLevelRainbowProb: number;
}

/** A food on its way to the show: only with the pictures of what lies on the tray. */
export interface LunchTrayFood extends LunchFood {
  lunchMenu: LunchMenuRecord;
}

/** The places of the tray, row by row. The third row is the drink. */
export type LunchTrayFoods = (LunchTrayFood | null)[][];

/** What the steps from the counter to the show hand on. */
export interface FilledTray {
  lunchInfo: LunchInfo;
  lunchTrayFoods: LunchTrayFoods;
  /** Three more foods, on a rainbow tray. */
  rainbowFoods?: LunchTrayFood[];
}
