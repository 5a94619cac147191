import type { ConvenienceStandInfo } from '../../../api/ConvenienceAPI';
import { SCREEN_HEIGHT } from '../../../kit/layout';

/** Where each stand stands along the way, and how long that is with all of them. */
export const standPlaces = (stands: readonly ConvenienceStandInfo[]) => {
  let length = 0;
  const places = stands.map((stand) => {
    const height = (SCREEN_HEIGHT * stand.size) / 1000;
    const width = (height * stand.width) / stand.height;
    const left = length + (SCREEN_HEIGHT * stand.marginLeft) / 1000;
    const top = SCREEN_HEIGHT * (1 - stand.marginBottom / 1000) - height;
    length = left + width;
    return { id: stand.id, type: stand.type, left, top, width, height };
  });
  return { places, length };
};
