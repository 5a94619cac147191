import type { Game } from './game.ts';

type Point = { x: number; y: number };

/** What greets players at Home is answered with one of these. */
const ANSWERS = [
  'button[aria-label="Close"]',
  'button:has(img[src*="questCloseButton"])',
  'button:has(img[src*="reward"][src*="SpeechBubble"])',
];
const WORDS = ['Get', 'Confirm', 'Done'];

/** The middle of an answer that can be pressed, or whether the room waits for the player. */
const lookAround = ({ page }: Game): Promise<Point | 'calm' | 'busy'> =>
  page.evaluate(
    ([answers, words]) => {
      const middleOf = (element: Element) => {
        const { x, y, width, height } = element.getBoundingClientRect();
        return { x: x + width / 2, y: y + height / 2 };
      };
      const isOnTop = (element: Element) => {
        const { x, y } = middleOf(element);
        return element.contains(document.elementFromPoint(x, y));
      };
      const buttons = [...document.querySelectorAll('button:enabled')].filter(isOnTop);
      const live = buttons.some((button) => button.textContent === 'Start LIVE');
      const answer = buttons.find(
        (button) => words.includes(button.textContent ?? '') || button.matches(answers.join()),
      );
      if (answer) return middleOf(answer);
      return live ? 'calm' : 'busy';
    },
    [ANSWERS, WORDS] as const,
  );

/** So long nothing comes up any more, in ms. */
const CALM = 3000;

/** Takes whatever greets the player, until the room is theirs. */
export const greet = async (game: Game): Promise<void> => {
  let calm = 0;
  await game.until('a calm room', async () => {
    const seen = await lookAround(game);
    calm = seen === 'calm' ? calm + 500 : 0;
    if (typeof seen === 'object') await game.page.mouse.click(seen.x, seen.y);
    await game.pass(500);
    return calm >= CALM;
  });
};

/** Buttons of Home that something else lies over. The squirrel with the wheel passes behind them all. */
export const coveredButtons = ({ page }: Game): Promise<string[]> =>
  page.evaluate(() =>
    [...document.querySelectorAll('button:enabled:not(:has(img[src*="/wheel/"]))')].flatMap(
      (button) => {
        const { x, y, width, height } = button.getBoundingClientRect();
        const top = document.elementFromPoint(x + width / 2, y + height / 2);
        if (!button.checkVisibility() || button.contains(top)) return [];
        return `${button.textContent || button.innerHTML.match(/[\w-]+\.(?:png|webp)/)?.[0]} under ${top?.outerHTML.slice(0, 200)}`;
      },
    ),
  );
