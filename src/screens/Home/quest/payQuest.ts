import { QuestAPI, type QuestTask } from '../../../api/QuestAPI';
import { Reports } from '../../../platform/reports';

/** Has the server pay a step that is done. Rejects when it doesn't. */
export const payQuest = async ({ id, questId, step, itemType, amount }: QuestTask) => {
  const { statusCode } = await QuestAPI.receiveQuestReward({ taskId: id });
  if (statusCode !== 200) throw new Error(`The quest's reward was refused with ${statusCode}`);
  Reports.attribution('Quest_task_reward_claimed', { action: `${questId}`, label: `${step}` });
  if (itemType !== 'money') return;
  Reports.attribution('Earn_credit', { label: 'quest', action: `taskId_${id}`, value: amount });
};
