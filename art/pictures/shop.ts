import { UI } from '../interface/colors.ts';
import { drawSky, GEM_PRIZES, gemPrize, ticketBack, ticketFront } from '../interface/gem-draw.ts';
import { bestBadge, shopTag } from '../interface/shop-tags.ts';
import { moneyHeap } from '../interface/treasure.ts';
import { content } from './files.ts';

/** What the records of both shops name. */
export const shop = [
  content('shop/new', 212, () => shopTag('NEW', UI.live)),
  content('shop/hot', 212, () => shopTag('HOT', UI.peach)),
  content('shop/best', 240, bestBadge),
  ...([1, 2, 3] as const).map((n) => content(`shop/money-${n}`, 320, () => moneyHeap(n))),
  ...GEM_PRIZES.map((draw, i) => content(`shop/gems-${i + 1}`, 360, () => gemPrize(draw))),
  content('shop/draw-background', 1080, drawSky),
  content('shop/ticket-front', 1000, ticketFront),
  content('shop/ticket-back', 1000, ticketBack),
];
