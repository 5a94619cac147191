import { LanguageId, UserType } from '../../src/api/enums';
import { refuse } from './refuse';

export type DecorKind = 'character' | 'background' | 'desk' | 'deskItem' | 'pet';

interface Answered {
  key: string;
  answer?: object;
}

/** What is saved of one player. A field that may be null starts as null. */
export interface Player {
  uid: number;
  secret: string;
  /** When they signed up. */
  since: number;
  /** When they last opened the game, 0 while it is still open for the first time. */
  loggedIn: number;
  money: number;
  gems: number;
  languageId: number;
  /** As the client last told them: texts and local days follow these. */
  languageCode: string;
  offsetHour: number;
  userType: number;
  day: number;
  step: number;
  profile: { creatorName: string; viewerName: string } | null;
  /** Ids of the decor that the player owns, and of what is in use (0: none). */
  owned: Record<DecorKind, number[]>;
  worn: Record<DecorKind, number>;
  /** What the areas remember, each under its own name: see `memory`. */
  memories: Record<string, object>;
  /** The latest requests that changed something, so that a repeated one gets its first answer. */
  answers: Answered[];
  /** The latest games that were reported. */
  reports: Answered[];
}

export const newPlayer = (uid: number, secret: string): Player => ({
  uid,
  secret,
  since: 0,
  loggedIn: 0,
  money: 3000,
  gems: 10,
  languageId: LanguageId.en,
  languageCode: 'en',
  offsetHour: 0,
  userType: UserType.Default,
  day: 1,
  step: 0,
  profile: null,
  owned: { character: [1], background: [1], desk: [1], deskItem: [1], pet: [1] },
  worn: { character: 1, background: 1, desk: 1, deskItem: 1, pet: 1 },
  memories: {},
  answers: [],
  reports: [],
});

/** The login token. It is the only thing that tells the server who is calling. */
export const tokenFor = ({ uid, secret }: Player) => `${uid}.${secret}`;

const whole = (amount: number) => {
  if (!Number.isSafeInteger(amount) || amount < 0) throw new RangeError(`Not an amount: ${amount}`);
  return amount;
};

export const earnMoney = (player: Player, amount: number) => {
  player.money += whole(amount);
};

export const earnGems = (player: Player, amount: number) => {
  player.gems += whole(amount);
};

/** False, and nothing taken, when the player has less. */
export const payMoney = (player: Player, price: number): boolean => {
  if (player.money < whole(price)) return false;
  player.money -= price;
  return true;
};

export const payGems = (player: Player, price: number): boolean => {
  if (player.gems < whole(price)) return false;
  player.gems -= price;
  return true;
};

/** For what was eaten before it was paid for: the balance may rise or fall, never below 0. */
export const settleMoney = (player: Player, difference: number) => {
  if (!Number.isSafeInteger(difference)) refuse(400, 'Not a whole amount');
  player.money = Math.max(0, player.money + difference);
};

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const kindOf = (value: unknown) => (value === null ? 'nothing' : typeof value);

/** What stands in a list is of one kind: that of the fresh one, where it isn't empty. */
const isListLike = (fresh: unknown[], saved: unknown): boolean => {
  if (!Array.isArray(saved)) return false;
  const kind = kindOf(fresh[0] ?? saved[0]);
  return kind !== 'nothing' && saved.every((item) => kindOf(item) === kind);
};

const mendedField = (fresh: unknown, saved: unknown): unknown => {
  if (fresh === null) return saved ?? null;
  if (isRecord(fresh)) return isRecord(saved) ? { ...saved, ...mended(fresh, saved) } : fresh;
  const fits = Array.isArray(fresh) ? isListLike(fresh, saved) : typeof saved === typeof fresh;
  return fits ? saved : fresh;
};

/** The saved fields, with a fresh one for each that is missing or of another kind. */
export const mended = <Value extends object>(fresh: Value, saved: object): Value =>
  Object.fromEntries(
    Object.entries(fresh).map(([key, value]) => [
      key,
      mendedField(value, (saved as Record<string, unknown>)[key]),
    ]),
  ) as Value;

const isOffset = (hours: number) => Math.abs(hours) <= 14;
const isTime = (ms: number) => !Number.isNaN(new Date(ms).getTime());

/** What must hold for a save beside the kinds of its fields, or the server fails whenever its player asks. */
const conditions: ((player: Player) => boolean)[] = [
  ({ secret }) => secret !== '',
  ({ offsetHour }) => isOffset(offsetHour),
  ({ since }) => isTime(since),
];

export const isSound = (saved: object): boolean => {
  const player = mended(newPlayer(0, ''), saved);
  return conditions.every((holds) => holds(player));
};

/** A player from a save, also from one that isn't sound where there is no better one. */
export const restored = (fresh: Player, saved: object): Player => {
  const player = mended(fresh, saved);
  return {
    ...player,
    offsetHour: isOffset(player.offsetHour) ? player.offsetHour : fresh.offsetHour,
    since: isTime(player.since) ? player.since : fresh.since,
  };
};

/** Memories that were mended since their player was read: from then on they are one object. */
const mendedMemories = new WeakSet<object>();

/**
 * What one area remembers of a player:
 *
 *     const kitchenOf = memory('kitchen', () => ({ fruits: [1, 2, 3] }));
 *     kitchenOf(player).fruits.push(4);
 *
 * `isPossible` keeps out what the area can't work with, such as a level that there isn't.
 */
export const memory = <Value extends object>(
  name: string,
  fresh: () => Value,
  isPossible?: (value: Value) => boolean,
) => {
  const read = (player: Player) => mended(fresh(), player.memories[name] ?? {});
  if (isPossible) conditions.push((player) => isPossible(read(player)));
  return (player: Player): Value => {
    const saved = player.memories[name];
    if (saved && mendedMemories.has(saved)) return saved as Value;
    const found = read(player);
    const value = isPossible?.(found) === false ? fresh() : found;
    mendedMemories.add(value);
    player.memories[name] = value;
    return value;
  };
};
