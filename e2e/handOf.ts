import type { Locator } from 'playwright-core';
import { type Game, type Place, takesPress } from './game.ts';

export type { Place } from './game.ts';

/** Where an element lies on the stage: its middle, or another part of it. */
export const placeOf = async (
  { inWindow }: Game,
  element: Locator,
  [across, down]: Place = [0.5, 0.5],
): Promise<Place> => {
  const box = await element.boundingBox();
  if (!box) throw new Error(`${element} has gone`);
  const [start, end] = [inWindow([0, 0]), inWindow([1, 1])];
  return [
    (box.x + across * box.width - start.x) / (end.x - start.x),
    (box.y + down * box.height - start.y) / (end.y - start.y),
  ];
};

/** Leads the pointer to a place of the stage. */
export const pointAt = ({ page, inWindow }: Game, place: Place): Promise<void> => {
  const { x, y } = inWindow(place);
  return page.mouse.move(x, y);
};

/** A hand that carries things from one place to another, and holds them there for a while. */
export const handOf = (game: Game) => {
  const { page, inWindow, pass, until } = game;
  return async (from: Place, target: Place = from, ms = 100) => {
    const { x, y } = inWindow(from);
    await until('the stage to take a touch', () => takesPress(page, x, y));
    await pointAt(game, from);
    await page.mouse.down();
    await pass(100);
    await pointAt(game, target);
    await pass(ms);
    await page.mouse.up();
    await pass(300);
  };
};
