import { ImageAssets } from '../../kit/ImageAssets';
import { ASSET_HOST } from '../../platform/settings';

const file = (name: string) => `${ASSET_HOST}/glacette/convenienceStore/${name}`;

/** The rooms of the till and of the show. */
export const UI_RESOURCES = {
  standBackground: file('last_bg.webp'),
  desk: file('table2.png'),
  eatingBackground: ImageAssets.miniMartEatingBg,
  petChair: file('test/petChair.png'),
};
