import { matchCamp } from '../places/match-camp.ts';
import { softStage } from '../places/soft-stage.ts';
import * as camp from '../props/camp-things.ts';
import { numbered, shipped } from './files.ts';
import { dotTexture } from './unseen.ts';

export const grill = [
  shipped('campingBoard', 800, () => camp.woodenBoard()),
  shipped('grillingPlate', 800, camp.flatPlate),
  shipped('grillMatchBg', 1024, () => matchCamp(false)),
  shipped('grillMatchBgFire', 1024, () => matchCamp(true)),
  shipped('grillingCompleteBg', 1080, () => softStage('honey')),
  shipped('grillingCompleteBanner', 782, camp.doneBanner),
  shipped('grillingCompleteEffect', 420, camp.starBurst, { frames: 10, pace: () => 80, step: 16 }),
  shipped('grillBottomOverlay', 1024, camp.grassEdge),
  shipped('grillRecipeBookTextureDot', 400, dotTexture),
  ...numbered(5, (n) => shipped(`grillingGiftEffect${n}`, 100, () => camp.partyBit(n))),
  ...numbered(3, (n) => shipped(`campingEffectSparkleRainbow${n}`, 120, () => camp.rainbowStar(n))),
];
