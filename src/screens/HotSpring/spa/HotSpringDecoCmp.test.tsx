import { act, render } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { pass, touch } from '../../../../test/finger';
import type { HotSpringDeco } from '../../../api/HotSpringAPI';
import { Pictures } from '../../../platform/pictures';
import { HotSpringDecoCmp } from './HotSpringDecoCmp';

beforeEach(() => {
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

const deco = {
  ...{ size: 100, width: 1, height: 1, top: 0, left: 0 },
  defaultImage: '/rest-1.webp,/rest-2.webp',
  activeImage: '/awake-1.webp,/awake-2.webp',
  defaultFrameMilliseconds: 100,
  activeFrameMilliseconds: 100,
} as HotSpringDeco;

it('goes on as before until its other side is there, and begins each side with its first picture', async () => {
  let arrive = () => {};
  const coming = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  vi.spyOn(Pictures, 'preload').mockReturnValue(coming);
  const { container } = render(<HotSpringDecoCmp deco={deco} />);
  const seen = () =>
    [...container.querySelectorAll('img')]
      .filter(({ style }) => style.opacity === '1')
      .map((image) => image.getAttribute('src'));
  const tap = () => touch(container.firstElementChild as Element).lift();
  await pass(250);
  tap();
  expect(seen()).toEqual(['/rest-2.webp']);
  await act(async () => arrive());
  expect(seen()).toEqual(['/awake-1.webp']);
  await pass(250);
  expect(seen()).toEqual(['/awake-2.webp']);
  tap();
  expect(seen()).toEqual(['/rest-1.webp']);
  tap();
  expect(seen()).toEqual(['/awake-1.webp']);
});
