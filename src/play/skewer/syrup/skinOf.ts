import type { GlacetteTheme } from '../../../api/KitchenInfo';
import { PLAIN_SKIN, type SyrupSkin } from './SyrupSkin';

/** The syrup station in the look that was chosen in the kitchen. */
export const skinOf = (theme: Pick<GlacetteTheme, 'sugarScreen'> | null): SyrupSkin => {
  if (!theme) return PLAIN_SKIN;
  const look = theme.sugarScreen;
  const [ready, lit] = look.gasStoveButtons;
  return {
    potBody: look.potBackground,
    sugarWater: look.sugarWaterStack,
    syrup: look.completeStack,
    potBorder: look.potBorder,
    sugarPack: {
      idle: look.sugarPackActive,
      ready: look.sugarPackActive,
      pouring: look.sugarPackDrop,
      stream: look.sugarDrop,
      tilt: 90,
    },
    kettle: {
      idle: look.kettleInactive,
      ready: look.kettleActive,
      pouring: look.kettleDrop,
      stream: look.waterDrop,
      tilt: -110,
    },
    stove: look.gasStove,
    fire: look.gasFire,
    knob: { ready, lit, sparks: look.gasStoveButtonEffects },
  };
};
