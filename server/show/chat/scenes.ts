import { CHAT_TYPE_ID } from '../../../src/api/enums';
import type { Part } from './choose';

interface Scene {
  parts: Part[];
  /** From the third day on, in place of `parts`: who knows the game wants to go on. */
  laterParts?: Part[];
  /** With money. One of them joins now and then; the server pays it when the show is reported. */
  superChats?: string[];
  /** These lines are the streamer's own. */
  byStreamer?: true;
}

const ABOUT_PLAYER: Part = { from: ['knowing', 'noticing'], count: 1 };

/** What a show gets for each of its situations: a new one is a row here and a group in `lines.json`. */
export const scenes: { [Situation in CHAT_TYPE_ID]?: Scene } = {
  [CHAT_TYPE_ID.LIVE_START]: { parts: [{ from: ['streamer'], count: 1 }], byStreamer: true },
  [CHAT_TYPE_ID.BEFORE_START]: {
    parts: [{ from: ['opening'], count: 3 }, ABOUT_PLAYER],
    laterParts: [ABOUT_PLAYER],
  },
  [CHAT_TYPE_ID.BEFORE_EAT]: {
    parts: [{ from: ['table'], count: 4 }, ABOUT_PLAYER],
    superChats: ['superChat'],
  },
  // The game draws some forty of these during a show, the unread ones first.
  [CHAT_TYPE_ID.EATING_START]: { parts: [{ from: ['eating'], count: 45, oldest: true }] },
  [CHAT_TYPE_ID.EATING_PAUSE]: { parts: [{ from: ['pause'], count: 15, oldest: true }] },
  [CHAT_TYPE_ID.AFTER_EAT]: {
    parts: [{ from: ['farewell'], count: 4 }, ABOUT_PLAYER],
    superChats: ['superChat'],
  },
  [CHAT_TYPE_ID.COLLAB_USER_INTRO]: { parts: [{ from: ['collabPlayer'], count: 1 }] },
  [CHAT_TYPE_ID.COLLAB_GUEST_INTRO]: { parts: [{ from: ['collabGuest'], count: 1 }] },
  [CHAT_TYPE_ID.COLLAB_FAN_INTRO]: { parts: [{ from: ['collabFans'], count: 4 }] },
  // Asked for again and again: what the player says meanwhile waits until these have been read.
  [CHAT_TYPE_ID.COLLAB_EATING]: {
    parts: [{ from: ['collabEating'], count: 7, oldest: true }],
    superChats: ['superChat', 'collabSuperChat'],
  },
};
