import type { HomeButtonInfo } from '../../src/api/HomeButtonInfo';
import type { PopupNotice } from '../../src/api/records';
import { memory, type Player } from '../core/player';
import { today } from '../core/today';
import { languagesOf } from '../core/words';
import { type Notice, notices } from './notices';

const DAY = 86_400_000;

/** Of the kinds that the game knows: only to be read, or leading to a tab of the shop. */
const TYPE = { read: 0, shop: 3 };

const noticesOf = memory('notices', () => ({ shown: [] as number[] }));

const suits = ({ id, fromDay, needs }: Notice, player: Player, buttons: HomeButtonInfo) =>
  fromDay <= player.day && (!needs || needs in buttons) && !noticesOf(player).shown.includes(id);

/**
 * One a day at most, each once, and none on the day on which somebody begins. It comes after the day's first
 * show: the morning has its presents.
 */
export const noticeFor = (
  player: Player,
  now: number,
  buttons: HomeButtonInfo,
): PopupNotice | null => {
  const { times, count } = today(player, now);
  if (now - player.since < DAY || times('show') === 0 || times('notice') > 0) return null;
  const notice = notices.find((one) => suits(one, player, buttons));
  if (!notice) return null;
  count('notice');
  noticesOf(player).shown.push(notice.id);
  const pictureIn = (language: string) => `/content/notices/${notice.name}-${language}.webp`;
  return {
    id: notice.id,
    type: notice.screen ? TYPE.shop : TYPE.read,
    screen: (notice.screen ?? '0') as PopupNotice['screen'],
    link: '',
    imagePath: pictureIn('en'),
    popupNoticeTranslations: languagesOf(notice.title).map((languageCode) => ({
      languageCode,
      imagePath: pictureIn(languageCode),
    })),
  };
};
