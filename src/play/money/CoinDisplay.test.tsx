import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { expect, it, vi } from 'vitest';
import { fakeAuth } from '../../../test/fakeAuth';
import { AuthContext, BalanceContext } from '../../contexts/AuthContext';
import { CoinDisplay, type CoinDisplayHandle } from './CoinDisplay';

const draw = (ref: React.Ref<CoinDisplayHandle>, userGemAmount = 10, auth = fakeAuth()) => (
  <AuthContext value={auth}>
    <BalanceContext value={{ userCoinAmount: 1000, userGemAmount }}>
      <CoinDisplay ref={ref} />
    </BalanceContext>
  </AuthContext>
);

it('runs ahead of the shared amounts until they change', () => {
  const coins = createRef<CoinDisplayHandle>();
  const view = render(draw(coins));
  act(() => coins.current?.increaseMoney(500));
  expect(screen.getByText('1,500')).toBeTruthy();
  view.rerender(draw(coins, 12));
  expect(screen.getByText('1,000')).toBeTruthy();
  expect(screen.getByText('12')).toBeTruthy();
});

it('hands over a gain in the moment in which it is made', () => {
  const auth = fakeAuth({ setUserCoinAmount: vi.fn(), setUserGemAmount: vi.fn() });
  const coins = createRef<CoinDisplayHandle>();
  render(draw(coins, 10, auth));
  act(() => {
    coins.current?.increaseMoney(500);
    coins.current?.increaseGem(5);
    coins.current?.syncronizeLocalToGlobal();
  });
  expect(auth.setUserCoinAmount).toHaveBeenCalledWith(1500);
  expect(auth.setUserGemAmount).toHaveBeenCalledWith(15);
});
