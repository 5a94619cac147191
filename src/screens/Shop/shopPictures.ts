import { ImageAssets } from '../../kit/ImageAssets';

export const shopPictures = () => [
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
];
