import { onGround } from '../draw/index.ts';
import { UI } from '../interface/colors.ts';
import * as app from '../interface/phone-app.ts';
import { softStage } from '../places/soft-stage.ts';
import { shipped } from './files.ts';

const HEARTS = ['#ff6f93', '#ffb347', '#a58cf0'];

export const delivery = [
  shipped('ispLogo', 244, app.carrier),
  shipped('networkIcon', 114, app.signalBars),
  shipped('wifiIcon', 158, app.wifi),
  shipped('batteryIcon', 122, app.battery),
  shipped('pobbiEatsLogo', 400, app.appMark),
  shipped('cartIcon', 200, () => app.cartSign(UI.mint)),
  shipped('cartIconPink', 200, () => app.cartSign(UI.pink)),
  shipped('foodSlot', 240, app.dishSlot),
  shipped('plusIcon', 160, app.plusSign),
  shipped('minusIcon', 160, app.minusSign),
  shipped('trashIcon', 160, app.binSign),
  shipped('pobbi_icon', 240, app.mascotHome),
  shipped('bikeAnim', 400, app.rider, {
    frames: 8,
    pace: () => 90,
    step: 10,
    below: () => onGround({ ...app.rider(0), marks: '' }, '#dff0da'),
  }),
  ...HEARTS.map((color, i) =>
    shipped(`deliveryHeart${i + 1}`, 160, () => app.floatingHeart(color)),
  ),
  shipped('deliveryMike', 340, app.heldMicrophone),
  shipped('deliveryResultBackground', 1080, () => softStage('pink')),
];
