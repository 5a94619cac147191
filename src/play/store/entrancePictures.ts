import type { ConvenienceStands } from '../../api/ConvenienceAPI';
import { ConvenienceStandType } from '../../api/enums';
import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { cfImage } from '../../kit/utils/cfImage';
import type { CartSettings } from './cart/slots';
import { LIVE_PICTURES } from './LiveContainer';
import { orderStands } from './shelf/orderStands';
import { TAG } from './shelf/ShelfRow';
import { standPictures } from './shelf/standPictures';

/** What is seen first of a shop, under the addresses at which it is drawn. */
export const entrancePictures = (
  { uiResources, convenienceStands }: ConvenienceStands,
  { width, height }: CartSettings,
) => {
  const size = { width: width * SCREEN_HEIGHT, height: height * SCREEN_HEIGHT };
  const shelves = { kinds: [ConvenienceStandType.COMMON], hasPet: false };
  return [
    uiResources.bg[0],
    ImageAssets.convenienceNextButtonDisabled,
    ImageAssets.cartIconPink,
    ...LIVE_PICTURES,
    ...[uiResources.cartFront, uiResources.cartBack].map((cart) => cfImage(cart, size)),
    cfImage(uiResources.priceContainer, TAG),
    ...orderStands(convenienceStands, shelves).slice(0, 1).flatMap(standPictures),
  ];
};
