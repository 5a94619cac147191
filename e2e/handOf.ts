import { type Game, takesPress } from './game.ts';

/** In shares of the stage. */
export type Place = readonly [x: number, y: number];

/** A hand that carries things from one place to another, and holds them there for a while. */
export const handOf = ({ page, pass, until }: Game) => {
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  const to = ([x, y]: Place) => page.mouse.move(x * width, y * height);
  return async (from: Place, target: Place = from, ms = 100) => {
    await until('the stage to take a touch', () =>
      takesPress(page, from[0] * width, from[1] * height),
    );
    await to(from);
    await page.mouse.down();
    await pass(100);
    await to(target);
    await pass(ms);
    await page.mouse.up();
    await pass(300);
  };
};
