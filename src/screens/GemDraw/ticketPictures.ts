import { ImageAssets } from '../../kit/ImageAssets';
import { ASSET_HOST } from '../../platform/settings';

const HEAPS = [1, 2, 3, 4, 5, 6, 7].map((heap) => `gems-${heap}.webp`);

/** The server names them only when it has drawn a prize. */
export const ticketPictures = () => [
  ...['ticket-front.webp', 'ticket-back.webp', 'draw-background.webp', ...HEAPS].map(
    (name) => `${ASSET_HOST}/content/shop/${name}`,
  ),
  ImageAssets.gemNormal,
];
