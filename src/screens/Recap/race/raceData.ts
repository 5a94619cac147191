import { CHAT_TYPE_ID, RecapAwardType } from '../../../api/enums';
import type { WeightedPlayCount } from '../../../api/RecapAPI';
import { ImageAssets } from '../../../kit/ImageAssets';
import type { PictureSource } from '../../../platform/contract';

interface BarConfig {
  awardType: RecapAwardType;
  imagePath: PictureSource;
  color: string;
  /** How the game is called in `CHAT_TYPE_ID`. */
  chat: ChatName;
  /** Where it ends when the server tells no counts. */
  demoValue: number;
}

type ChatName<Key = keyof typeof CHAT_TYPE_ID> = Key extends `RECAP_WINNER_${infer Name}`
  ? Name
  : never;

const bar = (
  awardType: RecapAwardType,
  chat: ChatName,
  imagePath: PictureSource,
  color: string,
  demoValue: number,
): BarConfig => ({ awardType, chat, imagePath, color, demoValue });

const { Glacette, Lunch, Parfait, Grill, Convenience } = RecapAwardType;
const { MegaMart, Delivery, Collab, WitchPot, HotSpring } = RecapAwardType;

const BAR_CONFIGS = {
  glacette: bar(Glacette, 'GLACETTE', ImageAssets.recapGlacetteGameModeIcon, '#FF5E61', 88),
  lunch: bar(Lunch, 'LUNCH', ImageAssets.recapLunchGameModeIcon, '#FFB5DD', 10),
  parfait: bar(Parfait, 'PARFAIT', ImageAssets.recapParfaitGameModeIcon, '#FF73D0', 9),
  grill: bar(Grill, 'GRILL', ImageAssets.recapGrillGameModeIcon, '#FF6AAB', 60),
  convenience: bar(
    Convenience,
    'CONVENIENCE',
    ImageAssets.recapConvenienceGameModeIcon,
    '#00AAFF',
    25,
  ),
  megaMart: bar(MegaMart, 'MEGA_MART', ImageAssets.recapMegaMartGameModeIcon, '#94FA90', 79),
  delivery: bar(Delivery, 'DELIVERY', ImageAssets.recapDeliveryGameModeIcon, '#FF8DF0', 40),
  collab: bar(Collab, 'COLLAB', ImageAssets.recapCollabGameModeIcon, '#D072FF', 12),
  witchPot: bar(WitchPot, 'HALLOWEEN', ImageAssets.recapWitchPotGameModeIcon, '#858FFF', 50),
  hotSpring: bar(HotSpring, 'HOT_SPRING', ImageAssets.recapHotSpringGameModeIcon, '#A9FFDC', 20),
} as const satisfies Record<string, BarConfig>;

export type BarKey = keyof typeof BAR_CONFIGS;

export const UNIQUE_BAR_KEYS = Object.keys(BAR_CONFIGS) as BarKey[];

/** What viewers say when a game drops out, is among the last three, or wins. */
export const chatTypesOf = (key: BarKey) => {
  const { chat } = BAR_CONFIGS[key];
  return {
    winner: CHAT_TYPE_ID[`RECAP_WINNER_${chat}`],
    loser: CHAT_TYPE_ID[`RECAP_DROP_${chat}`],
    top3: CHAT_TYPE_ID[`RECAP_TOP_3_${chat}`],
  };
};

export const looksOf = (key: BarKey): Pick<BarConfig, 'imagePath' | 'color'> => BAR_CONFIGS[key];

/** How high a bar is at evenly spaced moments, from 0 to where it ends. */
export type Heights = readonly number[];

/** The bars in the order in which they start, which also decides between equals. */
export type RaceData = { readonly [Key in BarKey]?: Heights };

const MOMENTS = 8;

/** Chance shapes the way, not its end: a bar may lead for a while and fall back. */
const heightsTo = (target: number): Heights =>
  Array.from({ length: MOMENTS }, (_, i) => {
    const isEnd = i === 0 || i === MOMENTS - 1;
    const noise = isEnd ? 0 : (Math.random() - 0.3) * target * 1.1;
    return Math.max(0, (target * i) / (MOMENTS - 1) + noise);
  });

export const createRaceDataFromApi = (counts: readonly WeightedPlayCount[]): RaceData =>
  Object.fromEntries(
    counts.flatMap(({ awardType, weightedValue }) =>
      UNIQUE_BAR_KEYS.filter((key) => BAR_CONFIGS[key].awardType === awardType).map((key) => [
        key,
        heightsTo(weightedValue),
      ]),
    ),
  );

/** For a server that tells no counts. */
export const createRaceData = (): RaceData =>
  Object.fromEntries(UNIQUE_BAR_KEYS.map((key) => [key, heightsTo(BAR_CONFIGS[key].demoValue)]));
