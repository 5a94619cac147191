import { CommonActions } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { connect, onNewDevice, rest, see } from '../../test/connect';
import { fetchUserInfo } from '../contexts/fetchUserInfo';
import { navigationRef } from '../kit/navigationStack';
import { Back } from '../platform/back';
import { Pictures } from '../platform/pictures';
import { App } from './App';
import { routes } from './routes';
import { samples } from './samples';

onNewDevice();

const money = async () => (await fetchUserInfo()).changes.userInfo?.userCoin.amount ?? 0;

it.each([
  { result: 'MoleGameResult', pays: 130 },
  { result: 'CategorizeGameResult', pays: 200 },
  { result: 'FanSignGameResult', pays: 1300 },
  { result: 'GrillResult', pays: 300 },
] as const)(
  '$result pays who goes home before its pictures are there',
  async ({ result, pays }) => {
    await connect('allGames');
    render(<App />);
    await see('Start LIVE');
    for (const { load } of routes) await load?.();
    const sample: unknown = samples[result];
    const parameters = typeof sample === 'function' ? await sample() : sample;
    const before = await money();
    vi.spyOn(Pictures, 'areThere').mockReturnValue(false);
    vi.spyOn(Pictures, 'preload').mockReturnValue(new Promise(() => {}));
    await act(async () => navigationRef.dispatch(CommonActions.navigate(result, parameters)));
    act(() => void Back.press());
    await act(async () => screen.getByText('Yes').click());
    await see('Start LIVE');
    await rest();
    expect((await money()) - before).toBe(pays);
  },
);
