import { afterEach, expect, it, vi } from 'vitest';
import { Device } from '../../../platform/device';
import { Share } from '../../../platform/share';
import { shareGift } from './shareGift';
import { targetsFor } from './shareTargets';

afterEach(() => {
  vi.restoreAllMocks();
});

it.each([
  ['KR', ['kakaotalk', 'link']],
  ['JP', ['line', 'link']],
  ['SG', ['line', 'whatsapp', 'link']],
  ['US', ['whatsapp', 'link']],
  ['', ['whatsapp', 'link']],
])('in %s people share with %j first', (country, first) => {
  const actions = targetsFor(country).map(({ action }) => action);
  expect(actions).toEqual([...first, 'facebook', 'twitter', 'message', 'email', 'etc']);
});

it.each([
  { opens: true, shares: true, way: 'opened' },
  { opens: false, shares: true, way: 'shared' },
  { opens: false, shares: false, way: 'copied' },
])('a message is $way when its app opens: $opens, the share sheet: $shares', async (given) => {
  vi.spyOn(Device, 'openUrl').mockResolvedValue(given.opens);
  vi.spyOn(Share, 'text').mockResolvedValue(given.shares);
  const copy = vi.spyOn(Device, 'copy').mockResolvedValue(true);
  const whatsapp = targetsFor('US')[0];
  if (!whatsapp) throw new Error('Nothing to share with');
  expect(await shareGift(whatsapp, 'https://game.test/?gifticonId=42')).toBe(given.way);
  expect(copy.mock.calls.flat().join()).toMatch(given.way === 'copied' ? /gifticonId=42$/ : /^$/);
});
