import { StampEventRewardType } from '../../src/api/enums';
import type { GemDrawInfo, StampEventReward } from '../../src/api/StampEventAPI';
import { type Area, get } from '../core/area';
import { drawGems } from './gemDraws';
import { type GemPrize, gemPrizes } from './gemPrizes';

const prizeRecord = ({ id, amount }: GemPrize): StampEventReward => ({
  id,
  type: StampEventRewardType.GEM,
  amount,
  name: `${amount} gems`,
  rewardImage: `/content/shop/gems-${id}.webp`,
  rewardImageWidth: 1,
  rewardImageHeight: 1,
});

export const stampEvent: Area = {
  path: '/stampEvent',
  routes: [
    get('/gemDraw', {}, ({ player, now, random }): { gemDraw: GemDrawInfo } => ({
      gemDraw: {
        stampEventReward: prizeRecord(drawGems(player, now, random)),
        stampEvent: {
          stampEventRewards: gemPrizes.map(prizeRecord),
          drawScreenBg: '/content/shop/draw-background.webp',
          drawTicketFront: '/content/shop/ticket-front.webp',
          drawTicketBack: '/content/shop/ticket-back.webp',
        },
      },
    })),
  ],
};
