import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { beforeEach, expect, it, type MockInstance, vi } from 'vitest';
import { ExperimentStatus } from '../api/enums';
import type { UserInfoAnswer } from '../api/records';
import { UserAPI } from '../api/UserAPI';
import { AuthContextProvider, useAuth, useBalance } from './AuthContext';
import { INITIAL } from './AuthState';

const player = (money: number, more?: Partial<UserInfoAnswer>): UserInfoAnswer => ({
  userInfo: { ...INITIAL.userInfo, uid: 7, userCoin: { amount: money, gemAmount: 0 } },
  ...more,
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <AuthContextProvider codePushStatus="CHECKING_FOR_UPDATE">{children}</AuthContextProvider>
);

let askServer: MockInstance<typeof UserAPI.getUserInfo>;

beforeEach(() => {
  localStorage.clear();
  askServer = vi.spyOn(UserAPI, 'getUserInfo');
});

const draws = vi.fn();
const Till = () => {
  draws();
  const { setUserCoinAmount } = useAuth();
  const earn = () => setUserCoinAmount((money) => money + 100);
  return <button type="button" onClick={() => [earn(), earn()]} />;
};
const Counter = () => useBalance().userCoinAmount;

it('adds up quick changes of the money, and draws only those anew who show it', () => {
  render([<Till key="till" />, <Counter key="counter" />], { wrapper });
  fireEvent.click(screen.getByRole('button'));
  screen.getByText('200');
  expect(draws).toHaveBeenCalledTimes(1);
});

it('drops an answer that a newer one has overtaken', async () => {
  const { result } = renderHook(() => ({ ...useAuth(), ...useBalance() }), { wrapper });
  const answers: ((answer: UserInfoAnswer) => void)[] = [];
  askServer.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  await act(async () => {
    const asked = [result.current.getUserInfo(), result.current.getUserInfo()];
    await waitFor(() => expect(answers).toHaveLength(2));
    answers[1]?.(player(1500));
    await asked[1];
    answers[0]?.(player(1000));
    await asked[0];
  });
  expect(result.current.userCoinAmount).toBe(1500);
});

it('keeps the notice at hand when the player has waved the new one away', async () => {
  const { result } = renderHook(useAuth, { wrapper });
  const popupNotice = { ...INITIAL.popupNoticeInfo, id: 5 };
  const refresh = () => act(() => result.current.getUserInfo());
  askServer.mockResolvedValue(player(0, { popupNotice }));
  localStorage.setItem('popupNotice_5', 'off');
  await refresh();
  expect(result.current.popupNoticeInfo.id).toBe(0);
  localStorage.removeItem('popupNotice_5');
  await refresh();
  expect(result.current.popupNoticeInfo.id).toBe(5);
});

it('names a player without a profile, and knows which experiments are on', async () => {
  const { result } = renderHook(useAuth, { wrapper });
  const experiments = [
    { name: 'on', status: ExperimentStatus.ON },
    { name: 'off', status: ExperimentStatus.OFF },
  ];
  const { userProfile, ...userInfo } = player(0).userInfo;
  askServer.mockResolvedValue({ userInfo, experiments });
  await act(() => result.current.getUserInfo());
  expect(result.current.userInfo.userProfile).toEqual({
    creatorName: 'Pobbi TV',
    viewerName: 'Fizzaroo',
  });
  expect(['on', 'off', 'other'].map(result.current.isExperimentOn)).toEqual([true, false, false]);
});
