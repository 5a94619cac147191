import { act, render } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { connect, onNewDevice, rest, see } from '../../../../test/connect';
import { LanguageId } from '../../../api/enums';
import { UserAPI } from '../../../api/UserAPI';
import { fetchUserInfo } from '../../../contexts/fetchUserInfo';
import { keepToken } from '../../../contexts/keepToken';
import { DialogLayer } from '../../../platform/dialogs';
import { tellOfParfait } from './tellOfParfait';

onNewDevice();

const money = async () => (await fetchUserInfo()).userInfo.userCoin.amount;

/** What everybody has from the first day on: three layers at 90, three scoops of milk, and cherries at 60. */
const PARFAIT = {
  parfaitFoodIds: [10, 21, 32, 210, 210, 210, 410],
  acquiredParfaitLevelIds: [102],
  currentGauge: 40,
  isLevelUp: true,
  isMaxLevel: false,
  isFinalLevelUnlockedInFrontEnd: false,
  currentParfaitLevelId: 101,
};
const PAID = 600;

it('offers a refused show once more, and it is paid once', async () => {
  await connect();
  const client = { appVersion: '1', languageCode: 'en' };
  const { loginToken } = await UserAPI.signUp({ ...client, languageId: LanguageId.en }, 'new');
  await keepToken(loginToken);
  const before = await money();
  const server = fetch;
  let refusals = 2;
  vi.stubGlobal('fetch', (address: string, init: RequestInit) => {
    if (!address.endsWith('/parfait/end') || refusals === 0) return server(address, init);
    refusals -= 1;
    return Promise.resolve(Response.json({ statusCode: 400 }));
  });
  render(<DialogLayer />);
  const told = tellOfParfait(PARFAIT, async () => {});
  for (let i = 0; i < 2; i++) {
    const again = await act(() => see('Try again'));
    act(() => again.click());
    await act(rest);
  }
  expect(await told).toBe(true);
  expect((await money()) - before).toBe(PAID);
});
