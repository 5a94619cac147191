import { memory, type Player } from '../core/player';

/** Reports may wait on the device while further shows are played. */
const KEPT = 10;

/** So many super chats fit into one show. Whoever asks for more hears chat without money. */
const MOST_SUPER_CHATS = 3;

export interface CollabShow {
  id: number;
  /** What the guest has brought, as ids of the kitchen. */
  lent: number[];
  /** What the super chats so far are worth. They are paid with its report. */
  money: number;
  superChats: number;
}

/** What the server remembers of a player's shows with guests. */
export const collabOf = memory('collab', () => ({
  begun: 0,
  lastGuest: 0,
  /** The latest shows that haven't been reported. */
  shows: [] as CollabShow[],
}));

export const beginCollab = (player: Player, guest: number, lent: number[]): CollabShow => {
  const collab = collabOf(player);
  collab.begun += 1;
  collab.lastGuest = guest;
  const show = { id: collab.begun, lent, money: 0, superChats: 0 };
  collab.shows = [...collab.shows, show].slice(-KEPT);
  return show;
};

/** The show that is on now, if its viewers may still send money. */
export const tillOf = (player: Player): CollabShow | undefined => {
  const show = collabOf(player).shows.at(-1);
  return show && show.superChats < MOST_SUPER_CHATS ? show : undefined;
};

export const closeCollab = (player: Player, show: CollabShow) => {
  const collab = collabOf(player);
  collab.shows = collab.shows.filter((each) => each !== show);
};
