import { afterEach, expect, it, vi } from 'vitest';

/**
 * A tab in which another page was open before. Its own button passes over the entries of a page that has
 * added one without a touch; a press of the button makes earlier touches void for that.
 */
const openTab = () => {
  const before = 'another page';
  const entries: unknown[] = [before, null];
  let at = 1;
  let isTouched = false;
  let isSkipped = false;
  /** A page moves through its history only after its script has ended. */
  const moves: (() => void)[] = [];

  const moveTo = (next: number) => {
    if (next < 0 || next >= entries.length || next === at) return;
    at = next;
    isTouched = false;
    if (entries[at] !== before)
      page.dispatchEvent(Object.assign(new Event('popstate'), { state: entries[at] }));
  };
  const go = (steps: number) => moves.push(() => moveTo(at + steps));

  const history = {
    get state() {
      return entries[at];
    },
    pushState: (state: unknown) => {
      isSkipped ||= !isTouched;
      at += 1;
      entries.splice(at, Infinity, state);
    },
    go,
    back: () => go(-1),
  };
  let page: EventTarget;
  /** Also anew: the tab keeps its entries. */
  const load = () => {
    page = Object.assign(new EventTarget(), { history });
    vi.stubGlobal('window', page);
  };
  load();

  return {
    load,
    touch: () => {
      isTouched = true;
      isSkipped = false;
      page.dispatchEvent(new Event('touchend'));
    },
    pressBack: () => moveTo(isSkipped ? 0 : at - 1),
    /** The page gets to what it wants to do with its history. */
    settle: () => {
      for (let move = moves.shift(); move; move = moves.shift()) move();
    },
    hasLeft: () => entries[at] === before,
  };
};

let opened = 0;

/** A copy of its own. To reset all modules would leave later test files with two of each. */
const start = async () => {
  opened += 1;
  const file = `./back.web.ts?${opened}`;
  return (await import(file)) as typeof import('./back');
};
const open = async () => {
  const tab = openTab();
  return { tab, ...(await start()) };
};

afterEach(() => {
  vi.unstubAllGlobals();
});

it.each([
  { pace: 'slowly', after: 'a touch' },
  { pace: 'before the first was heard', after: 'a touch' },
  { pace: 'before the first was heard', after: 'a reload' },
])(
  'presses in a row, $pace, leave no show that wants to stay, after $after',
  async ({ pace, after }) => {
    const { tab, ...first } = await open();
    tab.touch();
    if (after === 'a reload') tab.load();
    const { Back } = after === 'a reload' ? await start() : first;
    const show = vi.fn(() => true);
    Back.handle(show);
    for (let presses = 0; presses < 6; presses++) {
      tab.pressBack();
      if (pace === 'slowly' || presses % 2 === 1) tab.settle();
    }
    expect([show.mock.calls.length, tab.hasLeft()]).toEqual([6, false]);
  },
);

it('one press leaves the game where nobody wants it', async () => {
  const { tab, Back } = await open();
  Back.handle(() => false);
  tab.touch();
  tab.pressBack();
  tab.settle();
  expect(tab.hasLeft()).toBe(true);
});
