import type { AdKind, AdRevenue } from '../platform/contract';
import { Reports } from '../platform/reports';
import { AD_PLATFORM_NAME } from '../platform/settings';
import { Store } from '../platform/store';
import { type AdPlace, type Counter, PLAY_COUNTS, placeOf } from './places';

const readCounters = async (counters: readonly Counter[]) =>
  Object.fromEntries(
    await Promise.all(
      counters.map(async (key) => [PLAY_COUNTS[key], (await Store.get(key)) ?? '0'] as const),
    ),
  );

/** Tells both services of an ad that was paid for. `attributes`: what else is told of this one. */
export const reportAdImpression = async (
  kind: AdKind,
  revenue: AdRevenue,
  ad: AdPlace,
  attributes?: Record<string, string>,
) => {
  const { networkName } = revenue;
  if (!networkName) return;
  const isRewarded = kind === 'rewarded';
  const { env, unit, label, type, counters, omitCountry } = placeOf(ad);
  const partner = {
    revenue: revenue.revenue,
    ...(!omitCountry && { country_code: revenue.countryCode }),
    network_name: networkName,
    network_placement: revenue.networkPlacement,
    adunit_identifier: revenue.adUnitId,
    creative_identifier: revenue.creativeId,
    placement: revenue.placement,
  };

  Reports.attribution('ad_impression', {
    action: networkName,
    label,
    value: revenue.revenue,
    adPartners: { [AD_PLATFORM_NAME]: partner },
    currency: 'USD',
    show: 'true',
    ad_type: type ?? (isRewarded ? 'rewarded' : 'forced'),
    ad_env: env,
    ...(await readCounters(counters)),
    ...attributes,
  });
  Reports.event('ad_impression', {
    ad_platform: AD_PLATFORM_NAME,
    ad_source: networkName,
    ad_format: isRewarded ? 'Rewarded' : 'Interstitial',
    ad_unit_name: unit,
    value: revenue.revenue,
    currency: 'USD',
  });
};
