import { CounterEatingType, EatingType } from '../../api/enums';
import type { PictureSource } from '../../platform/contract';

/** How a food is eaten. */
export interface EatingWay {
  /** What a hand takes off the table: the whole food, or one piece out of the box. */
  takes: 'food' | 'piece';
  /** Whether it stands in a box or on a plate, which is left when the food has gone. */
  isBoxed: boolean;
  /** A drink or a bowl ends with its last picture, the empty one. Else that one is eaten as well. */
  leavesLastPicture: boolean;
  /** A piece takes as many bites as its record says. Else it is gone with one. */
  isBitten?: boolean;
  /**
   * What the face does: closes the mouth once, shows all of the food's faces in turn, either of them
   * as the bite has faces, or puts the food to its lips and goes through the faces of this sip.
   */
  bite: 'once' | 'in turn' | 'by faces' | 'sip';
  /** Taken away just before its next bite, it is given up. Else the mouth closes all the same. */
  isGivenUp?: boolean;
  /** Whoever eats it is heard chewing, also a pet. */
  isChewy?: boolean;
  /** How near the mouth the food has to come, in parts of the eater's height. */
  reach: number;
  /** It touches the mouth so far above its middle, in parts of its height. */
  rim?: number;
  /** While it is in the mouth, unless it has faces of its own. */
  face?: PictureSource;
  /** On the table it is as large as its record's box, also where it has none. */
  hasBoxSize?: boolean;
}

/** By the number that the records of the show's game give to them. */
export type EatingWays = Readonly<Record<number, EatingWay | undefined>>;

const whole = { takes: 'food', isBoxed: false, leavesLastPicture: false } as const;
const piece = { takes: 'piece', isBoxed: true, leavesLastPicture: true } as const;
const once = { bite: 'once', reach: 0.12 } as const;

/** The ways that all shows know. */
export const EATING_WAYS: EatingWays = {
  [EatingType.Whole]: { ...whole, ...once },
  [EatingType.Pieces]: { ...piece, ...once },
  [EatingType.Drink]: { ...whole, leavesLastPicture: true, bite: 'sip', reach: 0.2 },
  [EatingType.Munched]: { ...piece, bite: 'in turn', reach: 0.2 },
  [EatingType.Dish]: { ...whole, isBoxed: true, leavesLastPicture: true, ...once },
} satisfies Record<EatingType, EatingWay>;

/** Pieces that take several bites, each with a picture of its own. */
export const BITTEN_PIECES: EatingWays = {
  [CounterEatingType.Bitten]: { ...piece, ...once, isBitten: true },
};

/** Of a feast. No record says so: the show that serves it does. */
export const PORTIONED = 6;

/** Portions of a feast, each of whose bites may be unlike the others. */
export const PORTIONS: EatingWays = {
  [PORTIONED]: { ...piece, bite: 'by faces', reach: 0.12, isBitten: true, isChewy: true },
};
