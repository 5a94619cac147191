import { render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeAuth } from '../../../../test/fakeAuth';
import { pass, touch } from '../../../../test/finger';
import { FanLetterContentType, FanLetterRewardType } from '../../../api/enums';
import { GrillAPI } from '../../../api/GrillAPI';
import type { GrillFanLetter } from '../../../api/GrillFanLetter';
import { AuthContext } from '../../../contexts/AuthContext';
import { INITIAL } from '../../../contexts/AuthState';
import { FanLetterCmp } from './FanLetterCmp';
import { FanLetterEntity } from './FanLetterEntity';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const letter = {
  boxImages: '/box.png',
  fanLetterContents: [
    {
      type: FanLetterContentType.Text,
      nickname: 'Misty',
      contentText: 'Dear {creatorName}!',
      fanLetterContentTranslations: [],
    },
  ],
  fanLetterRewards: [{ id: 7, type: FanLetterRewardType.Money, amount: 500, rewardImage: '' }],
} as unknown as GrillFanLetter;

const receive = async (creatorName = 'Pobbi TV') => {
  const entity = new FanLetterEntity(letter);
  const auth = fakeAuth({
    userInfo: { ...INITIAL.userInfo, userProfile: { creatorName, viewerName: '' } },
  });
  const { container } = render(
    <AuthContext.Provider value={auth}>
      <FanLetterCmp fanLetterEntity={entity} />
    </AuthContext.Provider>,
  );
  entity.showFanLetter();
  // The show would like to end, and says so in each frame.
  for (let ms = 0; ms < 7000; ms += 500) {
    entity.onPressLetter();
    await pass(500);
  }
  const unpack = async () => {
    touch(container.querySelector('[style*="touch-action"]') ?? container).lift();
    await pass(2500);
  };
  return { entity, unpack };
};

test('a letter opens by itself when the show wants to end, and names the player as they are', async () => {
  const { entity } = await receive('$& TV');
  expect(screen.getByText('Dear $& TV!')).toBeTruthy();
  expect(entity.isOpen).toBe(true);
});

test.each([
  ['is given', async () => ({ result: true }), true],
  ['is refused', async () => ({ result: false }), false],
  ['fails', async () => Promise.reject(new Error('API Error')), false],
])('the show goes on when the present %s', async (_, answer, isGiven) => {
  const reward = vi.spyOn(GrillAPI, 'rewardFanLetter').mockImplementation(answer);
  const { entity, unpack } = await receive();
  await unpack();
  expect(reward).toHaveBeenCalledExactlyOnceWith({ fanLetterRewardId: 7 });
  expect(entity.isOpen).toBe(isGiven);
  expect(screen.queryByText('You got 500 Money') !== null).toBe(isGiven);
  if (!isGiven) return;
  await pass(2500);
  screen.getByText('Confirm').click();
  await pass(100);
  expect(entity.isOpen).toBe(false);
});
