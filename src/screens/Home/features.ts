import type { QuestTaskArea } from '../../api/enums';
import type { HomeButtonInfo, HomeButtonKey } from '../../api/HomeButtonInfo';
import { QUEST_GAMES } from '../../api/questGames';
import { ofThisYear } from '../../i18n/ofThisYear';
import { type PlainKey, Translator } from '../../i18n/Translator';
import type { RouteName } from '../../kit/navigation';
import { Reports } from '../../platform/reports';

export interface Feature {
  /** On while the server sends its entry. */
  key: HomeButtonKey;
  label: PlainKey;
  /** Its second line, which tells it from another feature of the same name. */
  tag?: PlainKey;
  route: RouteName;
  /** What its opening is reported as. */
  report?: () => void;
}

const enter = (name: string, attributes?: object) => () =>
  Reports.attribution(name, { ...attributes });

/** In the order in which they stand on screen. */
export const LEFT_FEATURES: readonly Feature[] = [
  {
    key: 'deliveryGame',
    label: 'DeliveryGameButtonText',
    route: 'DeliveryOrder',
    report: () => Reports.event('home_delivery_button_click'),
  },
  { key: 'convenienceGame', label: 'ConvenienceGameButtonText', route: 'ConvenienceStand' },
  { key: 'lunch', label: 'LunchIconText', route: 'LunchScoop' },
  { key: 'parfait', label: 'Parfait', route: 'ParfaitStack' },
  { key: 'christmasMarket2025', label: 'ChristmasIconText', route: 'ChristmasStand' },
  { key: 'grill', label: 'RoastIconText', route: 'GrillScoop' },
  { key: 'recap', label: 'RecapIconText', route: 'RecapIntro' },
  {
    key: 'camping',
    label: 'CampingIconText',
    route: 'GrillScoop',
    report: enter('Camping_enter', { action: 'camping' }),
  },
  {
    key: 'miniMart',
    label: 'ConvenienceGameButtonText',
    tag: 'FreeNoticeText',
    route: 'MiniMartStand',
  },
];

export const RIGHT_FEATURES: readonly Feature[] = [
  { key: 'fanSignGame', label: 'FanSignGameButtonText', route: 'FanSignGameIntro' },
  { key: 'moleGame', label: 'MoleGameIconText', route: 'MoleGame' },
  { key: 'categorizeGame', label: 'MiniGame', route: 'CategorizeGame' },
  {
    key: 'tycoonGame',
    label: 'TycoonGameButtonText',
    route: 'TycoonGame',
    report: () => Reports.event('home_tycoon_game_button_click'),
  },
  {
    key: 'hotSpring',
    label: 'HotSpringIconText',
    route: 'HotSpringLobby',
    report: enter('HotSpring_enter'),
  },
  { key: 'puzzle', label: 'Puzzle', route: 'Puzzle' },
  {
    key: 'catchPobbi',
    label: 'CatchphotoGameHomeButton',
    route: 'CatchPhotoGameLoading',
  },
  {
    key: 'adventCalendar2025',
    label: 'AdventCalendarIconText',
    route: 'AdventCalendar',
    report: enter('Advent_calendar_enter'),
  },
];

export const labelOf = ({ label, tag }: Feature) =>
  [ofThisYear(Translator.t(label)), tag && Translator.t(tag)].filter(Boolean).join('\n');

const FEATURES = [...LEFT_FEATURES, ...RIGHT_FEATURES];

/** What the server has switched on. */
export const isOn = ({ key }: Feature, info: HomeButtonInfo) => info[key] !== undefined;

/** Which feature a quest step leads to: the first one that is on. */
export const featureOfQuest = (area: QuestTaskArea, info: HomeButtonInfo) =>
  (QUEST_GAMES[area] ?? [])
    .map((key) => FEATURES.find((feature) => feature.key === key))
    .find((feature) => feature && isOn(feature, info));
