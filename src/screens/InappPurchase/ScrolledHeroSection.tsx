import { ImageAssets } from '../../kit/ImageAssets';
import { Picture } from '../../platform/pictures';
import { ScrollHeroHeight } from './purchaseLayout';

/** The roof of the shop. It scrolls away, and is wider than a phone. */
export const ScrolledHeroSection = () => (
  <Picture
    source={ImageAssets.scrolledHero}
    fit="cover"
    style={{
      width: ScrollHeroHeight * 4.621848739495798,
      height: ScrollHeroHeight,
      backgroundColor: 'rgba(137, 227, 137, 0.39)',
    }}
  />
);
