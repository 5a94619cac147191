import { streakOf } from '../../attendance/attendance';
import type { DecorKind, Player } from '../../core/player';
import { inSentence, type Words } from '../../core/words';
import { findDecor, petsOf } from '../../decor/wardrobe';
import { fruits } from '../../kitchen/fruits';
import { showOf } from '../showOf';
import type { Line, Place } from './book';

const KINDS = { pet: 'pet', outfit: 'character', room: 'background' } satisfies Partial<
  Record<Place, DecorKind>
>;

/** What viewers know of a player. What isn't known isn't said. */
interface About {
  day: number;
  streak: number;
  words: { [Name in Place]?: Words };
  /** Picture of the pet, the outfit and the room, such as "streamer-room-mint". */
  pictures: Record<keyof typeof KINDS, string>;
}

const pictureOf = (player: Player, kind: DecorKind) =>
  findDecor(kind, player.worn[kind])?.imagePath.match(/([\w-]+)\.\w+$/)?.[1] ?? '';

export const aboutPlayer = (player: Player): About => {
  const nameOf = (kind: DecorKind) => findDecor(kind, player.worn[kind])?.name;
  const small = (name?: Words) => name && inSentence(name);
  const nickname = petsOf(player).nicknames[player.worn.pet];
  const eaten = showOf(player).skewer.at(-1);
  const fruit = small(fruits.find(({ id }) => id === eaten)?.name);
  const streak = streakOf(player);
  return {
    day: player.day,
    streak,
    words: {
      pet: nickname ? { en: nickname } : nameOf('pet'),
      outfit: small(nameOf('character')),
      room: small(nameOf('background')),
      // A skewer has "a cherry".
      fruit: fruit && { ...fruit, en: fruit.en.replace(/ies$/, 'y') },
      day: { en: String(player.day) },
      streak: { en: String(streak) },
      name: player.profile ? { en: player.profile.creatorName } : undefined,
    },
    pictures: {
      pet: pictureOf(player, 'pet'),
      outfit: pictureOf(player, 'character'),
      room: pictureOf(player, 'background'),
    },
  };
};

/** What a line is about: two shows running don't begin with the same. */
export const subjectOf = ({ needs, only }: Line): string | undefined =>
  needs?.[0] ?? Object.keys(only ?? {})[0];

const isPicture = (picture: string, name: string) =>
  picture === name || picture.startsWith(`${name}-`) || picture.endsWith(`-${name}`);

export const fits = ({ needs = [], least = {}, only = {} }: Line, about: About): boolean =>
  needs.every((place) => about.words[place]) &&
  about.day >= (least.day ?? 0) &&
  about.streak >= (least.streak ?? 0) &&
  Object.entries(only).every(([kind, name]) =>
    isPicture(about.pictures[kind as keyof typeof KINDS], name),
  );
