import { ImageAssets } from '../../kit/ImageAssets';
import { ASSET_HOST } from '../../platform/settings';
import { type Game, menu } from './Step';

const HEAPS = [1, 2, 3, 4, 5, 6, 7].map((heap) => `gems-${heap}.webp`);
/** The server names them only when it has drawn a prize. */
const TICKET = ['ticket-front.webp', 'ticket-back.webp', 'draw-background.webp', ...HEAPS].map(
  (name) => `${ASSET_HOST}/content/shop/${name}`,
);

/** No games, but as near to Home as those. */
export const games: readonly Game[] = [
  [
    menu('Setting', () => [
      ImageAssets.picnicCloth,
      ImageAssets.laceCurtain,
      ImageAssets.settingsSecretCodeBanner,
      ImageAssets.yellowArrowButtonLeft,
      ImageAssets.settingLanguage,
      ImageAssets.settingMusic,
      ImageAssets.settingVibration,
      ImageAssets.picnicGuest,
    ]),
    menu('Inquiry', () => [ImageAssets.inQuiryThumbnail]),
  ],
  [
    menu('Shop', () => [
      ImageAssets.shopTabBg,
      ImageAssets.shopTabBgSelected,
      ImageAssets.shopTrendingSelected,
      ImageAssets.shopGem,
      ImageAssets.shopClothing,
      ImageAssets.shopPet,
      ImageAssets.shopWall,
      ImageAssets.shopTable,
      ImageAssets.shopDecor,
      ImageAssets.shopNewIndicator,
      ImageAssets.money,
    ]),
  ],
  [
    menu('InappPurchase', () => [
      ImageAssets.purchaseBg,
      ImageAssets.scrolledHero,
      ImageAssets.gemDrawThumbActive,
    ]),
    menu('GemDraw', () => TICKET),
  ],
];
