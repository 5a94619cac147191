import { SCREEN_HEIGHT } from '../../kit/layout';
import type { RouteParameters } from '../../kit/navigation';
import { ASSET_HOST } from '../../platform/settings';
import { CATCH_PHOTO_GAME_HOLE } from './photoLayout';
import { CATCH_PHOTO_GAME_ROUND_IMAGES, CATCH_PHOTO_GAME_STAGES } from './rounds';

const { LEFT, TOP, WIDTH, HEIGHT } = CATCH_PHOTO_GAME_HOLE;

/** Where he was caught, in shares of the frame. */
const MIDDLES = [0.42, 0.6, 0.1, 0.5, 0.44, 0.56, 0.95, 0.48];

/** A game with two spoiled photos, and a present for it. */
export const sampleAlbum = (): RouteParameters['CatchPhotoGameResult'] => {
  const roundResults = MIDDLES.map((x) => (x > 0.2 && x < 0.8 ? 'success' : 'fail'));
  return {
    roundResults,
    reward: 350,
    rewardItem: { name: 'Bunny', imagePath: `${ASSET_HOST}/content/pets/bunny-idle.webp` },
    miniMapSnapshots: CATCH_PHOTO_GAME_STAGES.map(({ size }, i) => ({
      characterPositionX: LEFT + (MIDDLES[i] ?? 0) * WIDTH - (size * SCREEN_HEIGHT) / 2,
      characterPositionY: TOP + HEIGHT / 2,
      characterSize: size * SCREEN_HEIGHT,
      characterImageUri:
        CATCH_PHOTO_GAME_ROUND_IMAGES[i]?.[roundResults[i] ?? 'fail'] ?? 'catchPobbi1',
      characterScaleX: i % 2 ? -1 : 1,
    })),
  };
};
