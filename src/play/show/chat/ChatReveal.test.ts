import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ChatReveal } from './ChatReveal';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

/** Plays `batches` (when they come, how many lines) and notes what happened at which moment. */
const play = (...batches: [at: number, lines: number][]) => {
  const start = Date.now();
  const log: string[] = [];
  const onScreen = new Set<number>();
  const note = (what: string) => log.push(`${Date.now() - start} ${what}`);
  const reveal = new ChatReveal({
    show: (line) => {
      onScreen.add(line);
      note(`show ${line}`);
    },
    hide: (line) => onScreen.delete(line),
    quiet: () => note('quiet'),
    end: () => note('end'),
  });
  for (const [at, lines] of batches) setTimeout(() => reveal.add(lines), at);
  vi.advanceTimersByTime(60_000);
  return { log, onScreen: [...onScreen] };
};

test.each([
  { lines: 1, stay: [0] },
  { lines: 4, stay: [0, 1, 2, 3] },
  { lines: 5, stay: [2, 3, 4] },
  { lines: 12, stay: [9, 10, 11] },
])('of $lines lines, $stay stay on screen', ({ lines, stay }) => {
  expect(play([0, lines]).onScreen).toEqual(stay);
});

test('a line comes every 800 ms, and the owner hears of the end a second after the last', () => {
  expect(play([0, 1]).log).toEqual(['800 show 0', '1800 end']);
  expect(play([0, 5]).log.slice(-3)).toEqual(['4000 show 4', '4400 quiet', '5000 end']);
});

test('lines that come while others wait queue behind them', () => {
  const { log } = play([0, 2], [1000, 1]);
  expect(log).toEqual(['800 show 0', '1800 show 1', '2600 show 2', '3600 end']);
});

test('after an end the first new line needs two ticks, and the end is told again', () => {
  const { log, onScreen } = play([0, 4], [10_000, 2]);
  expect(log).toEqual([
    ...['800 show 0', '1600 show 1', '2400 show 2', '3200 show 3', '4200 end'],
    ...['11600 show 4', '12400 show 5', '12800 quiet', '13400 end'],
  ]);
  expect(onScreen).toEqual([3, 4, 5]);
});
