import { Type } from 'typebox';
import type { CHAT_TYPE_ID } from '../../src/api/enums';
import { type Area, type Call, get, post } from '../core/area';
import { earnMoney } from '../core/player';
import { refuse } from '../core/refuse';
import { noteDone } from '../quest/progress';
import { goOn, userRecord } from '../user/userRecord';
import { drawChat } from './chatList';
import { drawReplies } from './drawReplies';
import { claimMission, drawMission } from './mission';
import { showOf } from './showOf';
import { drawSponsor } from './sponsor';

const ChatTypes = Type.Array(Type.Integer({ minimum: 1, maximum: 54 }));

/** The fruit ids of a skewer, from the lowest to the tip. */
export const Skewer = Type.Array(Type.Integer(), { minItems: 1, maxItems: 10 });

/** The roulette at the end gives 200 once, or 3, 4 or 5 times. */
const SHOW_PAY = [200, 600, 800, 1000];

const beginShow = ({ player, random }: Call<unknown>, types: CHAT_TYPE_ID[]) => {
  const { chatList, superChats } = drawChat({ player, random }, types);
  Object.assign(showOf(player), { superChats, reported: '' });
  return { chatList, sponsorShip: drawSponsor(player, random) };
};

/** The live show, from its start on Home to its report. */
export const liveShow: Area = {
  path: '/user',
  routes: [
    get('/chat', { targetIdList: ChatTypes }, (call) => beginShow(call, call.input.targetIdList)),

    // Of all lines in a situation it gets as many as a show can use.
    get('/chatV2', { targetIdList: ChatTypes, chatIdsFetchAll: Type.Optional(ChatTypes) }, (call) =>
      beginShow(call, call.input.targetIdList),
    ),

    get('/userMission', {}, ({ player, random }) => ({
      userMission: drawMission(player, random),
    })),

    post(
      '/missionReward',
      { fruitIdList: Skewer, missionId: Type.Integer() },
      ({ player, input }) => {
        const rewardAmount = claimMission(player, input.missionId, input.fruitIdList);
        const success = rewardAmount > 0;
        return {
          missionResult: { success, mission: { rewardAmount }, userCoinAmount: player.money },
        };
      },
    ),

    post(
      '/askViewer',
      { sentence: Type.String({ minLength: 1, maxLength: 200 }) },
      ({ player, input, random }) => {
        noteDone(player, 'glacette', 'chat');
        return { askViewerQuestionResponse: drawReplies({ player, random }, input.sentence) };
      },
    ),

    post(
      '/eatingComplete',
      { stageId: Type.Integer(), fruitIdList: Skewer, coinAmount: Type.Integer() },
      ({ player, input }) => {
        if (!SHOW_PAY.includes(input.coinAmount)) refuse(400, 'No show pays this');
        const show = showOf(player);
        const report = JSON.stringify(input);
        // A report that was kept over a restart comes under a new key.
        if (show.reported !== report) {
          earnMoney(player, input.coinAmount + show.superChats);
          Object.assign(show, { superChats: 0, skewer: input.fruitIdList, reported: report });
          goOn(player);
          noteDone(player, 'glacette', 'play', input.fruitIdList);
        }
        return { userInfo: userRecord(player) };
      },
    ),
  ],
};
