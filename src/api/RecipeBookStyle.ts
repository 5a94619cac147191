/** The pictures and colours of a game's recipe book. */
export interface RecipeBookStyle {
  bookIconImage: string;
  bookBgImage: string;
  pageImage: string;
  titleImage: string;
  progressTabImage: string;
  /** White unless they are given. */
  progressTabTextColor?: string;
  progressTabTextShadowColor?: string;
  pageLeftButtonImage: string;
  pageRightButtonImage: string;
  recipePlusImage: string;
  recipeEqualsImage: string;
  boxOneImage: string;
  boxTwoImage: string;
  boxThreeImage: string;
  boxOneTintColor: string;
  boxTwoTintColor: string;
  boxThreeTintColor: string;
  boxOneNumberColor: string;
  boxTwoNumberColor: string;
  boxThreeNumberColor: string;
  boxSecretImage: string;
  boxSecretTintColor: string;
  boxSecretNumberColor: string;
}
