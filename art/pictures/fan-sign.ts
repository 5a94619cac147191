import { softStage } from '../places/soft-stage.ts';
import * as fans from '../props/fan-table.ts';
import { shipped } from './files.ts';

/** A full clock first; there is no sixth one. */
const TIMERS = [1, 2, 3, 4, 5, 7, 8, 9, 10];

export const fanSign = [
  shipped('fanSignResultBg', 1080, () => softStage('pink')),
  shipped('fanSignTable', 1200, fans.signingTable),
  shipped('fanSignTableItems', 1024, fans.signingThings),
  shipped('fanSignBubble', 800, fans.fanBubble),
  shipped('fanSignReady', 500, () => fans.shout('Ready?', 500, 360, '#5c93ff')),
  shipped('fanSignGo', 500, () => fans.shout('Go!', 500, 360, '#ff5d86')),
  shipped('fanSignEnd', 480, () => fans.shout("Time's\nup!", 480, 480, '#a585ee')),
  shipped('fanSignArrow', 120, fans.hopArrow, { frames: 8, pace: () => 70 }),
  shipped('fanSignWrongMark', 120, fans.wrongMark),
  ...TIMERS.map((n, i) => shipped(`timer${n}`, 200, () => fans.drainingClock(1 - i / 9))),
  shipped('timeOut', 200, () => fans.drainingClock(0)),
  shipped('fanSignGiftSmall', 240, fans.smallGift),
  shipped('fanSignGiftOpen', 240, fans.openGift),
  shipped('fanSignVipGift', 320, fans.honourGift),
  shipped('guestContainer', 480, fans.guestCounter),
  shipped('guestIcon', 200, fans.guestSign),
  shipped('vipNormal', 560, () => fans.guestOfHonour('waiting')),
  shipped('vipChange', 560, () => fans.guestOfHonour('happy')),
  shipped('vipNope1', 560, () => fans.guestOfHonour('cross')),
  shipped('vipNope2', 560, () => fans.guestOfHonour('away')),
  shipped('fanSignPhotoFrame', 688, fans.signedPhoto),
  shipped('fanSignPhotoBg', 600, fans.photoGround),
  shipped('fanSignSignatureDrawing', 420, fans.signature, { frames: 14, pace: () => 70 }),
];
