import type { PictureSource } from '../../../platform/contract';

/** What one game's gauge looks different in from another's. */
export interface GaugeStyle {
  color: string;
  /** While a full level is celebrated. */
  unlockedColor: string;
  textColor: string;
  gainColor: string;
  /** In shares of the bar's height. */
  textSize?: number;
  outline?: number;
  /** In place of the colours. The last one flashes with every bite. */
  pictures?: { track: PictureSource; fill: PictureSource; flash: PictureSource };
}

/** As records tell it. */
interface GaugeColors {
  normalGaugeColor: string;
  unlockedGaugeColor: string;
  progressGaugeTextColor: string;
  increaseGaugeTextColor: string;
}

export const gaugeStyleOf = (colors: GaugeColors): GaugeStyle => ({
  color: colors.normalGaugeColor,
  unlockedColor: colors.unlockedGaugeColor,
  textColor: colors.progressGaugeTextColor,
  gainColor: colors.increaseGaugeTextColor,
});
