import { expect, it } from 'vitest';
import { giftIdOf } from './giftIdOf';

it('opens numbers of up to 15 digits, and nothing else', () => {
  const ids = ['42', '123456789012345', '1234567890123456', '', '..', '-1', '4 2'];
  expect(ids.filter((id) => giftIdOf(`gifticonId=${id}`))).toEqual(['42', '123456789012345']);
});
