import type { EaterType } from '../../api/enums';
import type { Point } from '../../platform/contract';

/**
 * What the table reads of a food. The records of all games that eat at a table have these fields;
 * lists of pictures are addresses with commas between them. Sizes are thousandths of SCREEN_HEIGHT.
 */
export interface EdibleFood {
  /** Its way of being eaten, by the number that the show's `ways` give it. */
  eatingType: number;
  /** Who eats it: the streamer, unless it is the pet's. */
  eaterType?: EaterType | null;
  /** How the pet may look afterwards. */
  convenienceFoodPetMotions?: readonly { petMotionId: number }[] | null;
  /** And a guest. */
  convenienceFoodCharacterMotions?: readonly { guestCharacterMotionId: number }[] | null;
  /** In the hand: a picture for each step of eating it. */
  pickedImage: string;
  pickedSize: number;
  pickedWidth: number;
  pickedHeight: number;
  /** On the table, of a food that has a box. */
  foodBoxImage?: string | null;
  boxSize?: number | null;
  boxWidth?: number | null;
  boxHeight?: number | null;
  /** What stays on the table while the food is out of its box. */
  pickedFoodBoxImage?: string | null;
  /** Of one piece, where a piece takes several. */
  numOfBites?: number | null;
  /** Of each piece in turn, where they differ. */
  portions?: readonly number[];
  /** What single bites do differently, in their order. */
  steps?: readonly BiteStep[];
  beforeEatingImage?: string | null;
  /** A list of faces, or for a drink JSON text with a list of faces for each sip. */
  eatingImage?: string | null;
  /** How long each of these faces stays, in ms. */
  eatingImageSpeed?: number | null;
  /** How long the mouth is closed over a bite that has no faces of its own, in ms. */
  eatingDuration?: number | null;
  chewingImage?: string | null;
  chewingDuration?: number | null;
  afterEatingImage?: string | null;
  /** What is left in the hand of an eaten piece. */
  afterEatingPickedImage?: string | null;
  eatingSound?: string | null;
  chewingSound?: string | null;
  /** A list of what the viewers send at a bite. */
  emoji?: string | null;
  /** What its taste does to the show, as JSON text. */
  afterEatingEffect?: string | null;
}

export interface BiteStep extends Partial<Omit<EdibleFood, 'steps' | 'portions'>> {
  /** Where it is bitten: from the middle of what is held, in parts of its size. */
  at?: Point;
  /** What is held is in the pictures of the face. */
  isOnFace?: boolean;
}

export const listOf = (text: string | null | undefined): string[] =>
  text ? text.split(',').filter(Boolean) : [];
