import { Type } from 'typebox';
import { RewardValueType, UserQuestStatus } from '../../src/api/enums';
import type { QuestTask } from '../../src/api/QuestAPI';
import { type Area, get, post } from '../core/area';
import type { Player } from '../core/player';
import { findDecor, rewardRecords } from '../decor/wardrobe';
import { giftFor, give } from '../presents/give';
import { currentStep, isDone, questOf } from './progress';
import { type QuestStep, quest } from './quest';
import { signOf } from './signOf';

const { IN_PROGRESS, READY_TO_RECEIVE, COMPLETED } = UserQuestStatus;

/** As many steps as the stamp card has places. They make one quest, and the next four the next. */
const CARD = 4;

const statusOf = (player: Player, step: QuestStep): QuestTask['userQuestTasks'] => {
  if (questOf(player).received.includes(step.id)) return [{ status: COMPLETED }];
  if (step !== currentStep(player)) return [];
  return [{ status: isDone(player, step) ? READY_TO_RECEIVE : IN_PROGRESS }];
};

const rewardFields = (reward: QuestStep['reward']) => {
  if (reward.kind === 'money') {
    return { itemType: reward.kind, itemId: 0, amount: reward.amount };
  }
  const thing = findDecor(reward.kind, reward.id);
  return {
    itemType: reward.kind,
    itemId: reward.id,
    amount: 0,
    [reward.kind]: thing && rewardRecords[reward.kind](thing),
  };
};

const taskRecord = (player: Player, step: QuestStep, i: number): QuestTask => ({
  id: step.id,
  questId: Math.floor(i / CARD) + 1,
  step: i + 1,
  area: step.area as QuestTask['area'],
  targetId: (step.targets ?? []).join(),
  rewardValueType: step.special ? RewardValueType.SPECIAL : RewardValueType.NORMAL,
  questTaskImages: [signOf(step), ...(step.pictures ?? [])].map((imagePath, id) => ({
    id,
    imagePath,
  })),
  userQuestTasks: statusOf(player, step),
  ...rewardFields(giftFor(player, step.reward)),
});

export const questArea: Area = {
  path: '/quest',
  routes: [
    get('/', {}, ({ player }) => {
      const questTasks = quest.map((step, i) => taskRecord(player, step, i));
      const current = questTasks.find(({ id }) => id === currentStep(player)?.id);
      const { questId } = current ?? questTasks.at(-1) ?? {};
      return questId
        ? { data: { questTasks: questTasks.filter((task) => task.questId === questId) } }
        : {};
    }),

    post('/check', {}, ({ player }) => {
      const step = currentStep(player);
      return { isCompleted: step !== undefined && isDone(player, step) };
    }),

    // With the step that the player saw: a claim that comes late never takes the next one's reward.
    post('/receiveReward', { taskId: Type.Integer() }, ({ player, input, now }) => {
      const step = currentStep(player);
      if (step?.id !== input.taskId || !isDone(player, step)) return { statusCode: 400 };
      give(player, step.reward, now);
      questOf(player).received.push(step.id);
      return { statusCode: 200 };
    }),
  ],
};
