import { memory } from '../core/player';

/** What the server remembers of a player's live show. Numbers rise, so that no id comes twice. */
export const showOf = memory('liveShow', () => ({
  missions: 0,
  mission: null as { id: number; wish: number; fruit: number; reward: number } | null,
  sponsors: 0,
  sponsor: null as { id: number; reward: number } | null,
  /** What the super chats of the running show are worth. */
  superChats: 0,
  /** Fruit ids of the last one that was eaten. */
  skewer: [] as number[],
  /** The last report, until another show begins. */
  reported: '',
}));
