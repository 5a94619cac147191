import type { PopupNotice } from '../../src/api/records';

/** `screen` is the shop tab that a press on the picture opens. */
interface Notice extends Pick<PopupNotice, 'id'> {
  /** "/content/notices/NAME-LANGUAGE.png" */
  name: string;
  /** For streamers who have come this far. */
  fromDay: number;
  screen?: `${PopupNotice['screen']}`;
}

/** The last one that suits the player is shown. Players' devices remember the ids. */
export const notices: Notice[] = [
  { id: 1, name: 'pets', fromDay: 1 },
  { id: 2, name: 'rooms', fromDay: 4, screen: '2' },
];

/** Of the kinds that the game knows: only to be read, or leading to a tab of the shop. */
export const NOTICE_TYPE = { read: 0, shop: 3 };
