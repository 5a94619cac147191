import { type Game, type Place, takesPress } from './game.ts';

export type { Place } from './game.ts';

/** A hand that carries things from one place to another, and holds them there for a while. */
export const handOf = ({ page, inWindow, pass, until }: Game) => {
  const to = (place: Place) => {
    const { x, y } = inWindow(place);
    return page.mouse.move(x, y);
  };
  return async (from: Place, target: Place = from, ms = 100) => {
    const { x, y } = inWindow(from);
    await until('the stage to take a touch', () => takesPress(page, x, y));
    await to(from);
    await page.mouse.down();
    await pass(100);
    await to(target);
    await pass(ms);
    await page.mouse.up();
    await pass(300);
  };
};
