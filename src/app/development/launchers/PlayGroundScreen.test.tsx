import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { fakeEdible } from '../../../../test/fakeEdible';
import { DeliveryAPI } from '../../../api/DeliveryAPI';
import { EatingType } from '../../../api/enums';
import { Dialogs } from '../../../platform/dialogs';
import { PlayGroundScreen } from './PlayGroundScreen';
import { playGroundFoods } from './playGroundFoods';

const { Munched, Whole, Pieces } = EatingType;

afterEach(() => {
  vi.restoreAllMocks();
});

test('a failed request is told, and can be tried again', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(DeliveryAPI, 'getDeliveryFoodList').mockRejectedValue(new Error('No line'));
  const tell = vi.spyOn(Dialogs, 'show').mockReturnValue(() => {});
  render(<PlayGroundScreen />);
  await act(async () => fireEvent.click(screen.getByText('Start Eating')));
  expect(tell).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Start Eating')).toBeTruthy();
});

test('each place gets a food of its kind, or stays empty', async () => {
  const deliveryFoodList = [Munched, Whole, Pieces].map((eatingType) => fakeEdible(eatingType));
  vi.spyOn(DeliveryAPI, 'getDeliveryFoodList').mockResolvedValue({ deliveryFoodList } as never);
  const foods = await playGroundFoods('delivery');
  expect(foods.map((food) => food?.eatingType)).toEqual([undefined, Munched, Whole]);
});
