import { expect, it, vi } from 'vitest';
import { Spraying } from './Spraying';

const start = () => {
  const events = { onBlob: vi.fn(), onEnd: vi.fn() };
  const work = new Spraying(events);
  const pass = (ms: number) => {
    for (let left = ms; left > 0; left -= 10) work.update(10);
  };
  return { work, pass, blobs: () => events.onBlob.mock.calls.length, onEnd: events.onEnd };
};

it('sprays nine blobs while it is held, and rests in between', () => {
  const { work, pass, blobs, onEnd } = start();
  work.hold();
  pass(1020);
  expect(blobs()).toBe(0);
  work.hold();
  pass(1630);
  work.release();
  pass(5000);
  expect(blobs()).toBe(4);
  work.hold();
  pass(1900);
  expect([blobs(), onEnd.mock.calls.length]).toEqual([9, 1]);
});

it('needs no hand any more when the last blob is down', () => {
  const { work, pass, blobs, onEnd } = start();
  pass(1020);
  work.hold();
  pass(3330);
  work.release();
  expect([blobs(), onEnd.mock.calls.length]).toEqual([9, 0]);
  pass(300);
  expect(onEnd).toHaveBeenCalledOnce();
});
