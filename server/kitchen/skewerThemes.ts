import type { GlacetteTheme } from '../../src/api/KitchenInfo';

export const themePicture = (name: string) => (file: string) =>
  `/content/skewer-themes/${name}/${file}`;

export const sugarScreenOf = (name: string): GlacetteTheme['sugarScreen'] => {
  const picture = themePicture(name);
  return {
    background: picture('sugar-kitchen.webp'),
    potBackground: picture('pot-body.png'),
    potBorder: picture('pot-border.png'),
    sugarWaterStack: picture('syrup.png'),
    completeStack: picture('syrup-boiling.webp'),
    sugarPackActive: picture('sugar.png'),
    sugarPackDrop: picture('sugar-pouring.png'),
    sugarDrop: picture('sugar-stream.webp'),
    kettleActive: picture('kettle.png'),
    kettleInactive: picture('kettle-inactive.png'),
    kettleDrop: picture('kettle-pouring.png'),
    waterDrop: picture('water-stream.webp'),
    gasStove: picture('stove.png'),
    gasFire: picture('fire.webp'),
    gasStoveButtons: [picture('knob-ready.png'), picture('knob-on.png')],
    gasStoveButtonEffects: [picture('spark-1.png'), picture('spark-2.png')],
  };
};

const theme = (name: string, textColor: string): GlacetteTheme => {
  const picture = themePicture(name);
  return {
    bgm: picture('music.mp3'),
    kitchenScreen: {
      background: picture('kitchen.webp'),
      stick: picture('stick.png'),
      stickDeco: picture('stick-deco.png'),
      nextButtonInactive: picture('next-inactive.png'),
      nextButtonActive: picture('next-active.png'),
      selectButton: picture('select-active.png'),
      selectButtonInactive: picture('select-inactive.png'),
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
