import { afterEach, expect, it, vi } from 'vitest';
import { Reports } from '../platform/reports';
import { Store } from '../platform/store';
import { reportAdImpression, SHOW_COUNTERS } from './reportAdImpression';

const NAMES = { ad_env_name: 'home', ad_unit_name: 'unit', label_name: 'label' };
const PAID = { networkName: 'Acme', revenue: 0.01, adUnitId: 'a1', countryCode: 'KR' };

afterEach(async () => {
  vi.restoreAllMocks();
  await Store.remove('glacetteCount');
});

it('tells both services what was earned, with how often the player has played', async () => {
  const attribution = vi.spyOn(Reports, 'attribution');
  const event = vi.spyOn(Reports, 'event');
  await Store.set('glacetteCount', '7');
  await reportAdImpression('rewarded', PAID, NAMES);
  expect(attribution.mock.lastCall?.[1]).toMatchObject({
    action: 'Acme',
    label: 'label',
    value: 0.01,
    adPartners: { glacetteAds: { country_code: 'KR' } },
    ad_type: 'rewarded',
    glacette_play_count: '7',
    concept_store_play_count: '0',
  });
  expect(event.mock.lastCall?.[1]).toMatchObject({ ad_format: 'Rewarded', ad_unit_name: 'unit' });

  await reportAdImpression('interstitial', PAID, {
    ...NAMES,
    counters: SHOW_COUNTERS,
    omitCountry: true,
  });
  const report = attribution.mock.lastCall?.[1];
  expect(report).not.toHaveProperty('concept_store_play_count');
  expect(report).not.toHaveProperty('adPartners.glacetteAds.country_code');
});

it('says nothing of an ad that nobody paid for', async () => {
  const attribution = vi.spyOn(Reports, 'attribution');
  await reportAdImpression('rewarded', { ...PAID, networkName: '' }, NAMES);
  expect(attribution).not.toHaveBeenCalled();
});
