import { act, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { DialogLayer } from '../../platform/dialogs';
import { HttpError } from '../../platform/http';
import { Pictures } from '../../platform/pictures';
import { type SceneProps, useVisit } from './useVisit';

interface Bakery {
  bread: string;
}

const ask = vi.fn<() => Promise<Bakery>>();
let furnish = () => {};
let endScene = () => {};

const Oven = ({ info, onEnd }: SceneProps<Bakery>) => {
  endScene = onEnd;
  return <p>{info ? 'hot' : 'cold'}</p>;
};

const Screen = ({ given }: { given?: Bakery }) => {
  const { info, changeInfo, scene } = useVisit({
    ask,
    given,
    pictures: ({ bread }) => [bread],
    Scene: Oven,
  });
  if (!info) return scene;
  return (
    <button type="button" onClick={() => changeInfo(() => ({ bread: 'crumbs' }))}>
      {info.bread}
    </button>
  );
};

beforeEach(() => {
  const pictures = new Promise<void>((resolve) => {
    furnish = resolve;
  });
  vi.spyOn(Pictures, 'preload').mockReturnValue(pictures);
  ask.mockReset().mockResolvedValue({ bread: 'rye' });
});

afterEach(() => vi.restoreAllMocks());

const open = (element = <Screen />) =>
  act(async () => {
    render(element);
  });

it.each([
  { first: () => furnish(), last: () => endScene() },
  { first: () => endScene(), last: () => furnish() },
])('opens when both its scene and its pictures are ready', async ({ first, last }) => {
  await open();
  expect(screen.queryByText('hot')).toBeTruthy();
  await act(async () => first());
  expect(screen.queryByText('rye')).toBeNull();
  await act(async () => last());
  act(() => screen.getByText('rye').click());
  expect(screen.queryByText('crumbs')).toBeTruthy();
  expect(Pictures.preload).toHaveBeenCalledWith(['rye']);
});

it('asks again when the player wants another try', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  ask.mockRejectedValueOnce(new Error('no', { cause: new HttpError(403) }));
  render(<DialogLayer />);
  await open();
  expect(screen.queryByText('cold')).toBeTruthy();
  await act(async () => screen.getByText('Try again').click());
  expect(screen.queryByText('hot')).toBeTruthy();
});

it('opens at once, without a request, on what is handed to it', async () => {
  await open(<Screen given={{ bread: 'toast' }} />);
  expect(screen.queryByText('toast')).toBeTruthy();
  expect(ask).not.toHaveBeenCalled();
});
