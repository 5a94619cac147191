import { PetMotionType } from '../../src/api/enums';
import type { Background, Character, Desk, DeskItem, PetMotion } from '../../src/api/records';
import { type DecorKind, memory, type Player } from '../core/player';
import { translations } from '../core/words';
import { type Decor, decor, type Pet, type Room } from './decor';

/** What the player called the pets, and when they came, by the pet's id. */
export const petsOf = memory('pets', () => ({
  nicknames: {} as Record<number, string>,
  adopted: {} as Record<number, number>,
}));

export const findDecor = (kind: DecorKind, id: number): Decor | undefined =>
  decor[kind].find((thing) => thing.id === id);

export const owns = (player: Player, kind: DecorKind, id: number) =>
  player.owned[kind].includes(id);

/** False when the player had it already. */
export const giveDecor = (player: Player, kind: DecorKind, id: number, now: number): boolean => {
  if (owns(player, kind, id)) return false;
  player.owned[kind].push(id);
  if (kind === 'pet') petsOf(player).adopted[id] = now;
  return true;
};

const common = ({ id, name, price }: Decor) => ({ id, name: name.en, price, status: 0, type: 0 });

const characterRecord = (thing: Decor): Character => ({
  ...common(thing),
  normalImage: thing.imagePath,
  eatingImage: thing.imagePath,
  reactionImage: thing.imagePath,
  characterTranslations: translations(thing.name, 'name'),
});

const backgroundRecord = (thing: Room): Background => ({
  ...common(thing),
  imagePath: thing.imagePath,
  effectImages: (thing.particles ?? []).join(),
  lights: thing.lights,
  backgroundTranslations: translations(thing.name, 'name'),
});

const deskRecord = (thing: Decor): Desk => ({
  ...common(thing),
  imagePath: thing.imagePath,
  deskTranslations: translations(thing.name, 'name'),
});

const deskItemRecord = (thing: Decor): DeskItem => ({
  ...common(thing),
  imagePath: thing.imagePath,
  deskItemTranslations: translations(thing.name, 'name'),
});

/** The pictures of a pet. It calls when it is touched. */
const MOTIONS = [
  { type: PetMotionType.Default, picture: 'idle' },
  { type: PetMotionType.Tap, picture: 'tap', calls: true },
  { type: PetMotionType.Tap, picture: 'tap-again' },
  { type: PetMotionType.Picked, picture: 'picked', calls: true },
  { type: PetMotionType.Shine, picture: 'shine' },
  { type: PetMotionType.BeforeEating, picture: 'before-eating' },
  { type: PetMotionType.Eating, picture: 'eating' },
  { type: PetMotionType.AfterEatingImage, picture: 'after-eating' },
];

const petMotions = ({ id, species }: Pet): PetMotion[] =>
  MOTIONS.map(({ type, picture, calls }, i) => ({
    id: id * 10 + i,
    type,
    motionImage: `/content/pets/${species}-${picture}.webp`,
    motionSound: calls ? `/content/pets/${species}.mp3` : '',
    size: 128,
    width: 360,
    height: 360,
    // It stands a little in front of the desk's far edge.
    overlapHeight: 112,
    waterOverlapHeight: 86,
    leftMargin: -10,
    duration: 1760,
  }));

const petRecord = (pet: Pet) => ({ id: pet.id, petMotions: petMotions(pet) });

/** Somebody else's pet. */
export const petOfSpecies = (species: string) =>
  decor.pet.filter((pet) => pet.species === species).map(petRecord);

/** How every pet looks when it has been fed: what a food for pets names. */
export const afterEatingMotions = decor.pet
  .flatMap(petMotions)
  .filter(({ type }) => type === 6)
  .map(({ id }) => ({ petMotionId: id }));

/** A thing of the room that has left the content: the first one stands in for it. */
const inUse = (player: Player, kind: DecorKind): Decor => {
  const thing = findDecor(kind, player.worn[kind]) ?? decor[kind][0];
  if (!thing) throw new Error(`No ${kind} at all`);
  return thing;
};

/** How the player looks, as `UserInfo` holds it. */
export const lookOf = (player: Player) => {
  const character = characterRecord(inUse(player, 'character'));
  const background = backgroundRecord(inUse(player, 'background'));
  const desk = deskRecord(inUse(player, 'desk'));
  const deskItem = findDecor('deskItem', player.worn.deskItem);
  const pet = decor.pet.find(({ id }) => id === player.worn.pet);
  return {
    userCharacter: { characterId: character.id, character },
    userBackground: { backgroundId: background.id, background },
    userDesk: { deskId: desk.id, desk },
    userDeskItem: deskItem ? { deskItemId: deskItem.id, deskItem: deskItemRecord(deskItem) } : null,
    userPet: pet ? { pet: petRecord(pet) } : null,
  };
};

/** A thing as quests and gifts show it: its picture and translations are named after its kind. */
export const rewardRecords = {
  character: characterRecord,
  background: backgroundRecord,
  desk: deskRecord,
  deskItem: deskItemRecord,
  pet: (thing: Decor) => ({
    ...common(thing),
    thumbImage: thing.imagePath,
    petTranslations: translations(thing.name, 'name'),
  }),
} satisfies Record<DecorKind, (thing: Decor) => object>;
