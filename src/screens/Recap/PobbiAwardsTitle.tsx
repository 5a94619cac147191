import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { Picture } from '../../platform/pictures';

export const POBBI_AWARDS_TITLE_HEIGHT = 0.1 * SCREEN_HEIGHT;
const POBBI_AWARDS_TITLE_WIDTH = (POBBI_AWARDS_TITLE_HEIGHT * 227) / 94;

const SIZE = { width: POBBI_AWARDS_TITLE_WIDTH, height: POBBI_AWARDS_TITLE_HEIGHT };

export const PobbiAwardsTitle = () => (
  <Picture source={ImageAssets.recapAwardsTitle} style={SIZE} />
);
