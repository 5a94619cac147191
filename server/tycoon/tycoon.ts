import { Type } from 'typebox';
import { FAMOUS_FAN_PAYS, ROULETTE_PAYS } from '../../src/api/pay';
import { type Area, get, report } from '../core/area';
import { earnMoney, memory, type Player } from '../core/player';
import { refuse } from '../core/refuse';
import { MULTIPLIERS, takeTurn, takeTurnOf } from '../core/shows';
import { today } from '../core/today';
import { noteDone } from '../quest/progress';
import { bakeryRecord } from './bakery';
import { fanMeeting, GUEST_CHANCE } from './fanMeeting';

const PAID_A_DAY = 5;
/** A good day at the bakery, and a quiet one. */
const [LEAST, MOST, STEP] = [300, 900, 50];
const BAKERY_GUEST = 500;

/** So many guests may still have to be paid: their reports wait on the device while games go on. */
const MOST_GUESTS = 10;

const bakeryOf = memory('bakery', () => ({
  games: 0,
  /** Famous guests who were promised at the start of a game, and haven't paid yet. */
  guests: 0,
  /** Up to then games have brought their guests. */
  usedUntil: 0,
}));

const paidToday = (player: Player, now: number) => today(player, now).times('bakery');

const offset = { offsetHour: Type.Number({ minimum: -14, maximum: 12 }) };

/** Two games for a minute, with one handler: serving at the bakery, and signing for fans. */
export const tycoon: Area = {
  path: '/tycoonGame',
  routes: [
    get('/info', {}, ({ player }) => ({ tycoonGameInfo: bakeryRecord(player.languageCode) })),

    get('/isSpecialGuest', {}, ({ player, random }) => {
      const bakery = bakeryOf(player);
      const isComing = bakery.games === 0 || random() < 1 / 3;
      if (isComing) bakery.guests = Math.min(MOST_GUESTS, bakery.guests + 1);
      return { result: isComing };
    }),

    report('/rewardSpecialGuest', offset, ({ player, now }) => {
      const bakery = bakeryOf(player);
      if (bakery.guests === 0 || !takeTurnOf(bakery, now))
        return refuse(409, 'Nobody famous was there');
      bakery.guests -= 1;
      earnMoney(player, BAKERY_GUEST);
      return { specialReward: { rewardAmount: BAKERY_GUEST } };
    }),

    report('/rewardTycoonGame', offset, ({ player, now, random }) => {
      if (!takeTurn(player, now)) return { rewardAmount: 0 };
      bakeryOf(player).games += 1;
      noteDone(player, 'miniGame', 'play');
      if (paidToday(player, now) >= PAID_A_DAY) return { rewardAmount: 0 };
      today(player, now).count('bakery');
      const steps = (MOST - LEAST) / STEP + 1;
      const rewardAmount = LEAST + STEP * Math.floor(random() * steps);
      earnMoney(player, rewardAmount);
      return { rewardAmount };
    }),

    get('/adCountInfo', offset, ({ player, now }) => ({
      adCountInfo: { howManyTimeWatchAd: paidToday(player, now), watchAdLimit: PAID_A_DAY },
    })),

    get('/fanSignGameInfo', {}, () => ({
      fanSignGame: fanMeeting,
      specialGuestProb: GUEST_CHANCE,
    })),

    report(
      '/rewardFanSignGame',
      { rouletteResult: Type.Enum(MULTIPLIERS), isSpecialGuest: Type.Boolean() },
      ({ player, input, now }) => {
        if (!takeTurn(player, now)) return { isValid: false };
        earnMoney(player, ROULETTE_PAYS.fanMeeting * input.rouletteResult);
        if (input.isSpecialGuest) earnMoney(player, FAMOUS_FAN_PAYS);
        noteDone(player, 'miniGame', 'play');
        return {};
      },
    ),
  ],
};
