import { UI } from '../interface/colors.ts';
import { drawSky, GEM_PRIZES, gemPrize, ticketBack, ticketFront } from '../interface/gem-draw.ts';
import { deskItemOnShelf, roomOnShelf } from '../interface/shelf-pictures.ts';
import { bestBadge, shopTag } from '../interface/shop-tags.ts';
import { moneyHeap } from '../interface/treasure.ts';
import { ROOMS, room } from '../places/streamer-room.ts';
import { DESKS, desk, deskItem } from '../props/desk.ts';
import { DESK_SETS, deskSet } from '../props/desk-sets.ts';
import { content, each } from './files.ts';

/** A shelf shows them at a tenth of the screen's height. */
const ON_SHELF = 400;

const large = [
  ...each(ROOMS, (name, colors) =>
    content(`shop/room-${name}`, ON_SHELF, () => roomOnShelf(room(colors))),
  ),
  ...each(DESKS, (name, colors) => content(`shop/desk-${name}`, ON_SHELF, () => desk(colors))),
  content('shop/desk-item', ON_SHELF, () => deskItemOnShelf(deskItem())),
  ...each(DESK_SETS, (name, things) =>
    content(`shop/desk-item-${name}`, ON_SHELF, () => deskItemOnShelf(deskSet(things))),
  ),
];

/** What the records of both shops name. */
export const shop = [
  ...large,
  content('shop/new', 212, () => shopTag('NEW', UI.live)),
  content('shop/hot', 212, () => shopTag('HOT', UI.peach)),
  content('shop/best', 240, bestBadge),
  ...([1, 2, 3] as const).map((n) => content(`shop/money-${n}`, 320, () => moneyHeap(n))),
  ...GEM_PRIZES.map((draw, i) => content(`shop/gems-${i + 1}`, 360, () => gemPrize(draw))),
  content('shop/draw-background', 1080, drawSky),
  content('shop/ticket-front', 1000, ticketFront),
  content('shop/ticket-back', 1000, ticketBack),
];
