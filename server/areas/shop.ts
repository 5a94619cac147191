import { type Area, get } from '../core/area';
import { gemDraws } from '../core/gemDraws';

export const shop: Area = {
  path: '/shop',
  routes: [
    get('/gemAdCountInfo', {}, ({ player, now }) => ({ adCountInfo: gemDraws(player, now) })),
  ],
};
