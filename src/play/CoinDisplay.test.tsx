import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { expect, it, vi } from 'vitest';
import { fakeAuth } from '../../test/fakeAuth';
import { type Auth, AuthContext } from '../contexts/AuthContext';
import { CoinDisplay, type CoinDisplayHandle } from './CoinDisplay';

const withAuth = (auth: Auth, ref: React.Ref<CoinDisplayHandle>) => (
  <AuthContext value={auth}>
    <CoinDisplay ref={ref} />
  </AuthContext>
);

it('runs ahead of the shared amounts until they change', () => {
  const coins = createRef<CoinDisplayHandle>();
  const view = render(withAuth(fakeAuth(), coins));
  act(() => coins.current?.increaseMoney(500));
  expect(screen.getByText('1,500')).toBeTruthy();
  view.rerender(withAuth(fakeAuth({ userGemAmount: 12 }), coins));
  expect(screen.getByText('1,000')).toBeTruthy();
  expect(screen.getByText('12')).toBeTruthy();
});

it('hands over a gain in the moment in which it is made', () => {
  const auth = fakeAuth({ setUserCoinAmount: vi.fn(), setUserGemAmount: vi.fn() });
  const coins = createRef<CoinDisplayHandle>();
  render(withAuth(auth, coins));
  act(() => {
    coins.current?.increaseMoney(500);
    coins.current?.increaseGem(5);
    coins.current?.syncronizeLocalToGlobal();
  });
  expect(auth.setUserCoinAmount).toHaveBeenCalledWith(1500);
  expect(auth.setUserGemAmount).toHaveBeenCalledWith(15);
});
