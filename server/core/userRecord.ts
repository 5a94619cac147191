import type { PetMotion, UserInfoAnswer } from '../../src/api/records';
import {
  backgrounds,
  characters,
  type Decor,
  deskItems,
  desks,
  type Pet,
  pets,
} from '../content/decor';
import { translations } from '../content/words';
import type { Player } from './player';

/** Steps of a day: the first show ends day 1. */
export const maxStep = (day: number) => Math.min(day, 3);

const MOTIONS = [
  'idle',
  'tap',
  'picked',
  'shine',
  'before-eating',
  'eating',
  'after-eating',
] as const;

const find = <Thing extends Decor>(things: Thing[], id: number): Thing | undefined =>
  things.find((thing) => thing.id === id);

/** A thing that has left the content since the player put it on: the first one stands in. */
const findOrFirst = (things: Decor[], id: number) => {
  const thing = find(things, id) ?? things[0];
  if (!thing) throw new Error('No decor of this kind');
  return thing;
};

const roomThing = (thing: Decor) => ({
  id: thing.id,
  name: thing.name.en,
  imagePath: thing.imagePath,
  price: thing.price,
  status: 0,
  type: 0,
});

const petMotions = ({ species, extension }: Pet): PetMotion[] =>
  MOTIONS.map((motion, type) => ({
    id: type + 1,
    type,
    motionImage: `/content/pets/${species}-${motion}.${extension}`,
    motionSound: '',
    size: 150,
    width: 360,
    height: 360,
    overlapHeight: 0,
    waterOverlapHeight: 60,
    leftMargin: 0,
    duration: 1500,
  }));

/** The player as the client knows them: `UserInfo`. */
export const userRecord = (player: Player): UserInfoAnswer['userInfo'] => {
  const { worn } = player;
  const character = findOrFirst(characters, worn.character);
  const background = findOrFirst(backgrounds, worn.background);
  const desk = findOrFirst(desks, worn.desk);
  const deskItem = find(deskItems, worn.deskItem);
  const pet = find(pets, worn.pet);
  return {
    uid: player.uid,
    languageId: player.languageId,
    userType: player.userType,
    userCharacter: {
      characterId: character.id,
      character: {
        id: character.id,
        name: character.name.en,
        normalImage: character.imagePath,
        eatingImage: character.imagePath,
        reactionImage: character.imagePath,
        status: 0,
        type: 0,
        characterTranslations: translations(character.name, 'name'),
      },
    },
    userCoin: { amount: player.money, gemAmount: player.gems },
    userStage: {
      stageId: player.day,
      currentStep: player.step,
      stage: { displayName: `Day ${player.day}`, maxStep: maxStep(player.day) },
    },
    userBackground: {
      backgroundId: background.id,
      background: {
        ...roomThing(background),
        effectImages: '',
        backgroundTranslations: translations(background.name, 'name'),
      },
    },
    userDesk: {
      deskId: desk.id,
      desk: { ...roomThing(desk), deskTranslations: translations(desk.name, 'name') },
    },
    userDeskItem: deskItem
      ? {
          deskItemId: deskItem.id,
          deskItem: {
            ...roomThing(deskItem),
            deskItemTranslations: translations(deskItem.name, 'name'),
          },
        }
      : null,
    userPet: pet ? { pet: { id: pet.id, petMotions: petMotions(pet) } } : null,
    userProfile: player.profile,
  };
};
