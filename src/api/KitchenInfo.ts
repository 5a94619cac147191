/** The records of the skewer, from the kitchen to the live show. */
import type { FruitStatus, FruitType } from './enums';
import type { Translation } from './records';

export interface KitchenInfo {
  kitchenFruits: KitchenFruit[];
  glacetteThemes: GlacetteTheme[];
}

export interface KitchenFruit {
  id: number;
  /** By this number a show with a guest knows it. */
  newId: number;
  /** A guest has brought it: it is free for the player in this show. */
  isGuest?: boolean;
  name: string;
  fruitTranslations?: Translation[];
  type: FruitType;
  /** The player may thread it. */
  owned: boolean;
  status: FruitStatus;
  /** The day from which it can be bought. */
  stageId: number;
  stage: { displayName: string };
  price: number;
  thumbnailImage: string;
  normalImage: string;
  sugarCoatedImage: string;
  /** The streamer's face after a bite of it; the usual face when there is none. */
  afterEatingImage?: string | null;
  /** Its height on the stick, in thousandths of the screen's height. */
  size: number;
  /** Only the proportion of the two counts. */
  width: number;
  height: number;
  /** How far it leans in the hand; over the stick it turns upright. */
  rotationDegree?: number;
  eatingSound?: string | null;
  chewingSound?: string | null;
}

/** A seasonal look of the kitchen, the sugar screen and the show's result card. */
export interface GlacetteTheme {
  bgm: string;
  kitchenScreen: {
    background: string;
    stick: string;
    stickDeco: string;
    nextButtonInactive: string;
    nextButtonActive: string;
    selectButton: string;
    selectButtonInactive: string;
  };
  sugarScreen: {
    background: string;
    potBackground: string;
    potBorder: string;
    sugarWaterStack: string;
    completeStack: string;
    sugarPackActive: string;
    sugarPackDrop: string;
    sugarDrop: string;
    kettleActive: string;
    kettleInactive: string;
    kettleDrop: string;
    waterDrop: string;
    gasStove: string;
    gasFire: string;
    /** Ready to be turned, and turned on. */
    gasStoveButtons: [string, string];
    /** The two pictures of the spark. */
    gasStoveButtonEffects: [string, string];
  };
  glacetteComplete: { background: string };
  completeScreen: { background: string; smallBackground?: string; textColor?: string };
}
