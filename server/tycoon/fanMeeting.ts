import { TycoonGameCustomerType } from '../../src/api/enums';
import type { FanSignGameInfo } from '../../src/api/TycoonGameAPI';
import { guest } from './guests';

const FANS = [
  'Bunderful',
  'Chirpy',
  'Lillime',
  'Zeriz',
  'Misty',
  'Nero',
  'Pawsitive',
  'Puffy',
  'Sasha',
];

/** The signs by the names of their pictures. */
const SHAPES = {
  u: 'Lowercase U',
  v: 'Uppercase V',
  caret: 'Caret',
  circle: 'Circle',
  heart: 'Heart',
  l: 'Uppercase L',
  dash: 'Dash',
  three: 'Three',
};

/** No two alike stand side by side, and every one has something round or dear in it. */
const WISHES: (keyof typeof SHAPES)[][] = [
  ['heart', 'circle', 'v'],
  ['dash', 'u', 'caret'],
  ['circle', 'l', 'heart'],
  ['caret', 'three', 'u'],
  ['v', 'heart', 'dash'],
  ['l', 'circle', 'three'],
  ['heart', 'u', 'l', 'circle'],
  ['caret', 'dash', 'v', 'heart'],
  ['three', 'heart', 'circle', 'u'],
  ['u', 'l', 'caret', 'dash'],
];

/** After the first meeting, which always has a famous guest. */
export const GUEST_CHANCE = 0.3;

export const fanMeeting: FanSignGameInfo = {
  tycoonGameCustomers: FANS.map((name, i) =>
    guest(i + 1, name, TycoonGameCustomerType.COMMON, `/content/fans/${name}`),
  ),
  tycoonGameMissions: WISHES.map((wish, i) => ({
    id: i + 1,
    tycoonGameMissionSymbols: wish.map((sign) => ({
      name: SHAPES[sign],
      imagePath: `/content/fans/wish-${sign}.webp`,
    })),
  })),
};
