import { Timeline } from '../../../engine/Timeline';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import { RaceBar } from './RaceBar';
import { type BarKey, type Heights, type RaceData, UNIQUE_BAR_KEYS } from './raceData';

/** In ms. */
const RACE_TIME = 12_000;
const UPDATE_INTERVAL = 200;
const FINAL_BAR_COUNT = 3;
/** Of the winner at the end, in stage heights. On the way a bar may reach higher. */
const MAX_BAR_HEIGHT_RATIO = 0.3;
/** How far the race has come when the next bar drops out. */
const FALL_THRESHOLDS = [0.3, 0.34, 0.37, 0.39, 0.45, 0.5, 0.6];
const GAP = 0.025 * SCREEN_WIDTH;

/** From one trophy to the next, until the last one has popped out, and then to enjoy them, in ms. */
const TROPHY_INTERVAL = 500;
const TROPHY_POPS = 300;
const ENJOYED = 3000;
export const FADES = 1000;

interface RaceEvents {
  /** A bar drops out; the others still stand. */
  onDrop: (key: BarKey, standing: readonly BarKey[]) => void;
  onFinish: () => void;
  /** The third place has its trophy first. A game that was never played gets none. */
  onTrophy: (rank: number, bar: RaceBar) => void;
  /** All trophies are there. The others are those that have never dropped out. */
  onWinner: (winner: BarKey, others: readonly BarKey[]) => void;
  onFade: () => void;
  onEnd: () => void;
}

/** The value of a curve at a progress from 0 to 1, straight between its points. */
const interpolateValue = (values: readonly number[], progress: number): number => {
  const last = values.length - 1;
  const i = Math.min(last - 1, Math.floor(progress * last));
  const from = values[i] ?? 0;
  return from + ((values[i + 1] ?? from) - from) * (progress * last - i);
};

/** Left edge and width of the place with this rank, among so many. */
const laneOf = (rank: number, count: number) => {
  const width = (SCREEN_WIDTH - (count + 1) * GAP) / count;
  return [GAP + rank * (width + GAP), width] as const;
};

/** The games of a year race as bars, and drop out one by one until three are left. */
export class BarRace {
  readonly bars: readonly RaceBar[];
  /** In the order in which they started, without those that have dropped out. */
  private active: readonly RaceBar[];
  private falling: RaceBar | undefined;
  private fallIndex = 0;
  private standing: readonly BarKey[] = UNIQUE_BAR_KEYS;
  private readonly highest: number;
  private leader: RaceBar | undefined;
  private ticks = 0;
  private readonly script = new Timeline();

  constructor(
    data: RaceData,
    private readonly events: RaceEvents,
  ) {
    const entries = Object.entries(data) as [BarKey, Heights][];
    this.bars = entries.map(
      ([key, heights], i) => new RaceBar(key, heights, ...laneOf(i, entries.length)),
    );
    this.active = this.bars;
    this.highest = Math.max(...this.bars.map(({ finalValue }) => finalValue));
    for (let time = 0; time < RACE_TIME; time += UPDATE_INTERVAL) {
      this.script.after(UPDATE_INTERVAL, () => this.tick());
    }
  }

  private get progress(): number {
    return (this.ticks * UPDATE_INTERVAL) / RACE_TIME;
  }

  get ranking(): readonly RaceBar[] {
    const heightOf = ({ heights }: RaceBar) => interpolateValue(heights, this.progress);
    return [...this.active].sort((a, b) => heightOf(b) - heightOf(a));
  }

  /** After a pause the race catches up, one tick after the other. */
  update(dt: number): void {
    for (let left = dt; left > 0; left -= UPDATE_INTERVAL) {
      this.step(Math.min(left, UPDATE_INTERVAL));
    }
  }

  render(): void {
    for (const bar of this.bars) bar.render();
  }

  private step(dt: number) {
    this.script.update(dt);
    for (const bar of this.bars) bar.update(dt);
    const { falling } = this;
    if (falling?.opacity !== 0) return;
    this.active = this.active.filter((bar) => bar !== falling);
    this.falling = undefined;
    this.dropOut();
    this.arrange();
  }

  private tick() {
    this.ticks += 1;
    this.dropOut();
    this.arrange();
    if (this.progress === 1) this.finish();
  }

  /** One at a time: whoever ends lowest, wherever it is now. */
  private dropOut() {
    const threshold = FALL_THRESHOLDS[this.fallIndex] ?? Number.POSITIVE_INFINITY;
    const isTime = !this.falling && this.progress >= threshold;
    if (!isTime || this.active.length <= FINAL_BAR_COUNT) return;
    const lowest = this.active.reduce((a, b) => (b.finalValue < a.finalValue ? b : a));
    this.fallIndex += 1;
    this.falling = lowest;
    lowest.fade();
    this.standing = this.standing.filter((key) => key !== lowest.key);
    this.events.onDrop(lowest.key, this.standing);
  }

  /** Each bar goes on to its height and to the lane of its rank. */
  private arrange() {
    const { ranking, progress, highest } = this;
    ranking.forEach((bar, rank) => {
      const value = interpolateValue(bar.heights, progress);
      bar.grow(highest > 0 ? (SCREEN_HEIGHT * MAX_BAR_HEIGHT_RATIO * value) / highest : 0);
      bar.moveTo(...laneOf(rank, ranking.length));
    });
    const [leader] = ranking;
    if (this.leader && leader !== this.leader) leader?.cmpRef?.cheer();
    this.leader = leader;
  }

  private finish() {
    const { ranking, events, script } = this;
    events.onFinish();
    for (let rank = FINAL_BAR_COUNT - 1; rank >= 0; rank -= 1) {
      const bar = ranking[rank];
      // Less than one play is luck, which the server adds to tell equals apart.
      const isPlayed = bar && (rank === 0 || bar.finalValue >= 1);
      script.after(TROPHY_INTERVAL, () => isPlayed && events.onTrophy(rank, bar));
    }
    script
      .after(TROPHY_POPS, () => {
        const winner = ranking[0]?.key;
        const others = this.standing.filter((key) => key !== winner);
        if (winner) events.onWinner(winner, others);
      })
      .after(ENJOYED, events.onFade)
      .after(FADES, events.onEnd);
  }
}
