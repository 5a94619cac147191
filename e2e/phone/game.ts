import { type Game, PHONE, type Place } from '../game.ts';
import { createPage, type Fingers } from './page.ts';
import { openPhone } from './phone.ts';

const STEP = 100;
/** In the game's time. */
const ENDLESS = 120_000;

export interface PhoneGame extends Game {
  fingers: Fingers;
  /** Every sound that was played, in order. */
  heard: string[];
}

/** The game on a new phone, for the same plays as the game in a browser. */
export const openGame = (server: string): PhoneGame => {
  const phone = openPhone(server, PHONE);
  const page = createPage(phone);
  type Element = ReturnType<typeof page.getByText>;
  const { clock } = phone;

  const until = async (what: string, holds: () => Promise<boolean>) => {
    for (let waited = 0; !(await holds()); waited += STEP) {
      if (waited > ENDLESS) {
        throw new Error(`Waited in vain for ${what}. On the screen: ${page.texts().join(' | ')}`);
      }
      await clock.pass(STEP);
    }
  };

  const see = async (what: string | Element) => {
    const element = typeof what === 'string' ? page.getByText(what, { exact: true }) : what;
    await until(String(what), element.isVisible);
    return element;
  };

  const press = async (what: string | Element) => {
    const element = await see(what);
    await until(`${what} to take a press`, async () => element.isOnTop());
    await element.click();
    await clock.pass(STEP);
  };

  // The plays that run here use no more of a game than this one has.
  return {
    page,
    fingers: page.fingers,
    heard: phone.heard,
    errors: clock.errors,
    inWindow: ([x, y]: Place) => ({ x: x * PHONE.width, y: y * PHONE.height }),
    pass: (ms: number) => clock.pass(ms),
    until,
    see,
    press,
    look: async (pattern: RegExp) => page.look(pattern),
  } as unknown as PhoneGame;
};
