import { act, fireEvent, render } from '@testing-library/react';
import { createRef } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ConvenienceFoodAfterEffectType } from '../../../api/enums';
import { BackgroundEffectCmp } from './BackgroundEffectCmp';
import type { BackgroundEffectHandle } from './BackgroundEffectEntity';
import { DropEffectCmp } from './DropEffectCmp';
import type { DropEffectHandle } from './DropEffectEntity';
import type { AfterEatingEffectInfo } from './parseAfterEatingEffect';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const effect: AfterEatingEffectInfo = {
  type: ConvenienceFoodAfterEffectType.Drop,
  effectImages: ['/a.png', '/b.png'],
  size: 1,
  isRotate: true,
  speedMultiplier: 1,
};

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const pictures = (view: ReturnType<typeof render>) => view.container.querySelectorAll('img');

it('lets pictures fall, then ends once and is gone', async () => {
  const layer = createRef<DropEffectHandle>();
  const onEnd = vi.fn();
  const view = render(<DropEffectCmp ref={layer} />);
  act(() => layer.current?.showDropEffect(effect, null, onEnd));
  await pass(2900);
  expect(onEnd).not.toHaveBeenCalled();
  await pass(6000);
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(view.container.childElementCount).toBe(0);
});

it('forgets the end of an effect that another one replaced', async () => {
  const layer = createRef<DropEffectHandle>();
  const [first, second] = [vi.fn(), vi.fn()];
  render(<DropEffectCmp ref={layer} />);
  act(() => layer.current?.showDropEffect(effect, null, first));
  await pass(1000);
  act(() => layer.current?.showDropEffect(effect, null, second));
  await pass(9000);
  expect([first, second].map((end) => end.mock.calls.length)).toEqual([0, 1]);
});

// Dusk and dawn take 500 ms each.
it.each([
  { subType: 'blinking', loaded: 12, duration: 3800 + 1500 + 2000 },
  { subType: 'blinking', loaded: 0, duration: 2000 },
  { subType: 'hands', loaded: 2, duration: 200 + 2000 },
  { subType: 'passEffect', loaded: 1, duration: 3000 },
])('$subType with $loaded pictures haunts for $duration ms', async (haunting) => {
  const layer = createRef<BackgroundEffectHandle>();
  const onEnd = vi.fn();
  const view = render(<BackgroundEffectCmp ref={layer} />);
  act(() => layer.current?.showBackgroundEffect({ ...effect, ...haunting }, null, onEnd));
  for (const img of [...pictures(view)].slice(0, haunting.loaded)) fireEvent.load(img);
  await pass(haunting.duration + 900);
  expect(onEnd).not.toHaveBeenCalled();
  await pass(400);
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(pictures(view)).toHaveLength(0);
});
