import { Type } from 'typebox';
import type { CollabInfo, CostumePreset } from '../../src/api/CollabAPI';
import { type Area, get, report } from '../core/area';
import { draw, pick } from '../core/chance';
import { earnMoney, type Player } from '../core/player';
import { refuse } from '../core/refuse';
import { finishShow, payRoulette } from '../core/shows';
import { petOfSpecies } from '../decor/wardrobe';
import { type Fruit, fruits } from '../kitchen/fruits';
import { fruitRecord, newIdOf, ownsFruit } from '../kitchen/kitchen';
import { noteDone } from '../quest/progress';
import { goOn } from '../user/userRecord';
import { beginCollab, type CollabShow, closeCollab, collabOf } from './collabShows';
import { type Guest, guests } from './guests';
import { collabTheme } from './theme';

/** Nobody who can be dressed by players has such a number. */
const FIRST_CHARACTER = 100;
/** So many cards fly by in the search. Each is a room and a streamer to fetch before it begins. */
const CARDS = 6;

const presetOf = ({ id, name, deskItem, pet, ...guest }: Guest): CostumePreset => ({
  id,
  characterId: FIRST_CHARACTER + id,
  character: { normalImage: `/content/collab/${name}.webp` },
  background: { id: FIRST_CHARACTER + id, imagePath: `/content/collab/${name}-room.webp` },
  desk: { imagePath: `/content/collab/${name}-desk.webp` },
  deskItem: { imagePath: `/content/props/desk-item-${deskItem}.webp` },
  costumePresetPets: petOfSpecies(pet ?? '').map((record) => ({ pet: record })),
  username: guest.username,
  languageCode: guest.languageCode,
  subCount: guest.subCount,
});

const fruitsNamed = (pictures: readonly string[]): Fruit[] =>
  pictures.flatMap((picture) => fruits.find((fruit) => fruit.picture === picture) ?? []);

/** Their own skewer, or one that the guest's fruits are on. */
const mayThread = (player: Player, show: CollabShow, newId: number) => {
  const fruit = fruits.find((each) => newIdOf(each) === newId);
  return fruit !== undefined && (show.lent.includes(fruit.id) || ownsFruit(player, fruit));
};

/** A live show together with another streamer. */
export const collab: Area = {
  path: '/collab',
  routes: [
    get('/info', {}, ({ player, random }): { collabInfo: CollabInfo } => {
      const { lastGuest } = collabOf(player);
      const guest = pick(
        guests.filter(({ id }) => id !== lastGuest),
        random,
      );
      const others = guests.filter((other) => other !== guest);
      const candidates = [guest, ...draw(others, CARDS - 1, random)];
      const brings = fruitsNamed(guest.brings);
      const show = beginCollab(
        player,
        guest.id,
        brings.map(({ id }) => id),
      );
      return {
        collabInfo: {
          showId: show.id,
          candidateCostumePresets: draw(candidates, CARDS, random).map(presetOf),
          selectedCostumePreset: presetOf(guest),
          guestFruits: brings.map((fruit) => ({ id: newIdOf(fruit) })),
          glacettePresetFruits: fruitsNamed(guest.skewer).map((fruit) =>
            fruitRecord(player, fruit),
          ),
          selectedTheme: guest.theme ? collabTheme(guest.theme) : null,
        },
      };
    }),

    report(
      '/endEat',
      {
        fruitIds: Type.Array(Type.Integer(), { minItems: 1, maxItems: 10 }),
        showId: Type.Integer(),
      },
      ({ player, input, now }) => {
        const show = collabOf(player).shows.find(({ id }) => id === input.showId);
        if (!show) return refuse(409, 'No such show is running');
        if (!input.fruitIds.every((id) => mayThread(player, show, id)))
          return refuse(400, 'Nobody has brought such a fruit');
        closeCollab(player, show);
        if (!finishShow(player, 'collab', now)) return { showStageIncrease: false };
        const { day } = player;
        earnMoney(player, show.money);
        goOn(player);
        noteDone(player, 'collab', 'play', input.fruitIds);
        return { showStageIncrease: player.day > day };
      },
    ),

    report('/reward', {}, ({ player }) => ({ isValid: payRoulette(player, 1) })),
  ],
};
