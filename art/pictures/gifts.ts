import { wheel as fortune } from '../../server/content/wheel.ts';
import { mascot } from '../cast/animals.ts';
import { EVERYDAY } from '../cast/critters/everyday.ts';
import { giftWalk } from '../cast/critters/gift-walk.ts';
import { avatar, streamerPortrait } from '../cast/crowd/avatars.ts';
import { EXPRESSIONS, type FaceName } from '../cast/faces/expressions.ts';
import { lovelyHeart } from '../cast/faces/marks.ts';
import { streamer, streamerFace } from '../cast/streamer.ts';
import { all, at, inside, label, oval, type Picture, place } from '../draw/index.ts';
import { gemIcon } from '../interface/currency.ts';
import * as card from '../interface/gift-card.ts';
import * as board from '../interface/mission-board.ts';
import { ringingPhone } from '../interface/phone.ts';
import { SHARE_WAYS, shareSign } from '../interface/share-signs.ts';
import { moneyHeap, scratchTicket } from '../interface/treasure.ts';
import { wheel, wheelFrame } from '../interface/wheel.ts';
import { deskItem } from '../props/desk.ts';
import { giftBox } from '../props/gift-box.ts';
import { content, hosted, numbered } from './files.ts';

const FACES: Record<string, FaceName> = {
  default: 'defaultFace',
  shining: 'shineFace',
  wang: 'wangFace',
  eating: 'eatingFace',
};

const faces = Object.entries(FACES).map(([file, name]) => {
  const { frames, pace } = EXPRESSIONS[name];
  return hosted(`/glacette/character/${file}.gif`, 640, (t) => streamerFace(name, t), {
    frames,
    pace,
    below: () => streamer(),
  });
});

const portrait = (): Picture => ({
  ...avatar(streamerPortrait),
  marks: inside(oval(128, 128, 126), avatar(streamerPortrait).marks),
});

const main = [
  hosted('/glacette/main/deskItem.png', 1000, deskItem),
  hosted('/glacette/main/creatorProfile.png', 256, portrait),
  hosted('/glacette/main/subscribeCharacter.png', 512, portrait),
  hosted('/glacette/main/sponsorPhone.png', 240, ringingPhone),
  hosted('/glacette/main/giftBig.png', 480, () => mascot(EVERYDAY.parcel)),
];

const sending = [
  hosted('/glacette/gifticon/gift.png', 373, () => giftBox()),
  hosted('/glacette/gifticon/todayFirst.png', 300, card.firstToday),
  hosted('/glacette/gifticon/newInstaBack.png', 700, card.postFrame),
  hosted('/glacette/gifticon/shareThumbnail.png', 1200, card.linkPreview),
  hosted('/glacette/gifticon/test/giftButton.png', 300, card.giftButton),
  hosted('/glacette/gifticon/test/textBackground.png', 400, card.giftPlate),
  hosted('/glacette/gifticon/test/background.png', 1080, card.giftBackdrop),
  hosted('/glacette/gifticon/icons/heartEffect.gif', 300, card.heartsAbove, {
    frames: 12,
    step: 12,
  }),
  ...numbered(4, (n) => hosted(`/glacette/gifticon/cat${n}.png`, 640, () => giftWalk(n - 1))),
  ...numbered(6, (n) => hosted(`/glacette/gifticon/effect${n}.png`, 640, () => card.flash(n))),
  ...SHARE_WAYS.map((way) =>
    hosted(`/glacette/gifticon/icons/${way}.png`, 200, () => shareSign(way)),
  ),
];

const strawberries = [
  hosted('/glacette/globalMission/v2/board.png', 1083, board.stampBoard),
  hosted('/glacette/globalMission/v2/stamp_bg.png', 240, board.berrySlot),
  hosted('/glacette/globalMission/v2/stamp_strawberry_4.png', 300, board.berryStamp),
  hosted('/glacette/globalMission/normal_earth_border.png', 1250, () => board.worldBanner(false)),
  hosted('/glacette/globalMission/pink_earth_border.png', 1250, () => board.worldBanner(true)),
  hosted('/glacette/lucky_draw/LuckyDraw_scratch.png', 400, () => scratchTicket()),
  hosted('/glacette/halloween/secretCode/FIZZAROO.png', 400, board.prizeWithRoom),
];

/** The wheel shows what the server will give. */
const prizeOf = (section: number) => {
  const prize = fortune.sections[section - 1];
  if (!prize) return lovelyHeart(0, 0, 50);
  const [size, picture] =
    prize.kind === 'gem' ? [112, gemIcon()] : [136, moneyHeap(prize.amount < 500 ? 1 : 2)];
  return (
    place(picture, -size / 2, -size / 2 - 22, size) +
    label(String(prize.amount), 0, 66, {
      size: 62,
      color: '#ffffff',
      outline: prize.kind === 'gem' ? '#3f62c4' : '#3a7f44',
      outlineWidth: 8,
    })
  );
};

/** On the way with a little wheel, so that everybody sees what he brings. */
export const strolling = (): Picture => {
  const { width, height, marks } = mascot({
    mouth: 'glad',
    lean: -8,
    feet: [-60, -18, 50, -8],
    soles: [-20, 0],
    hands: [-60, 30, 56, 56],
    turn: -0.6,
  });
  const carried = [0.57 * width, 0.6 * height, 0.4 * width] as const;
  return {
    width,
    height,
    marks: all(
      at(width, 0, { flip: true }, marks),
      place(
        wheel(() => ''),
        ...carried,
      ),
      place(wheelFrame(), ...carried),
    ),
  };
};

const fortunes = [
  content('wheel/character', 360, strolling),
  content('wheel/frame', 1000, wheelFrame),
  content('wheel/wheel', 840, () => wheel(prizeOf)),
];

export const gifts = [...faces, ...main, ...sending, ...strawberries, ...fortunes];
