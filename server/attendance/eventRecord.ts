import type { AttendanceEvent, AttendanceReward } from '../../src/api/AttendanceAPI';
import type { Player } from '../core/player';
import { translations, wordsFor } from '../core/words';
import type { Gift } from '../presents/gifts';
import { giftFor } from '../presents/give';
import { shownGift } from '../presents/shownGift';
import type { Event } from './events';

const EVENT_ID = { anniversary: 1, spring: 2, summer: 3, autumn: 4, winter: 5 };

/** On the board the plain tile is the day that is still to come, in the letter the stamped one is "active". */
const looksOf = (name: Event['name'], day: number) => {
  const [plain, stamped] =
    name === 'anniversary'
      ? [`letter-day-${day}`, `letter-day-${day}-stamped`]
      : [`${name}-day-${day}`, `${name}-day-${day}-claimed`];
  const [activeImage, inactiveImage] = name === 'anniversary' ? [stamped, plain] : [plain, stamped];
  return {
    activeImage: `/content/calendar/${activeImage}.webp`,
    inactiveImage: `/content/calendar/${inactiveImage}.webp`,
    rewardBackground: name === 'anniversary' ? '' : `/content/calendar/${name}-prize-ground.webp`,
  };
};

export const rewardRecord = (
  { languageCode }: Player,
  { name: event, progress }: Event,
  day: number,
  gift: Gift,
): AttendanceReward => {
  const { type, amount, name, picture } = shownGift(gift);
  return {
    id: day,
    day,
    attendanceEventId: EVENT_ID[event],
    type,
    amount,
    name: wordsFor(name, languageCode),
    ...('id' in gift && { [`${gift.kind}Translations`]: translations(name, 'name') }),
    ...looksOf(event, day),
    rewardImage: picture,
    userAttendanceRewards: day <= progress.claimed ? [{ day }] : [],
  };
};

/** What comes on top follows the day's own present. */
const bonusRecords = (player: Player, event: Event, day: number) => {
  const amount = event.bonuses[day];
  if (!amount) return [];
  return [{ ...rewardRecord(player, event, day, { kind: 'money', amount }), id: 100 + day }];
};

const BOARD_PICTURES = {
  backgroundImage: 'board',
  todayArrowImage: 'arrow',
  stampStickImage: 'stamp-stick',
  receiveBtnImage: 'receive',
  closeBtnImage: 'close',
  confirmBtnImage: 'confirm',
} as const;

const picturesOf = (name: Event['name']) =>
  Object.fromEntries(
    Object.entries(BOARD_PICTURES).map(([field, file]) => [
      field,
      name === 'anniversary' ? '' : `/content/calendar/${name}-${file}.webp`,
    ]),
  ) as Record<keyof typeof BOARD_PICTURES, string>;

export const eventRecord = (player: Player, event: Event): AttendanceEvent => ({
  ...picturesOf(event.name),
  attendanceRewards: event.days.flatMap((gift, i) => [
    rewardRecord(player, event, i + 1, i < event.progress.claimed ? gift : giftFor(player, gift)),
    ...bonusRecords(player, event, i + 1),
  ]),
});
