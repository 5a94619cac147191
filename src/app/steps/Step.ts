import type { Auth } from '../../contexts/AuthContext';
import type { Known, RouteName } from '../../kit/navigation';
import type { PictureSource } from '../../platform/contract';

export type Pictures = readonly (PictureSource | null | undefined)[];
export type Player = Pick<Auth, 'userInfo' | 'homeButtonInfo' | 'eventAttendanceInfo'>;

export interface Step {
  screen: RouteName;
  /** What is seen as soon as it opens. */
  opens: (known: object, player: Player) => Pictures;
  /** What it shows at its end, such as a result. */
  ends: (known: object, player: Player) => Pictures;
  /** Can be used with half of what it opens with: in a tunnel it doesn't wait for the rest. */
  isMenu?: boolean;
  /** Pays a game: it is there at once, and waits for its pictures by itself, with `useIsFurnished`. */
  isResult?: boolean;
}

/** The screens of a game in their order. */
export type Game = readonly Step[];

const nothing = () => [];

export const step = <Name extends RouteName>(
  screen: Name,
  opens: (known: Known<Name>, player: Player) => Pictures = nothing,
  ends: (known: Known<Name>, player: Player) => Pictures = nothing,
): Step => ({ screen, opens, ends });

/** For a screen that opens by itself. */
export const picturesAt = (games: readonly Game[], screen: string, player: Player): Pictures =>
  games
    .flat()
    .find((step) => step.screen === screen)
    ?.opens({}, player) ?? [];

export const menu = <Name extends RouteName>(...parts: Parameters<typeof step<Name>>): Step => ({
  ...step(...parts),
  isMenu: true,
});

export const result = <Name extends RouteName>(...parts: Parameters<typeof step<Name>>): Step => ({
  ...step(...parts),
  isResult: true,
});

/** Without these the screen stays closed. */
export const picturesNeeded = (
  games: readonly Game[],
  screen: string,
  known: object,
  player: Player,
): Pictures =>
  games
    .flat()
    .filter((step) => step.screen === screen && !step.isMenu)
    .flatMap(({ opens }) => opens(known, player));

/** Whatever can be fetched while the player is busy on this screen, the next things first. */
export const picturesAfter = (
  games: readonly Game[],
  screen: string,
  known: object,
  player: Player,
): Pictures =>
  games.flatMap((game) => {
    const now = game.findIndex((step) => step.screen === screen);
    if (now < 0) return [];
    return game
      .slice(now)
      .flatMap(({ opens, ends }, i) => [
        ...(i === 0 ? [] : opens(known, player)),
        ...ends(known, player),
      ]);
  });

/** From Home, each game is one press away: so the first picture of each comes before the second of any. */
export const picturesFromHome = (games: readonly Game[], player: Player): Pictures => {
  const lists = games.map(([first]) => first?.opens({}, player) ?? []);
  const longest = Math.max(0, ...lists.map(({ length }) => length));
  return Array.from({ length: longest }, (_, i) =>
    lists.flatMap((list) => list.slice(i, i + 1)),
  ).flat();
};
