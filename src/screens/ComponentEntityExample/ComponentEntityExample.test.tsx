import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ComponentEntityExampleScreen } from './ComponentEntityExampleScreen';
import { PLAYER_SPEED } from './constants';
import { ExampleManager } from './ExampleManager';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const entities = () => {
  const player = ExampleManager.getPlayer();
  if (!player) throw new Error('The screen is closed');
  return { player, foods: ExampleManager.getFoods() };
};

const pass = (ms: number) => act(() => vi.advanceTimersByTime(ms));

it('is cleared when every food is caught, and starts again', () => {
  render(<ComponentEntityExampleScreen />);
  const { player, foods } = entities();
  for (const food of foods) {
    player.moveToTarget(food.x, food.y);
    pass(4000);
  }
  expect(screen.getByText('Score: 50')).toBeTruthy();
  fireEvent.click(screen.getByText('Tap to Reset'));
  expect(screen.getByText(/^Score: /)).toBeTruthy();
  expect(screen.queryByText('Game Clear!')).toBeNull();
  expect(player.isMoving).toBe(false);
});

it('stops exactly at the target', () => {
  render(<ComponentEntityExampleScreen />);
  const { player } = entities();
  const { x, y } = player;
  player.moveToTarget(x + 30, y + 40);
  player.update(10);
  expect(player.x).toBeCloseTo(x + 0.6 * 10 * PLAYER_SPEED);
  player.update(1000);
  expect([player.x, player.y, player.isMoving]).toEqual([x + 30, y + 40, false]);
});

it('leaves nothing behind when it closes', () => {
  render(<ComponentEntityExampleScreen />).unmount();
  expect(ExampleManager.getPlayer()).toBeNull();
});
