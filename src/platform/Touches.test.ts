import { expect, it, vi } from 'vitest';
import { Touches } from './Touches';

const fakeTaker = (wants = true) => ({ start: vi.fn(() => wants), move: vi.fn(), end: vi.fn() });
const here = { x: 1, y: 1 };
const there = { x: 9, y: 9 };

it('gives a touch to the first view that wants it, which keeps it to its end', () => {
  const touches = new Touches();
  const [busy, free, lower] = [fakeTaker(false), fakeTaker(), fakeTaker()];
  expect(touches.begin(1, here, [busy, free, lower])).toBe(true);
  touches.move(1, there, () => [lower]);
  touches.end(1, there, false);
  touches.end(1, there, true);
  expect(free.move).toHaveBeenCalledWith(there);
  expect(free.end).toHaveBeenCalledExactlyOnceWith(there, false);
  expect(lower.start).not.toHaveBeenCalled();
});

it('follows several fingers, each with its own view', () => {
  const touches = new Touches();
  const [left, right] = [fakeTaker(), fakeTaker()];
  touches.begin(1, here, [left]);
  touches.begin(2, there, [right]);
  touches.end(1, here, false);
  touches.move(2, here, () => []);
  expect(left.move).not.toHaveBeenCalled();
  expect(right.move).toHaveBeenCalledWith(here);
  expect(right.end).not.toHaveBeenCalled();
});

it('lets a touch that nobody wanted slide onto a view', () => {
  const touches = new Touches();
  const tool = fakeTaker();
  touches.begin(1, here, []);
  touches.move(1, there, () => [tool]);
  expect(tool.start).toHaveBeenCalledWith(there);
  touches.move(2, there, () => [tool]);
  expect(tool.start).toHaveBeenCalledOnce();
});

it('releases what a view holds when it closes, once, where the finger was last', () => {
  const touches = new Touches();
  const [closing, other] = [fakeTaker(), fakeTaker()];
  closing.end.mockImplementation(() => touches.cancel(closing));
  touches.begin(1, here, [closing]);
  touches.begin(2, here, [other]);
  touches.move(1, there, () => []);
  touches.cancel(closing);
  expect(closing.end).toHaveBeenCalledExactlyOnceWith(there, true);
  expect(other.end).not.toHaveBeenCalled();
});
