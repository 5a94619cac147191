import { Type } from 'typebox';
import { ROULETTE_PAYS } from '../../src/api/pay';
import { tillOf } from '../collab/collabShows';
import { type Area, get, post, report } from '../core/area';
import { earnMoney } from '../core/player';
import { refuse } from '../core/refuse';
import { countShow, payRoulette } from '../core/shows';
import { closeGift } from '../giftLinks/giftLinks';
import { noteDone } from '../quest/progress';
import { goOn, userRecord } from '../user/userRecord';
import { drawChat } from './chatList';
import { drawReplies } from './drawReplies';
import { claimMission, drawMission } from './mission';
import { Skewer } from './Skewer';
import { beginShow, endShow, isPayable, showOf } from './showOf';
import { drawSponsor } from './sponsor';

const ChatTypes = Type.Array(Type.Integer({ minimum: 1, maximum: 54 }));

/** The live show, from its start on Home to its report. */
export const liveShow: Area = {
  path: '/user',
  routes: [
    // On Home, before the kitchen, and in a show with a guest, whose viewers ask for more and more.
    get('/chat', { targetIdList: ChatTypes }, (call) => {
      const till = tillOf(call.player);
      const { chatList, superChats } = drawChat(call, call.input.targetIdList, till !== undefined);
      if (till && superChats > 0) {
        till.money += superChats;
        till.superChats += 1;
      }
      return { chatList };
    }),

    // Of all lines in a situation it gets as many as a show can use.
    get(
      '/chatV2',
      { targetIdList: ChatTypes, chatIdsFetchAll: Type.Optional(ChatTypes) },
      (call) => {
        const { chatList, superChats } = drawChat(call, call.input.targetIdList);
        const show = beginShow(call.player, superChats);
        return { chatList, sponsorShip: drawSponsor(call, show), showId: show.id };
      },
    ),

    get('/userMission', {}, ({ player, random }) => ({
      userMission: drawMission(player, random),
    })),

    post(
      '/missionReward',
      { fruitIdList: Skewer, missionId: Type.Integer() },
      ({ player, input, now }) => {
        const rewardAmount = claimMission({ player, now }, input.missionId, input.fruitIdList);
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

    report(
      '/eatingComplete',
      {
        stageId: Type.Integer(),
        fruitIdList: Skewer,
        coinAmount: Type.Integer(),
        showId: Type.Optional(Type.Integer()),
      },
      async ({ player, input, now, records }) => {
        const show = endShow(player, input.showId);
        const isValid = isPayable(player, show, now);
        if (isValid) {
          countShow(player, 'glacette', now);
          const isPaid = payRoulette(player, input.coinAmount / ROULETTE_PAYS.show);
          if (!isPaid) refuse(400, 'No show pays this');
          earnMoney(player, show.superChats);
          showOf(player).skewer = input.fruitIdList;
          goOn(player);
          noteDone(player, 'glacette', 'play', input.fruitIdList);
        }
        if (show.gift) await closeGift(records, show.gift);
        return { userInfo: userRecord(player), isValid };
      },
      ({ player }) => ({ userInfo: userRecord(player) }),
    ),
  ],
};
