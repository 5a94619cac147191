import { expect, it, vi } from 'vitest';
import { PLAYER_SPEED } from './constants';
import { ExampleGame } from './ExampleGame';

const open = () => {
  const events = { onCaught: vi.fn(), onCleared: vi.fn() };
  return { game: new ExampleGame(events), ...events };
};

it('is cleared when every food is caught, and starts again', () => {
  const { game, onCaught, onCleared } = open();
  const { player, foods } = game;
  for (const food of foods) {
    player.moveToTarget(food.x, food.y);
    for (let frame = 0; frame < 250; frame++) game.update(16);
  }
  expect(onCaught.mock.calls).toEqual([[10], [20], [30], [40], [50]]);
  expect(onCleared).toHaveBeenCalledOnce();
  game.reset();
  expect([player.score, player.isMoving]).toEqual([0, false]);
  expect(foods.some(({ isCollected }) => isCollected)).toBe(false);
});

it('stops exactly at the target', () => {
  const { player } = open().game;
  const { x, y } = player;
  player.moveToTarget(x + 30, y + 40);
  player.update(10);
  expect(player.x).toBeCloseTo(x + 0.6 * 10 * PLAYER_SPEED);
  player.update(1000);
  expect([player.x, player.y, player.isMoving]).toEqual([x + 30, y + 40, false]);
});
