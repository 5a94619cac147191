import { expect, it } from 'vitest';
import { GameObject } from './GameObject';
import { planFlight, type Thrown } from './planFlight';

/** Thrown upwards, it falls back to where it came from, turning and growing. */
class Ball extends GameObject implements Thrown {
  readonly look = 'ball.png';
  override vy = -1;

  get isOver() {
    return this.y > 500;
  }

  override update(dt: number) {
    this.vy += 0.002 * dt;
    this.y += this.vy * dt;
    this.rotation += dt;
    this.width += 0.02 * dt;
  }
}

const ball = () => new Ball(100, 500, 20, 20);

it('notes down a whole way in few steps, and none is seen beside it', () => {
  const { duration, steps, width } = planFlight(ball());
  expect(steps.length).toBeLessThan(duration / 16 / 2);

  const thing = ball();
  for (let ms = 16; ms <= duration; ms += 16) {
    thing.update(16);
    const next = steps.findIndex(({ at }) => at >= ms / duration - 1e-9);
    const [from, to] = [steps[next - 1], steps[next]];
    if (!from || !to) throw new Error(`Nothing is known of ${ms} ms`);
    const share = (ms / duration - from.at) / (to.at - from.at);
    const between = (part: 'x' | 'y' | 'scaleX') => from[part] + share * (to[part] - from[part]);
    expect(Math.abs(between('y') - (thing.y - 10))).toBeLessThanOrEqual(1);
    expect(Math.abs(between('x') + width / 2 - thing.x)).toBeLessThanOrEqual(1);
    expect(Math.abs(between('scaleX') * width - thing.width)).toBeLessThanOrEqual(0.02 * width);
  }
  expect(thing.isOver).toBe(true);
});

it('keeps what leaves later out of sight until then', () => {
  const { duration } = planFlight(ball());
  const late = planFlight(ball(), 300);
  expect(late.duration).toBe(duration + 300);
  expect(late.steps.slice(0, 3).map(({ at, opacity }) => [at * late.duration, opacity])).toEqual([
    [0, 0],
    [300, 0],
    [300, 1],
  ]);
});

it('ends what would fly for ever', () => {
  const star = Object.assign(new GameObject(0, 0, 9, 9), { look: '', isOver: false });
  expect(planFlight(star).duration).toBeLessThanOrEqual(60_000);
});
