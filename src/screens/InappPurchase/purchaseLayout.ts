import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

/** The width of every section's content. */
export const HorizontalArea = Math.min(0.9 * SCREEN_WIDTH, 650);
export const SectionMargin = 0.05 * SCREEN_HEIGHT;

/** Height by width of a card's plate, and of the price button on it. */
const PlateImageRatio = 1.3802469135802469;
export const ButtonImageRatio = 0.3711340206185567;

export const ScrollHeroHeight = 0.21 * SCREEN_HEIGHT;
export const StickyHeroHeight = ScrollHeroHeight * 0.6328828828828829;

export const PurchaseModalWidth = Math.min(0.8 * SCREEN_WIDTH, 700);
export const PurchaseModalHeight = PurchaseModalWidth * 1.4293478260869565;

/** Three cards stand side by side. */
export const CARD = {
  width: 0.32 * HorizontalArea,
  height: 0.32 * HorizontalArea * PlateImageRatio,
};

/** Where a purchase stands. */
export enum PurchaseStep {
  Default = 0,
  Loading = 1,
  Finished = 2,
}
