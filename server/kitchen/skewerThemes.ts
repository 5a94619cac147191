import type { GlacetteTheme } from '../../src/api/KitchenInfo';

export const themePicture = (name: string) => (file: string) =>
  `/content/skewer-themes/${name}/${file}`;

export const sugarScreenOf = (name: string): GlacetteTheme['sugarScreen'] => {
  const picture = themePicture(name);
  return {
    background: picture('sugar-kitchen.webp'),
    potBackground: picture('pot-body.webp'),
    potBorder: picture('pot-border.webp'),
    sugarWaterStack: picture('syrup.webp'),
    completeStack: picture('syrup-boiling.webp'),
    sugarPackActive: picture('sugar.webp'),
    sugarPackDrop: picture('sugar-pouring.webp'),
    sugarDrop: picture('sugar-stream.webp'),
    kettleActive: picture('kettle.webp'),
    kettleInactive: picture('kettle-inactive.webp'),
    kettleDrop: picture('kettle-pouring.webp'),
    waterDrop: picture('water-stream.webp'),
    gasStove: picture('stove.webp'),
    gasFire: picture('fire.webp'),
    gasStoveButtons: [picture('knob-ready.webp'), picture('knob-on.webp')],
    gasStoveButtonEffects: [picture('spark-1.webp'), picture('spark-2.webp')],
  };
};

const theme = (name: string, textColor: string): GlacetteTheme => {
  const picture = themePicture(name);
  return {
    bgm: picture('music.mp3'),
    kitchenScreen: {
      background: picture('kitchen.webp'),
      stick: picture('stick.webp'),
      stickDeco: picture('stick-deco.webp'),
      nextButtonInactive: picture('next-inactive.webp'),
      nextButtonActive: picture('next-active.webp'),
      selectButton: picture('select-active.webp'),
      selectButtonInactive: picture('select-inactive.webp'),
    },
    sugarScreen: sugarScreenOf(name),
    glacetteComplete: { background: picture('complete.webp') },
    completeScreen: {
      background: picture('result.webp'),
      smallBackground: picture('result-small.webp'),
      textColor,
    },
  };
};

/** The player's choice is stored by its place in this list: add new looks at the end. */
export const skewerThemes: GlacetteTheme[] = [
  theme('winter', '#4a5f96'),
  theme('autumn', '#6a4f9a'),
];
