import type { DecorKind } from '../core/player';
import type { Words } from './words';

/** What the player can wear or put into the room. */
export interface Decor {
  /** Unique within its kind, and saved with the player: never give it to another thing. */
  id: number;
  name: Words;
  imagePath: string;
  /** In money, or in gems for a `gemItem`. 0 for what everybody starts with. */
  price: number;
  gemItem?: true;
}

export interface Pet extends Decor {
  /** Its pictures are named "/content/pets/SPECIES-MOTION.EXTENSION". */
  species: string;
  extension: 'gif' | 'png';
}

export const characters: Decor[] = [
  {
    id: 1,
    name: { en: 'Cosy hoodie', ko: '포근한 후드티' },
    imagePath: '/content/outfits/hoodie.png',
    price: 0,
  },
];

export const backgrounds: Decor[] = [
  {
    id: 1,
    name: { en: 'Strawberry room', ko: '딸기 방' },
    imagePath: '/content/places/streamer-room-strawberry.png',
    price: 0,
  },
];

export const desks: Decor[] = [
  {
    id: 1,
    name: { en: 'Streaming desk', ko: '방송 책상' },
    imagePath: '/content/props/desk.png',
    price: 0,
  },
];

export const deskItems: Decor[] = [
  {
    id: 1,
    name: { en: 'Little things', ko: '작은 소품' },
    imagePath: '/content/props/desk-item.png',
    price: 0,
  },
];

export const pets: Pet[] = [
  {
    id: 1,
    name: { en: 'Pobbi', ko: '뽀삐' },
    species: 'pobbi',
    extension: 'gif',
    imagePath: '/content/pets/pobbi-idle.gif',
    price: 0,
  },
];

export const decor: Record<DecorKind, Decor[]> = {
  character: characters,
  background: backgrounds,
  desk: desks,
  deskItem: deskItems,
  pet: pets,
};
