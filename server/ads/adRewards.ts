import { Type } from 'typebox';
import { type Area, get, post } from '../core/area';
import { earnMoney, memory, type Player } from '../core/player';
import { claimSponsor } from '../show/sponsor';

/** The AD_TYPEs that this area pays. */
const TIMED_GIFT = 0;
const SUBSCRIBE = 2;
const SPONSORSHIP = 5;

const MINUTE = 60_000;
const GIFT = { wait: 5 * MINUTE, reward: 500 };
const SUBSCRIBE_REWARD = 500;
/** Before this day there is enough else to discover. */
const SUBSCRIBE_FROM = 3;

const adRewardsOf = memory('adRewards', () => ({ lastGift: 0, subscribed: false }));

const minutesLeft = (player: Player, now: number) =>
  Math.max(0, Math.ceil((adRewardsOf(player).lastGift + GIFT.wait - now) / MINUTE));

const claimGift = (player: Player, now: number) => {
  if (minutesLeft(player, now) > 0) return 0;
  adRewardsOf(player).lastGift = now;
  earnMoney(player, GIFT.reward);
  return GIFT.reward;
};

const claimSubscription = (player: Player) => {
  const rewards = adRewardsOf(player);
  if (rewards.subscribed) return 0;
  rewards.subscribed = true;
  earnMoney(player, SUBSCRIBE_REWARD);
  return SUBSCRIBE_REWARD;
};

export const offersSubscription = (player: Player) =>
  player.day >= SUBSCRIBE_FROM && !adRewardsOf(player).subscribed;

/** What watching an ad or visiting the channel pays. */
export const adRewards: Area = {
  path: '/user',
  routes: [
    get('/adRemainTime', { adType: Type.Literal(TIMED_GIFT) }, ({ player, now }) => ({
      remainTime: minutesLeft(player, now),
    })),

    post(
      '/adReward',
      {
        adType: Type.Enum([TIMED_GIFT, SUBSCRIBE, SPONSORSHIP]),
        adId: Type.Optional(Type.Integer()),
      },
      ({ player, input, now }) => {
        const claims = {
          [TIMED_GIFT]: () => claimGift(player, now),
          [SUBSCRIBE]: () => claimSubscription(player),
          [SPONSORSHIP]: () => claimSponsor(player, input.adId),
        };
        const rewardAmount = claims[input.adType]();
        return { success: rewardAmount > 0, rewardAmount, userCoinAmount: player.money };
      },
    ),
  ],
};
