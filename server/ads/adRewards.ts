import { Type } from 'typebox';
import { AD_TYPE } from '../../src/api/enums';
import { type Area, get, report } from '../core/area';
import { earnMoney, memory, type Player } from '../core/player';
import { isNoMemory } from '../core/today';
import { claimSponsor } from '../show/sponsor';
import { adProbabilities } from './adProbabilities';

const { FIVEMIN, SUBSCRIBE, SPONSORSHIP } = AD_TYPE;

const MINUTE = 60_000;
const GIFT = { wait: 5 * MINUTE, reward: 500 };
const SUBSCRIBE_REWARD = 500;
/** Before this day there is enough else to discover. */
const SUBSCRIBE_FROM = 3;

const adRewardsOf = memory('adRewards', () => ({ lastGift: 0, subscribed: false }));

const minutesLeft = (player: Player, now: number) => {
  const { lastGift } = adRewardsOf(player);
  if (isNoMemory(lastGift, now)) return 0;
  return Math.max(0, Math.ceil((lastGift + GIFT.wait - now) / MINUTE));
};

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
    get('/adRemainTime', { adType: Type.Literal(FIVEMIN) }, ({ player, now }) => ({
      remainTime: minutesLeft(player, now),
    })),

    get('/checkAdView', {}, ({ player, now }) => ({ isPaid: minutesLeft(player, now) === 0 })),
    get('/getInterstitialAd', {}, ({ player, isOn }) => ({
      adProbabilities: adProbabilities(player.day, isOn('adFree')),
    })),

    report(
      '/adReward',
      {
        adType: Type.Enum([FIVEMIN, SUBSCRIBE, SPONSORSHIP]),
        adId: Type.Optional(Type.Integer()),
      },
      ({ player, input, now }) => {
        const claims = {
          [FIVEMIN]: () => claimGift(player, now),
          [SUBSCRIBE]: () => claimSubscription(player),
          [SPONSORSHIP]: () => claimSponsor(player, input.adId, now),
        };
        const rewardAmount = claims[input.adType]();
        return { success: rewardAmount > 0, rewardAmount, userCoinAmount: player.money };
      },
    ),
  ],
};
