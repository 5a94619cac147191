import type { MatchBox, MatchStick } from '../../src/api/GrillInfo';
import { file, series } from './foods';

/** In this order foods know them. */
const NAMES = ['crackle', 'melty', 'sugar', 'meadow', 'starlight'];

const matchStick = (name: string, i: number): MatchStick => ({
  id: i + 1,
  name,
  stickImage: file(`match-${name}`),
  burnedStickImage: file(`match-${name}-burned`),
  stickFireImage: file(`match-${name}-flame`),
  ignitionSound: `/content/grill/match-${name}.mp3`,
  sparkleImages: series(`match-${name}-spark`, 3).join(),
  fireImages: series(`match-${name}-fire`, 8).join(),
  firePitImage: file(`match-${name}-pit`),
  grillingIronImage: file(`match-${name}-iron`),
});

export const matchBox: MatchBox = {
  boxBackImage: file('matchbox-crackle-back'),
  boxFrontImage: file('matchbox-crackle-front'),
  matchBoxSticks: NAMES.map((name, i) => ({
    id: i + 1,
    matchStickId: i + 1,
    matchStick: matchStick(name, i),
  })),
};
