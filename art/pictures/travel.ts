import { streamer } from '../cast/streamer.ts';
import { onGround, type Picture } from '../draw/index.ts';
import * as collab from '../interface/collab-cards.ts';
import { softStage } from '../places/soft-stage.ts';
import * as spa from '../props/spa.ts';
import * as witch from '../props/witch-pot.ts';
import { numbered, shipped } from './files.ts';

/** What a GIF's soft edges are mixed with. */
const over = (draw: (t: number) => Picture, color: string) => () =>
  onGround({ ...draw(0), marks: '' }, color);

const together = [
  shipped('collabEnteringBg', 1278, collab.meetingSky),
  shipped('collabSmallLiveFrame', 378, collab.smallLiveFrame),
  shipped('collabResultBG', 1080, () => softStage('lavender')),
  shipped('collabResultMatchingFrame', 602, collab.guestCard),
  shipped('collabResultFrame', 740, collab.sharedPhoto),
  shipped('collabViewerIcon', 120, collab.viewerSign),
  shipped('collabSubscriberIcon', 120, collab.subscriberSign),
];

const spring = [
  shipped('hotSpringCat', 400, spa.ticketClerk, {
    frames: 8,
    pace: () => 130,
    step: 12,
    below: over(spa.ticketClerk, '#e6cdb4'),
  }),
  shipped('hotSpringCatStop', 640, spa.peepingClerk),
  shipped('hotSpringTextBubble', 640, spa.spaBubble),
  shipped('hotSpringLock', 1080, spa.buildingSite),
  shipped('hotSpringDuck', 416, spa.bathDuck),
  shipped('hotSpringWaterBasket', 360, spa.tippingBasin, {
    frames: 8,
    pace: () => 80,
    step: 12,
    below: over(spa.tippingBasin, '#bfe6ef'),
  }),
  shipped('hotSpringWaterBasketFace', 640, spa.wetFace, {
    frames: 6,
    pace: () => 90,
    below: () => streamer(),
  }),
  shipped('adCake', 280, spa.cake, { frames: 6, step: 12, below: over(spa.cake, '#fff3e6') }),
];

const witchPot = [
  shipped('witchpotDefaultBack', 560, witch.cauldronBack),
  shipped('witchpotDefaultFront', 560, witch.cauldronFront),
  ...numbered(4, (n) =>
    shipped(`boiling${n}`, 360, (t) => witch.brew(n, t), {
      frames: 6,
      step: 14,
      below: over(witch.cauldronBack, '#6b5f8a'),
    }),
  ),
  ...numbered(3, (n) => shipped(`ingredient${n}Front`, 200, () => witch.ingredient(n))),
  ...numbered(3, (n) => shipped(`ingredient${n}Back`, 200, () => witch.ingredient(n))),
  ...numbered(3, (n) =>
    shipped(`smoke${n}`, 240, (t) => witch.witchSmoke(n, t), { frames: 6, step: 16 }),
  ),
  shipped('rope', 120, witch.cauldronRope),
  shipped('potStand', 640, witch.cauldronStand),
];

export const travel = [...together, ...spring, ...witchPot];
