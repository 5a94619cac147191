import { Type } from 'typebox';
import { wheel } from '../content/wheel';
import { type Area, post } from '../core/area';
import { giftPicture, give } from '../core/gifts';
import { refuse } from '../core/refuse';

export const home: Area = {
  path: '/home',
  routes: [
    post(
      '/receiveRouletteReward',
      { rouletteId: Type.Integer() },
      ({ player, input, now, random }) => {
        if (input.rouletteId !== wheel.id) return refuse(404, 'No such wheel');
        const section = Math.floor(random() * wheel.sections.length);
        const gift = wheel.sections[section];
        if (!gift) throw new Error('A wheel without sections');
        give(player, gift, now);
        return {
          selectedSectionNumber: section + 1,
          rewardType: gift.kind === 'money' ? 1 : 2,
          amount: gift.amount,
          imagePath: giftPicture(gift),
        };
      },
    ),
  ],
};
