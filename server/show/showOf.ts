import { memory, type Player } from '../core/player';
import { takeTurn } from '../core/shows';

/** Reports may wait on the device while further shows are played. */
const KEPT = 10;

export interface Show {
  id: number;
  /** What its super chats are worth. They are paid with its report. */
  superChats: number;
  /** Somebody offers money, and hasn't paid it. */
  hasSponsor: boolean;
  /** A friend's gift that is eaten in it. */
  gift: string;
  isMissionPaid: boolean;
  /** Something was paid for it: the rest will be, too. */
  isPaid: boolean;
}

/** What the server remembers of a player's live shows. Numbers rise, so that no id comes twice. */
export const showOf = memory('liveShow', () => ({
  missions: 0,
  mission: null as { id: number; wish: number; fruit: number; reward: number } | null,
  begun: 0,
  /** The latest shows that haven't been reported. */
  shows: [] as Show[],
  /** Opened since the latest show began. */
  gift: '',
  /** Fruit ids of the last one that was eaten. */
  skewer: [] as number[],
}));

const newShow = (id: number): Show => ({
  id,
  superChats: 0,
  hasSponsor: false,
  gift: '',
  isMissionPaid: false,
  isPaid: false,
});

export const beginShow = (player: Player, superChats = 0): Show => {
  const memory = showOf(player);
  memory.begun += 1;
  const show = { ...newShow(memory.begun), superChats, gift: memory.gift };
  memory.gift = '';
  memory.shows = [...memory.shows, show].slice(-KEPT);
  return show;
};

/** The show that is running. The server may not have heard of its start. */
export const currentShow = (player: Player): Show => {
  const { shows, begun } = showOf(player);
  const latest = shows.at(-1);
  return latest?.id === begun ? latest : beginShow(player);
};

/** Takes the show out of those that wait for their report. Without an id nothing is known of it. */
export const endShow = (player: Player, id: number | undefined): Show => {
  const memory = showOf(player);
  const show = memory.shows.find((each) => each.id === id);
  memory.shows = memory.shows.filter((each) => each !== show);
  return show ?? newShow(0);
};

/** False for more shows than anybody can play. */
export const isPayable = (player: Player, show: Show, now: number): boolean => {
  show.isPaid ||= takeTurn(player, now);
  return show.isPaid;
};
