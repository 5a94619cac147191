import type { AdKind, AdRevenue } from '../platform/contract';
import { Reports } from '../platform/reports';
import { AD_PLATFORM_NAME } from '../platform/settings';
import { Store } from '../platform/store';

/** How often each show has been played, as the device counts it. */
const COUNTERS = {
  glacetteCount: 'glacette_play_count',
  deliveryCount: 'delivery_play_count',
  convenienceCount: 'convenience_play_count',
  conceptStoreCount: 'concept_store_play_count',
} as const;

type Counter = keyof typeof COUNTERS;

/** Three counters, without that of the concept store. */
export const SHOW_COUNTERS: readonly Counter[] = [
  'glacetteCount',
  'deliveryCount',
  'convenienceCount',
];
const ALL_COUNTERS: readonly Counter[] = [...SHOW_COUNTERS, 'conceptStoreCount'];

/** Under which names the reports know the place of an ad. */
export interface AdNames {
  ad_env_name: string;
  ad_unit_name: string;
  label_name: string;
  /** "forced" between two steps and "rewarded" for a reward, unless the place has its own word. */
  ad_type?: string;
  counters?: readonly Counter[];
  /** What else is told of this place. */
  attributes?: Record<string, string>;
  /** Without the country of the player. */
  omitCountry?: boolean;
}

const readCounters = async (counters: readonly Counter[]) =>
  Object.fromEntries(
    await Promise.all(
      counters.map(async (key) => [COUNTERS[key], (await Store.get(key)) ?? '0'] as const),
    ),
  );

/** Tells both services of an ad that was paid for. */
export const reportAdImpression = async (kind: AdKind, revenue: AdRevenue, names: AdNames) => {
  const { networkName } = revenue;
  if (!networkName) return;
  const isRewarded = kind === 'rewarded';
  const { ad_type = isRewarded ? 'rewarded' : 'forced', counters = ALL_COUNTERS } = names;
  const partner = {
    revenue: revenue.revenue,
    ...(!names.omitCountry && { country_code: revenue.countryCode }),
    network_name: networkName,
    network_placement: revenue.networkPlacement,
    adunit_identifier: revenue.adUnitId,
    creative_identifier: revenue.creativeId,
    placement: revenue.placement,
  };
  Reports.attribution('ad_impression', {
    action: networkName,
    label: names.label_name,
    value: revenue.revenue,
    adPartners: { [AD_PLATFORM_NAME]: partner },
    currency: 'USD',
    show: 'true',
    ad_type,
    ad_env: names.ad_env_name,
    ...(await readCounters(counters)),
    ...names.attributes,
  });
  Reports.event('ad_impression', {
    ad_platform: AD_PLATFORM_NAME,
    ad_source: networkName,
    ad_format: isRewarded ? 'Rewarded' : 'Interstitial',
    ad_unit_name: names.ad_unit_name,
    value: revenue.revenue,
    currency: 'USD',
  });
};
