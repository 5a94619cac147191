import { onGround } from '../draw/index.ts';
import { button } from '../interface/button.ts';
import { UI } from '../interface/colors.ts';
import {
  blankField,
  lensCorner,
  liveBadge,
  peepingPhone,
  photoPhone,
} from '../interface/live-show.ts';
import { softStage } from '../places/soft-stage.ts';
import * as till from '../props/checkout.ts';
import { numbered, shipped } from './files.ts';

const checkout = [
  shipped('topMachine', 1047, till.tillDisplay),
  shipped('bottomTable', 798, till.checkoutCounter),
  shipped('scannerOff', 517, () => till.scanner(false)),
  shipped('scannerOn', 517, () => till.scanner(true)),
  shipped('razer', 822, till.laserLine),
  shipped('cardCatBig', 320, till.cardCat, {
    frames: 10,
    pace: () => 110,
    step: 8,
    below: () => onGround({ ...till.cardCat(0), marks: '' }, '#ffffff'),
  }),
  shipped('cardMachine', 668, till.cardReader),
  shipped('cardScreen', 480, till.readerScreen),
  shipped('cardMoney', 320, till.notes),
  shipped('card', 208, till.bankCard),
  shipped('vipCard', 208, till.memberCard),
  ...numbered(3, (n) => shipped(`cardCatHand${n}`, 230, () => till.grabbingPaw(n as 1 | 2 | 3))),
  shipped('cardCatDefault', 400, () => till.thankfulCat(false)),
  shipped('cardCatWink', 400, () => till.thankfulCat(true)),
  shipped('cardCatHand', 400, till.wavingPaw),
  shipped('secretCodeStandCatHand', 320, till.pressingPaw),
];

const CORNERS = [0, 1, 3, 2];

const show = [
  shipped('liveIcon', 240, liveBadge),
  shipped('phoneBar', 332, peepingPhone),
  ...numbered(4, (n) => shipped(`lensFrame${n}`, 140, () => lensCorner(CORNERS[n - 1] ?? 0))),
  shipped('conveniencePhoneBackground', 1775, () => photoPhone()),
  shipped('convenienceResultBackground', 1080, () => softStage('mint')),
  shipped('pinkButton', 460, () => button(460, 220, { color: UI.pink })),
  shipped('secretCodeField', 822, () => blankField(411, 104)),
];

export const store = [...checkout, ...show];
