import type { AdventCalendarDay, AdventCalendarInfo } from '../../api/AdventCalendarAPI';
import { Translator } from '../../i18n/Translator';
import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { cfImage } from '../../kit/utils/cfImage';
import { ASSET_HOST } from '../../platform/settings';
import { DOOR_WIDTH, HOUSE_DOOR } from './doorSizes';

const hosted = (name: string) => `${ASSET_HOST}/adventCalendar/${name}.png`;

export const EXIT = hosted('advent_exit_2025');
export const SNOW_GROUND = hosted('snow_ground_2');
export const STAIRS = hosted('stair_2');
export const TRAIN = hosted('train_1');
export const SNOWMAN = hosted('snowman');

export const TODAY_ARROW = `${ASSET_HOST}/adventcalendar/2023/today_arrow_.gif`;
export const SNOWFLAKES = [1, 2, 3, 4, 5, 6].map(
  (number) => `${ASSET_HOST}/adventcalendar/2023/snow_${number}.png`,
);

const TITLES = ['ko', 'ja', 'tw'];

/** The name of the calendar is drawn in some languages, and in English for all others. */
export const titlePicture = () => {
  const { locale } = Translator;
  return hosted(`advent_title_2025_${TITLES.includes(locale) ? locale : 'en'}`);
};

/** A door in the house. */
export const pictureOf = ({ time, rewarded, ...day }: AdventCalendarDay) => {
  if (time === 'future') return day.closedImagePath;
  if (rewarded) return day.openedImagePath;
  return time === 'today' ? day.activatedImagePath : day.closedImagePath;
};

/** All that opening a door shows. */
export const doorPictures = (day: AdventCalendarDay) => [
  day.modalClosedImagePath,
  day.modalOpenedImagePath,
  cfImage(day.rewardImage, { width: DOOR_WIDTH }),
  ImageAssets.calendarConfirmBtn,
  cfImage(day.openedImagePath, HOUSE_DOOR),
];

/** What stands around the house in every year. */
export const gardenPictures = () => [
  titlePicture(),
  EXIT,
  TODAY_ARROW,
  SNOW_GROUND,
  STAIRS,
  TRAIN,
  SNOWMAN,
];

/** The door that waits for the player today. */
export const todaysDoor = ({ adventCalendarDays }: AdventCalendarInfo) =>
  adventCalendarDays.find(({ time, rewarded }) => time === 'today' && !rewarded);

/** The house with all its doors, under the addresses at which they are drawn. */
export const housePictures = (calendar: AdventCalendarInfo) => [
  cfImage(calendar.backgroundImagePath, { height: SCREEN_HEIGHT }),
  cfImage(calendar.calendarImagePath, { height: SCREEN_HEIGHT }),
  ...calendar.adventCalendarDays.map((day) => cfImage(pictureOf(day), HOUSE_DOOR)),
  ...gardenPictures(),
  // Most players have come for it.
  todaysDoor(calendar)?.modalClosedImagePath,
];
