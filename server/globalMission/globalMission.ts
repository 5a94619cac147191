import { GlobalMissionStatus, RewardType } from '../../src/api/enums';
import type { GlobalMissionInfo } from '../../src/api/GlobalMissionAPI';
import { UserGlobalMissionStatus, UserPersonalMissionStatus } from '../../src/api/serverCodes';
import { type Area, type Call, get, post } from '../core/area';
import { earnMoney, memory } from '../core/player';
import { isNoMemory } from '../core/today';

const TARGET = 3;
const REWARD = 1000;

/** No game is over sooner: whoever reports more often reports games that weren't played. */
const SHORTEST_GAME = 15_000;

const stampsOf = memory('globalMission', () => ({ plays: 0, last: 0 }));

const infoOf = ({ player, isOn }: Call<unknown>): GlobalMissionInfo => {
  const isFull = stampsOf(player).plays === TARGET;
  return {
    status: GlobalMissionStatus[isOn('globalMission') ? 'ACTIVE' : 'INACTIVE'],
    // The whole world's board is never full.
    userGlobalMission: { status: UserGlobalMissionStatus.YET },
    userPersonalMission: { status: UserPersonalMissionStatus[isFull ? 'REWARDED' : 'IN_PROGRESS'] },
  };
};

export const globalMission: Area = {
  path: '/globalMission',
  routes: [
    // Sent at the end of every game while the event runs. A full board is paid; the next play
    // begins a new one.
    post('/personalMission', {}, ({ player, now, isOn }) => {
      if (!isOn('globalMission')) return { currentUserPersonalMission: null };
      const stamps = stampsOf(player);
      if (now - stamps.last >= SHORTEST_GAME || isNoMemory(stamps.last, now)) {
        stamps.last = now;
        stamps.plays = stamps.plays >= TARGET ? 1 : stamps.plays + 1;
        if (stamps.plays === TARGET) earnMoney(player, REWARD);
      }
      return {
        currentUserPersonalMission: {
          playCount: stamps.plays,
          personalMission: {
            targetCount: TARGET,
            rewardAmount: REWARD,
            rewardType: RewardType.MONEY,
          },
        },
      };
    }),

    get('/info', {}, infoOf),
    get('/fanArts', {}, () => ({ fanArts: [] })),
    post('/globalMissionReward', {}, infoOf),
    post('/personalMissionReward', {}, infoOf),
  ],
};
