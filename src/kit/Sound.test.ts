import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { FakePlayer } from '../../test/FakePlayer';
import { Sounds } from '../platform/sounds';
import { Sound } from './Sound';

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(Sounds, 'open').mockImplementation(FakePlayer.open);
  FakePlayer.opened = [];
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const opened = (index: number) => {
  const player = FakePlayer.opened[index];
  if (!player) throw new Error(`Only ${FakePlayer.opened.length} sounds were opened`);
  return player;
};

it('plays the newest of several calls for the same effect, and other effects beside it', async () => {
  Sound.playOnce('pop.mp3');
  opened(0).load();
  Sound.playOnce('coin.mp3');
  opened(1).load();
  Sound.playOnce('pop.mp3');
  Sound.playOnce('pop.mp3');
  await vi.advanceTimersByTimeAsync(20);
  expect(FakePlayer.opened.map(({ source }) => source)).toEqual(['pop.mp3', 'coin.mp3', 'pop.mp3']);
  opened(2).load();
  expect(FakePlayer.opened.map((player) => player.isPlaying())).toEqual([false, true, true]);
});

it.each([
  { took: 900, timeLimit: undefined, plays: true },
  { took: 1100, timeLimit: undefined, plays: false },
  { took: 9000, timeLimit: 0, plays: true },
])(
  'a one-shot that took $took ms to load with the limit $timeLimit: heard is $plays',
  async ({ took, timeLimit, plays }) => {
    Sound.playOnce(`late-${took}.mp3`, timeLimit);
    await vi.advanceTimersByTimeAsync(took);
    opened(0).load();
    expect(opened(0).isPlaying()).toBe(plays);
    opened(0).end();
    expect(opened(0).isReleased).toBe(true);
  },
);

it('ends in every case, and counts the sounds that are loaded', () => {
  const ends: boolean[] = [];
  const sound = new Sound('bite.mp3');
  sound.play((played) => ends.push(played));
  opened(0).load();
  expect(Sound.loadedSounds.get('bite.mp3')).toEqual({ count: 1, screen: 'unknown' });
  sound.play((played) => ends.push(played));
  sound.play((played) => ends.push(played));
  sound.release();
  sound.play((played) => ends.push(played));
  expect(ends).toEqual([false, true, false, false]);
  expect(Sound.loadedSounds.has('bite.mp3')).toBe(false);
});
