import { ImageAssets } from '../../kit/ImageAssets';
import { Picture } from '../../platform/pictures';
import { StickyHeroHeight } from './purchaseLayout';

/** The awning, below which everything else passes. */
export const StickyHeroSection = () => (
  <Picture
    source={ImageAssets.stickyHero}
    fit="fill"
    style={{ width: StickyHeroHeight * 7.28476821192053, height: StickyHeroHeight }}
  />
);
