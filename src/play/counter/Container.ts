import { SCREEN_HEIGHT } from '../../kit/layout';
import type { Size } from '../../platform/contract';

/** What a hand carries away from a container. */
export interface Helping extends Size {
  picture: string;
  /** What is left in the hand when it has been emptied. Without it there is nothing. */
  emptied?: string;
  takeSound?: string;
  dropSound?: string;
}

/** Where something stands, from the lower left corner of its stand. */
interface Standing extends Size {
  id: number;
  left: number;
  bottom: number;
}

/** Something on a stand that nobody can take. */
interface Thing extends Standing {
  picture: string;
}

/** A dish on a stand, from which as many helpings can be taken as a player likes. */
export interface Container<Food> extends Standing {
  /** In the player's language. */
  name: string;
  state: 'open' | 'locked' | 'comingSoon';
  /** How it is tilted, in degrees. */
  rotation?: number;
  /** It shows `taken` while a helping of it is in the hand. */
  pictures: Readonly<Record<'open' | 'taken' | 'locked' | 'comingSoon', string>>;
  helping: Helping;
  food: Food;
}

/** All lengths are layout units. */
export interface Stand<Food> {
  id: number;
  picture: string;
  width: number;
  height: number;
  marginLeft: number;
  marginBottom: number;
  /** From the back to the front. */
  containers: readonly Container<Food>[];
  things?: readonly Thing[];
}

/** All that can be had already. */
export const openOn = <Food>(stands: readonly Stand<Food>[]): Container<Food>[] =>
  stands.flatMap(({ containers }) => containers.filter(({ state }) => state === 'open'));

/** Of something whose height is so many thousandths of `unit`, and whose picture has these proportions. */
export const sizeWithin = (size = 100, width = 1, height = 1, unit = SCREEN_HEIGHT): Size => ({
  width: (((unit * size) / 1000) * width) / height,
  height: (unit * size) / 1000,
});

/** What the records of all games say of a stand. */
interface StandRecord {
  id: number;
  standImage: string;
  standSize: number;
  standWidth: number;
  standHeight: number;
  leftMargin?: number | null;
  bottomMargin: number;
}

/** A stand with nothing on it yet. */
export const emptyStand = (stand: StandRecord): Omit<Stand<never>, 'containers' | 'things'> => ({
  id: stand.id,
  picture: stand.standImage,
  ...sizeWithin(stand.standSize, stand.standWidth, stand.standHeight),
  marginLeft: (SCREEN_HEIGHT * (stand.leftMargin ?? 0)) / 1000,
  marginBottom: (SCREEN_HEIGHT * stand.bottomMargin) / 1000,
});
