import { ImageAssets } from '../../kit/ImageAssets';
import { type Game, step } from './Step';

/** No games, but as near to Home as those. */
export const games: readonly Game[] = [
  [
    step('Setting', () => [
      ImageAssets.picnicCloth,
      ImageAssets.laceCurtain,
      ImageAssets.settingsSecretCodeBanner,
      ImageAssets.yellowArrowButtonLeft,
      ImageAssets.settingLanguage,
      ImageAssets.settingMusic,
      ImageAssets.settingVibration,
      ImageAssets.picnicGuest,
    ]),
  ],
  [
    step('Shop', () => [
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
    step('InappPurchase', () => [
      ImageAssets.purchaseBg,
      ImageAssets.scrolledHero,
      ImageAssets.gemDrawThumbActive,
    ]),
  ],
];
