import type { BiteType, GrillFoodAfterEffectType, GrillFoodType } from './enums';
import type { Translation } from './records';

/**
 * Lists of pictures or emojis are one text with commas between them. A width and height only give a
 * picture's proportions.
 */
export interface GrillFood {
  id: number;
  name: string;
  /** In the player's language alone. */
  grillTranslations: Translation[];
  type: GrillFoodType;
  /** Its height in thousandths of the stick that it is on. */
  size: number;
  width: number;
  height: number;
  /** How much of it the food above hides, in hundredths of its height. */
  overlapAmount?: number;
  /** Where the topmost food's centre lies, in hundredths of the stick from its tip. */
  stickTopOffset?: number;
  /** From raw to done. */
  grillingImage: string;
  /** Done, then one picture after each bite but the last. */
  grilledImage: string;
  /** JSON text of a `GrillFoodCustomData`, or nothing. */
  customData?: string | null;
  /** JSON text of a `GrillingInfo`, or nothing. */
  grillingInfo?: string | null;
  /** While it is pressed on the grate. Nothing for the usual hiss. */
  grillingSound?: string | null;
  grillFoodChanges?: GrillFoodChange[];
  gaugeAmount: number;
  gaugeRange: number;
  emoji: string;
  eatingImage?: string | null;
  eatingImageSpeed?: number;
  defaultEatingSpeed?: number;
  chewingImage?: string | null;
  chewingDuration?: number;
  eatingSound?: string | null;
  chewingSound?: string | null;
  afterEatingImage?: string | null;
  /** JSON text of a `GrillAfterEatingEffect`, or nothing. */
  afterEatingEffect?: string | null;
  /** JSON text of a `MergedFoodInfo`. Only of a feast, like the next two. */
  mergedFoodInfo?: string | null;
  /** JSON text of a `PlatingData`. */
  platingData?: string | null;
  grillMergeIngredients?: GrillMergeIngredient[];
}

/** What a coloured fire makes of a food. */
interface GrillFoodChange {
  matchStickId: number;
  /** How likely it is beside the food's other changes in that fire. */
  weight?: number;
  changedGrillFood: GrillFood;
  /** Which of its pictures the food has reached then. */
  changingFrame: number;
}

export interface GrillFoodCustomData {
  /** Where each piece is bitten, in the coordinates of the picture. */
  positionAdjust: [x: number, y: number][];
}

/** What leaps off a food on the grate. */
export interface GrillingInfo {
  effectType: 'oil' | 'popcorn';
  effectImage: string;
  /** Of one particle, beside the food. */
  relativeSize: number;
  effectSound?: string;
}

export interface GrillAfterEatingEffect {
  type: GrillFoodAfterEffectType;
  effectSound?: string;
  /** Who the eater turns into. */
  characterImage?: string;
}

export interface PlatingData {
  image: string;
  width: number;
  height: number;
  size: number;
}

interface PickedPortion {
  pickedImage: string;
  /** In thousandths of the screen's height. */
  size: number;
  width: number;
  height: number;
}

interface Point {
  x: number;
  y: number;
}

/** How a feast is eaten, portion by portion. The lists go by bites where nothing else is said. */
export interface MergedFoodInfo {
  /** On the table, in thousandths of the screen's height. */
  boxSize: number;
  boxWidth: number;
  boxHeight: number;
  /** Of its centre, in heights of the table, from the middle of it. */
  position: Point;
  /** On the table: the whole, and after each bite. */
  foodboxImages: string[];
  /** In each portion. */
  numOfBites: number[];
  /** On the table while a portion is held, by portion. */
  pickedFoodBoxImages: string[];
  pickedImages: PickedPortion[];
  /** Left in the hand after a portion's last bite, by portion. */
  afterEatingPickedImages: string[];
  /** In parts of the held picture. */
  bitePositions: Point[];
  biteTypes: BiteType[];
  beforeEatingImages: string[];
  eatingImages: string[][];
  eatingImageSpeeds: number[];
  chewingImages: string[];
  chewingDurations: number[];
  afterEatingImages: string[];
  eatingSounds: string[];
  chewingSounds: string[];
  emojiList: string[];
}

/** One of the things that lie on the grate for a feast. Its place and size are thousandths of the fire's height. */
export interface GrillMergeIngredient {
  id: number;
  left: number;
  bottom: number;
  size: number;
  width: number;
  height: number;
  rotation: number;
  canFlip: boolean;
  grillingImages: string;
  grillingInfo?: string | null;
  grillingSound?: string | null;
}

/** What lies on the three sticks, from left to right, each from the bottom up. */
export type GrillFoods = GrillFood[][];
