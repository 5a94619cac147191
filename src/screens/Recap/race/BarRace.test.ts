import { afterEach, expect, it, vi } from 'vitest';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import { BarRace } from './BarRace';
import { type BarKey, createRaceData, type RaceData } from './raceData';

afterEach(() => {
  vi.restoreAllMocks();
});

/** Plays a race to its end, in frames of so many ms, and notes down what happened when. */
const run = (data: RaceData = createRaceData(), frame = 16) => {
  let time = 0;
  const story: [what: string, at: number][] = [];
  const note =
    (what: string) =>
    (...about: unknown[]) =>
      story.push([[what, ...about.filter((each) => typeof each !== 'object')].join(' '), time]);
  const race = new BarRace(data, {
    onDrop: note('drop'),
    onFinish: note('finish'),
    onTrophy: note('trophy'),
    onWinner: (winner, others) => note('winner')(winner, others.slice(0, 2).join(' ')),
    onFade: note('fade'),
    onEnd: note('end'),
  });
  while (story.at(-1)?.[0] !== 'end' && time < 60_000) {
    time += frame;
    race.update(frame);
  }
  return { race, story, names: story.map(([what]) => what) };
};

const LAST = [
  'finish',
  'trophy 2',
  'trophy 1',
  'trophy 0',
  'winner glacette grill megaMart',
  'fade',
  'end',
];

it.each([16, 45, 20_000])(
  'drops who ends lowest, whatever chance does on the way (%i ms)',
  (frame) => {
    const { names, race } = run(createRaceData(), frame);
    const dropped = [
      'parfait',
      'lunch',
      'collab',
      'hotSpring',
      'convenience',
      'delivery',
      'witchPot',
    ];
    expect(names).toEqual([...dropped.map((key) => `drop ${key}`), ...LAST]);
    expect(race.ranking.map(({ key }) => key)).toEqual(['glacette', 'megaMart', 'grill']);
  },
);

it('takes twelve seconds to the finish and ends five later', () => {
  const at = Object.fromEntries(run().story);
  expect(at['drop witchPot']).toBeCloseTo(7200, -2);
  expect(at.finish).toBeCloseTo(12_000, -2);
  expect(at.end).toBeCloseTo(17_800, -2);
});

it('ends at the final heights, side by side on the stage', () => {
  const { race } = run();
  const [first, second, third] = race.ranking;
  expect(first?.height).toBeCloseTo(0.3 * SCREEN_HEIGHT);
  expect(second?.height).toBeCloseTo((0.3 * SCREEN_HEIGHT * 79) / 88);
  expect((first?.x ?? 0) + (third?.x ?? 0)).toBeCloseTo(SCREEN_WIDTH);
  expect(second?.x).toBeCloseTo(SCREEN_WIDTH / 2);
});

const still = (values: { [Key in BarKey]?: number }): RaceData =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [key, [0, value]]));

it.each([
  ['two bars lose none', { grill: 3, lunch: 5 }, ['trophy 1', 'trophy 0']],
  [
    'among equals the earlier one drops out',
    { grill: 2, lunch: 2, collab: 2, parfait: 2 },
    ['drop grill'],
  ],
  ['without a single play no bar has a height', { grill: 0 }, ['trophy 0']],
])('%s', (_, values, story) => {
  const { names, race } = run(still(values));
  expect(names).toEqual(expect.arrayContaining(story));
  expect(names.filter((name) => name.startsWith('drop'))).toHaveLength(
    story.filter((name) => name.startsWith('drop')).length,
  );
  for (const { height } of race.bars) expect(height).toBeGreaterThanOrEqual(0);
});

it('gives no trophy to a game that was never played', () => {
  const { names } = run(still({ grill: 1.4, lunch: 0.9, collab: 0.3 }));
  expect(names.filter((name) => name.startsWith('trophy'))).toEqual(['trophy 0']);
});
