import { SCREEN_HEIGHT } from '../../kit/layout';
import { ASSET_HOST } from '../../platform/settings';
import { ConfettiBlower } from './ConfettiBlower';
import { RecapIntroConfettiParticle } from './ConfettiParticle';

const PICTURES = [1, 2, 3].map((n) => `${ASSET_HOST}/recap/confetti${n}.png`);

/** Bits of foil that glitter down over the whole stage. */
export const Foil = () => (
  <ConfettiBlower
    imgPathList={PICTURES}
    numOfSnowFlake={15}
    bottomPosition={SCREEN_HEIGHT}
    EntityClass={RecapIntroConfettiParticle}
  />
);
