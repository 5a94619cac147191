import { expect, it } from 'vitest';
import { nameIn } from './collabChat';

it('puts names into a line as they are, whatever signs they hold', () => {
  const names = { guestName: '$& {viewerName}', viewerName: 'Beans' };
  expect(nameIn('{viewerName}, meet {guestName}! {else}', names)).toBe(
    'Beans, meet $& {viewerName}! {else}',
  );
});
