import { act, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeAuth } from '../../../../test/fakeAuth';
import { AuthContext } from '../../../contexts/AuthContext';
import { ProgressComponent } from './ProgressComponent';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const badge = (stageId: number, props: Parameters<typeof ProgressComponent>[0]) => {
  const auth = fakeAuth();
  const userStage = { stageId, currentStep: 0, stage: { displayName: '', maxStep: 3 } };
  return (
    <AuthContext value={{ ...auth, userInfo: { ...auth.userInfo, userStage } }}>
      <ProgressComponent isLive {...props} />
    </AuthContext>
  );
};

test.each([
  { record: 'has the new day', day: 5, props: { isUp: true } },
  { record: 'holds the old day', day: 4, props: { isUp: true, isNotUpdatedFromServer: true } },
])('counts from day 4 to 5 when the record $record, whatever comes meanwhile', ({ day, props }) => {
  const view = render(badge(day, props));
  expect(screen.getByText('Day 4')).toBeTruthy();
  act(() => vi.advanceTimersByTime(500));
  view.rerender(badge(5, props));
  expect(screen.getByText('Day 4')).toBeTruthy();
  act(() => vi.advanceTimersByTime(600));
  expect(screen.getByText('Day 5')).toBeTruthy();
});
