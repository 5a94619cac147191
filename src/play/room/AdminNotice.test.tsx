import { act, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeAuth } from '../../../test/fakeAuth';
import { UserType } from '../../api/enums';
import { AuthContext } from '../../contexts/AuthContext';
import { AdminNotice } from './AdminNotice';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const loaded = (userType: UserType) => {
  const auth = fakeAuth();
  return (
    <AuthContext value={{ ...auth, userInfo: { ...auth.userInfo, userType } }}>
      <AdminNotice />
    </AuthContext>
  );
};
const pass = (ms: number) => act(() => vi.advanceTimersByTime(ms));
const isShown = () => screen.queryByText('ADMIN MODE') !== null;

test('flashes half a second after the latest load, and only in the master mode', () => {
  const view = render(loaded(UserType.AdminMaster));
  pass(300);
  view.rerender(loaded(UserType.AdminMaster));
  pass(499);
  expect(isShown()).toBe(true);
  pass(1);
  expect(isShown()).toBe(false);
  view.rerender(loaded(UserType.AdminUser));
  expect(isShown()).toBe(false);
});
