import { afterEach, expect, it, vi } from 'vitest';
import { Reports } from '../platform/reports';
import { Store } from '../platform/store';
import { reportAdImpression } from './reportAdImpression';

const PAID = { networkName: 'Acme', revenue: 0.01, adUnitId: 'a1', countryCode: 'KR' };

afterEach(async () => {
  vi.restoreAllMocks();
  await Store.remove('glacetteCount');
});

it('tells both services what was earned, with how often the player has played', async () => {
  const attribution = vi.spyOn(Reports, 'attribution');
  const event = vi.spyOn(Reports, 'event');
  await Store.set('glacetteCount', '7');
  await reportAdImpression('rewarded', PAID, 'marketFigure');
  expect(attribution.mock.lastCall?.[1]).toMatchObject({
    action: 'Acme',
    label: 'christmas_stand_reward',
    value: 0.01,
    adPartners: { glacetteAds: { country_code: 'KR' } },
    ad_type: 'rewarded',
    glacette_play_count: '7',
    concept_store_play_count: '0',
  });
  expect(event.mock.lastCall?.[1]).toMatchObject({
    ad_format: 'Rewarded',
    ad_unit_name: 'christmas_stand',
  });

  await reportAdImpression('interstitial', PAID, 'kitchenEntry');
  const report = attribution.mock.lastCall?.[1];
  expect(report).not.toHaveProperty('concept_store_play_count');
  expect(report).not.toHaveProperty('adPartners.glacetteAds.country_code');
});

it('says nothing of an ad that nobody paid for', async () => {
  const attribution = vi.spyOn(Reports, 'attribution');
  await reportAdImpression('rewarded', { ...PAID, networkName: '' }, 'wheel');
  expect(attribution).not.toHaveBeenCalled();
});
