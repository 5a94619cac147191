import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeAuth } from '../../../test/fakeAuth';
import { UserAPI } from '../../api/UserAPI';
import { AuthContext } from '../../contexts/AuthContext';
import { DialogLayer } from '../../platform/dialogs';
import { Store } from '../../platform/store';
import { SetProfileComponent } from './SetProfileComponent';

const NAMED = 'nameHaveBeenChanged';

const onClose = vi.fn();

const openOnDay = (stageId: number) => {
  const auth = fakeAuth({ adProbabilities: { isSkipAd: true } });
  const stage = { displayName: '', maxStep: 3 };
  const userInfo = {
    ...auth.userInfo,
    userStage: { stageId, currentStep: 0, stage },
    userProfile: { creatorName: 'Pobbi TV', viewerName: 'Crumbs' },
  };
  render(
    <AuthContext value={{ ...auth, userInfo }}>
      <SetProfileComponent onClose={onClose} />
      <DialogLayer />
    </AuthContext>,
  );
};

const press = (text: string) => act(async () => fireEvent.click(screen.getByText(text)));

beforeEach(() => Store.remove(NAMED));
afterEach(() => {
  vi.restoreAllMocks();
  onClose.mockReset();
});

test('a name that was not stored says so, keeps the form open and can be sent again', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const send = vi.spyOn(UserAPI, 'setUserProfile').mockRejectedValueOnce(new Error('no server'));
  openOnDay(3);
  fireEvent.change(screen.getByDisplayValue('Crumbs'), { target: { value: 'Berries' } });
  await press('Change Name');
  await press('Confirm');
  expect(onClose).not.toHaveBeenCalled();
  expect(await Store.get(NAMED)).toBeNull();

  send.mockResolvedValue({});
  await press('Change Name');
  expect(send).toHaveBeenLastCalledWith({ creatorName: 'Pobbi TV', viewerName: 'Berries' });
  expect(onClose).toHaveBeenCalledOnce();
  expect(await Store.get(NAMED)).toBe('true');
  await press('Confirm');
});

test('an empty name is not sent', async () => {
  const send = vi.spyOn(UserAPI, 'setUserProfile');
  openOnDay(3);
  fireEvent.change(screen.getByDisplayValue('Crumbs'), { target: { value: '' } });
  await press('Change Name');
  await press('Confirm');
  expect(send).not.toHaveBeenCalled();
});

test('before the third day there is nothing to press', () => {
  openOnDay(2);
  expect(screen.queryByText('Change Name')).toBeNull();
});
