import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeAuth } from '../../../../test/fakeAuth';
import { fakeQuest } from '../../../../test/fakeQuest';
import { QuestAPI, type QuestTask } from '../../../api/QuestAPI';
import { AuthContext } from '../../../contexts/AuthContext';
import { QuestContext } from '../../../contexts/QuestContext';
import { Back } from '../../../platform/back';
import { DialogLayer } from '../../../platform/dialogs';
import { QuestBubbleOverlays } from './QuestBubbleOverlays';

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const picture = (key: string) => document.querySelector(`[src*="${key}"]`);
const pressBubble = async () => {
  const bubble = picture('rewardRegularSpeechBubble');
  if (bubble) fireEvent.click(bubble);
  await pass(10);
};

/** Opens the reward, and confirms it twice as soon as that is possible. */
const takeReward = async () => {
  await pass(1600);
  await pressBubble();
  await pass(2400);
  const button = screen.getByText('Confirm');
  fireEvent.click(button);
  fireEvent.click(button);
  await pass(10);
};

const open = (step?: Partial<QuestTask>) => {
  let money = 1000;
  const onEnd = vi.fn();
  const auth = fakeAuth({
    setUserCoinAmount: (next) => {
      money = typeof next === 'function' ? next(money) : next;
    },
  });
  render(
    <AuthContext value={auth}>
      <QuestContext value={fakeQuest(step)}>
        <QuestBubbleOverlays onBegin={() => {}} onEnd={onEnd} />
        <DialogLayer />
      </QuestContext>
    </AuthContext>,
  );
  return { onEnd, money: () => money };
};

it('pays once, stamps the card, and can be closed when the stamp has been seen', async () => {
  const receive = vi.spyOn(QuestAPI, 'receiveQuestReward').mockResolvedValue({ statusCode: 200 });
  const { money, onEnd } = open();
  await pass(500);
  await pressBubble();
  expect(picture('rewardEffect')).toBeNull();

  await takeReward();
  expect(receive).toHaveBeenCalledTimes(1);
  expect(money()).toBe(1500);
  expect(picture('questStampRegular')).toBeTruthy();
  await pass(700);
  expect(picture('stamp.png')).toBeNull();
  await pass(200);
  expect(picture('stamp.png')).toBeTruthy();
  expect(picture('questCloseButton')).toBeNull();
  await pass(1000);
  fireEvent.click(picture('questCloseButton') as Element);
  await pass(10);
  expect(onEnd).toHaveBeenCalledWith({ taskId: 7, isPaid: true });
});

it('pays nothing when the server refuses, and lets the player go', async () => {
  vi.spyOn(QuestAPI, 'receiveQuestReward').mockResolvedValue({ statusCode: 400 });
  const { money, onEnd } = open();
  await takeReward();
  expect(money()).toBe(1000);
  fireEvent.click(screen.getByText('Confirm'));
  await pass(1600);
  act(() => {
    Back.press();
  });
  expect(onEnd).toHaveBeenCalledWith({ taskId: 7, isPaid: false });
});

it('shows a new pet its certificate before the stamp', async () => {
  vi.spyOn(QuestAPI, 'receiveQuestReward').mockResolvedValue({ statusCode: 200 });
  open({
    itemType: 'pet',
    pet: { name: 'Bunny', price: 0, thumbImage: 'bunny.png', petTranslations: [] },
  });
  await takeReward();
  expect(screen.getByDisplayValue('Bunny')).toBeTruthy();
  expect(picture('questPopUp')).toBeNull();
});
