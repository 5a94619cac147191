import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { fakeAuth } from '../../../test/fakeAuth';
import { fakeFruit } from '../../../test/fakeFruit';
import { UserAPI } from '../../api/UserAPI';
import { AuthContext } from '../../contexts/AuthContext';
import { DialogLayer } from '../../platform/dialogs';
import { ShareButton } from './ShareButton';

it('makes one gift of a skewer, however often it is opened, and says when that fails', async () => {
  const makeGift = vi.spyOn(UserAPI, 'makeDeepLinkFruit').mockRejectedValueOnce(new Error('500'));
  makeGift.mockResolvedValue({ gifticonId: 42 });
  render(
    <AuthContext value={fakeAuth()}>
      <ShareButton isShown fruitList={[3, 1, 3].map((id) => fakeFruit({ id }))} />
      <DialogLayer />
    </AuthContext>,
  );
  const press = () => act(async () => fireEvent.click(screen.getByLabelText('Send Gift')));
  /** It shows the skewer. */
  const isSheetOpen = () => document.querySelector('[src*="candied"]') !== null;

  await press();
  expect(isSheetOpen()).toBe(false);
  fireEvent.click(screen.getByText('Confirm'));
  await press();
  expect(isSheetOpen()).toBe(true);
  await press();
  expect(makeGift).toHaveBeenCalledTimes(2);
  expect(makeGift.mock.lastCall?.[0].fruitIdList).toEqual([3, 1, 3]);
});
