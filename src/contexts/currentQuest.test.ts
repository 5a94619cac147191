import { expect, it } from 'vitest';
import { QuestTaskArea, RewardValueType, UserQuestStatus } from '../api/enums';
import type { QuestTask } from '../api/QuestAPI';
import { currentQuestOf } from './currentQuest';

const { IN_PROGRESS, READY_TO_RECEIVE, COMPLETED } = UserQuestStatus;

const task = (step: number, statuses: UserQuestStatus[], more?: Partial<QuestTask>): QuestTask => ({
  id: step * 10,
  questId: 1,
  step,
  area: QuestTaskArea.glacette,
  targetId: '',
  itemType: 'money',
  itemId: 0,
  amount: 500,
  rewardValueType: RewardValueType.NORMAL,
  questTaskImages: [],
  userQuestTasks: statuses.map((status) => ({ status })),
  ...more,
});

it.each<{ what: string; tasks: QuestTask[]; step?: number; status: UserQuestStatus | null }>([
  {
    what: 'the first step that is under way, whatever the order of the answer',
    tasks: [task(3, []), task(2, [IN_PROGRESS]), task(1, [COMPLETED])],
    step: 2,
    status: IN_PROGRESS,
  },
  {
    what: 'ready as soon as one entry is',
    tasks: [task(1, [IN_PROGRESS, READY_TO_RECEIVE])],
    step: 1,
    status: READY_TO_RECEIVE,
  },
  {
    what: 'no step that has been paid, even with another entry',
    tasks: [task(1, [COMPLETED, IN_PROGRESS]), task(2, [])],
    status: null,
  },
])('the current step is $what', ({ tasks, step, status }) => {
  const { currentQuest, currentUserQuestStatus } = currentQuestOf({ questTasks: tasks });
  expect([currentQuest?.step, currentUserQuestStatus]).toEqual([step, status]);
});

it('shows the certificate of a pet that the step will pay', () => {
  const pet = { name: 'Momo', price: 30, thumbImage: 'momo.png', petTranslations: [] };
  const paysPet = task(1, [IN_PROGRESS], { itemType: 'pet', itemId: 7, pet });
  const { currentQuestAdoptionInfo } = currentQuestOf({ questTasks: [paysPet] });
  expect(currentQuestAdoptionInfo).toMatchObject({ id: 7, name: 'Momo', isEditMode: false });
  expect(
    currentQuestOf({ questTasks: [task(1, [IN_PROGRESS])] }).currentQuestAdoptionInfo,
  ).toBeUndefined();
});
