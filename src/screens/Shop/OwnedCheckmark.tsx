import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { Picture } from '../../platform/pictures';

const SIZE = 0.02 * SCREEN_HEIGHT;

export const OwnedCheckmark = () => (
  <Picture source={ImageAssets.shopCheckmark} fit="contain" style={{ width: SIZE, height: SIZE }} />
);
