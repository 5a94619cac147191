import type { PopupNotice } from '../../src/api/records';
import type { Player } from '../core/player';
import { today } from '../core/today';
import { NOTICE_TYPE, notices } from './notices';

const DAY = 86_400_000;

/** One a day at most, and none on the day on which somebody begins. */
export const noticeFor = (player: Player, now: number): PopupNotice | null => {
  const { times, count } = today(player, now);
  const notice = notices.findLast(({ fromDay }) => fromDay <= player.day);
  if (!notice || now - player.since < DAY || times('notice') > 0) return null;
  count('notice');
  const pictureIn = (language: string) => `/content/notices/${notice.name}-${language}.png`;
  return {
    id: notice.id,
    type: notice.screen ? NOTICE_TYPE.shop : NOTICE_TYPE.read,
    screen: (notice.screen ?? '0') as PopupNotice['screen'],
    link: '',
    imagePath: pictureIn('en'),
    popupNoticeTranslations: [{ languageCode: 'ko', imagePath: pictureIn('ko') }],
  };
};
