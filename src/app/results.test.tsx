import { CommonActions } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { connect, onNewDevice, see } from '../../test/connect';
import { navigationRef } from '../kit/navigationStack';
import { Back } from '../platform/back';
import { Pictures } from '../platform/pictures';
import { App } from './App';
import { routes } from './routes';
import { samples } from './samples';

onNewDevice();

it.each([
  { result: 'MoleGameResult', pays: 130 },
  { result: 'CategorizeGameResult', pays: 200 },
  { result: 'FanSignGameResult', pays: 1300 },
  { result: 'GrillResult', pays: 300 },
] as const)(
  '$result pays who goes home on a dead line, before its pictures are there',
  async ({ result, pays }) => {
    const line = await connect('allGames');
    render(<App />);
    await see('Start LIVE');
    for (const { load } of routes) await load?.();
    const sample: unknown = samples[result];
    const parameters = typeof sample === 'function' ? await sample() : sample;
    vi.spyOn(Pictures, 'areThere').mockReturnValue(false);
    vi.spyOn(Pictures, 'preload').mockReturnValue(new Promise(() => {}));
    await act(async () => navigationRef.dispatch(CommonActions.navigate(result, parameters)));
    line.fail('refuses', 0);
    act(() => void Back.press());
    await act(async () => screen.getByText('Yes').click());
    await see('Start LIVE');
    expect(screen.queryAllByText('3,000')).not.toEqual([]);
    line.mend();
    await see((3000 + pays).toLocaleString('en-US'));
  },
);
