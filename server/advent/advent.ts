import { Type } from 'typebox';
import { type Area, get, post } from '../core/area';
import { refuse } from '../core/refuse';
import { today } from '../core/today';
import { wordsFor } from '../core/words';
import { thingOf } from '../presents/shownGift';
import { adCount, daysOf, openDoor, type Way } from './calendar';

const WAYS: Way[] = ['today', 'rewardAd', 'coin'];

export const advent: Area = {
  path: '/adventCalendar',
  routes: [
    // The day is the server's to tell: a phone whose clock runs ahead would have all doors open.
    get('/adventCalendar', {}, ({ player, now }) => ({
      adventCalendar: {
        backgroundImagePath: '/content/advent/night.webp',
        calendarImagePath: '/content/advent/house.webp',
        adventCalendarDays: daysOf(player, now),
      },
      bgm: '/content/advent/music.mp3',
    })),

    get('/adCountInfo', {}, ({ player, now }) => ({ adCountInfo: adCount(player, now) })),

    post('/increaseAdView', {}, ({ player, now }) => {
      today(player, now).count('adventAd');
      return {};
    }),

    post(
      '/rewardAdventCalendar',
      {
        adventCalendarDayId: Type.Integer(),
        offsetHour: Type.Number({ minimum: -14, maximum: 12 }),
        context: Type.Enum(WAYS),
      },
      ({ player, input, now }) => {
        player.offsetHour = input.offsetHour;
        const isOpen = openDoor(player, now, input.adventCalendarDayId, input.context);
        return isOpen ? {} : refuse(409, 'This door stays shut');
      },
    ),

    get(
      '/rewardName',
      {
        adventCalendarRewardType: Type.Integer(),
        itemId: Type.Integer(),
        languageCode: Type.String({ maxLength: 10 }),
      },
      ({ input }) => {
        const thing = thingOf(input.adventCalendarRewardType, input.itemId);
        if (!thing) return refuse(404, 'No such thing');
        return { rewardName: wordsFor(thing.name, input.languageCode) };
      },
    ),
  ],
};
