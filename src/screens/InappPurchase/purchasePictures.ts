import { ImageAssets } from '../../kit/ImageAssets';

export const purchasePictures = () => [
  ImageAssets.purchaseBg,
  ImageAssets.scrolledHero,
  ImageAssets.stickyHero,
  ImageAssets.gemSectionTitle,
  ImageAssets.gemPlate,
  ImageAssets.gemDrawThumbActive,
  ImageAssets.gemDrawBtnActive,
  ImageAssets.yellowArrowButtonLeft,
  ImageAssets.moneySectionTitle,
  ImageAssets.gemDecorSectionTitle,
];
