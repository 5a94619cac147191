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
  /** Can't be bought: a quest, a code or an event gives it. */
  reward?: true;
}

export interface Background extends Decor {
  /** Pictures of what drifts through the room. */
  particles?: string[];
}

export interface Pet extends Decor {
  /** Its pictures are named "/content/pets/SPECIES-MOTION.webp", its voice "SPECIES.mp3". */
  species: string;
}

const characters: Decor[] = [
  {
    id: 1,
    name: { en: 'Streaming hoodie', ko: '방송용 후드티' },
    imagePath: '/content/outfits/hoodie.png',
    price: 0,
  },
  {
    id: 2,
    name: { en: 'School uniform', ko: '교복' },
    imagePath: '/content/outfits/uniform.png',
    price: 1500,
  },
  {
    id: 3,
    name: { en: 'Starry pyjamas', ko: '별빛 잠옷' },
    imagePath: '/content/outfits/pyjamas.png',
    price: 2400,
  },
  {
    id: 4,
    name: { en: 'Duckling raincoat', ko: '오리 우비' },
    imagePath: '/content/outfits/raincoat.png',
    price: 3600,
  },
  {
    id: 5,
    name: { en: 'Winter coat', ko: '겨울 코트' },
    imagePath: '/content/outfits/winter.png',
    price: 5000,
  },
  {
    id: 6,
    name: { en: 'Bear costume', ko: '곰돌이 옷' },
    imagePath: '/content/outfits/bear.png',
    price: 8000,
  },
  {
    id: 7,
    name: { en: 'Star wizard', ko: '별의 마법사' },
    imagePath: '/content/outfits/wizard.png',
    price: 12000,
  },
  {
    id: 8,
    name: { en: 'Sailor suit', ko: '세일러복' },
    imagePath: '/content/outfits/sailor.png',
    price: 20,
    gemItem: true,
  },
  {
    id: 9,
    name: { en: 'Party princess', ko: '파티 공주' },
    imagePath: '/content/outfits/party.png',
    price: 30,
    gemItem: true,
  },
  {
    id: 10,
    name: { en: 'Pastry chef', ko: '파티시에' },
    imagePath: '/content/outfits/chef.png',
    price: 0,
    reward: true,
  },
];

/** What drifts through a room: there are two of each kind. */
const particles = (kind: string) => [1, 2].map((n) => `/content/particles/${kind}-${n}.png`);

const backgrounds: Background[] = [
  {
    id: 1,
    name: { en: 'Strawberry room', ko: '딸기 방' },
    imagePath: '/content/places/streamer-room-strawberry.png',
    price: 0,
  },
  {
    id: 2,
    name: { en: 'Mint room', ko: '민트 방' },
    imagePath: '/content/places/streamer-room-mint.png',
    price: 2400,
  },
  {
    id: 3,
    name: { en: 'Sunset room', ko: '노을 방' },
    imagePath: '/content/places/streamer-room-sunset.png',
    price: 5200,
  },
  {
    id: 4,
    name: { en: 'Seaside room', ko: '바닷가 방' },
    imagePath: '/content/places/streamer-room-seaside.png',
    price: 6800,
    particles: particles('bubble'),
  },
  {
    id: 5,
    name: { en: 'Tree house', ko: '나무 위의 집' },
    imagePath: '/content/places/streamer-room-treehouse.png',
    price: 8400,
    particles: particles('leaf'),
  },
  {
    id: 6,
    name: { en: 'Snowy cabin', ko: '눈 덮인 오두막' },
    imagePath: '/content/places/streamer-room-cabin.png',
    price: 10500,
    particles: particles('snow'),
  },
  {
    id: 7,
    name: { en: 'Midnight tower', ko: '한밤의 탑' },
    imagePath: '/content/places/streamer-room-midnight.png',
    price: 25,
    gemItem: true,
    particles: particles('star'),
  },
  {
    id: 8,
    name: { en: 'Candy castle', ko: '사탕 성' },
    imagePath: '/content/places/streamer-room-candy.png',
    price: 35,
    gemItem: true,
    particles: particles('heart'),
  },
];

const desks: Decor[] = [
  {
    id: 1,
    name: { en: 'Picnic desk', ko: '피크닉 책상' },
    imagePath: '/content/props/desk.png',
    price: 0,
  },
  {
    id: 2,
    name: { en: 'Strawberry desk', ko: '딸기 책상' },
    imagePath: '/content/props/desk-strawberry.png',
    price: 1200,
  },
  {
    id: 3,
    name: { en: 'Lemonade desk', ko: '레모네이드 책상' },
    imagePath: '/content/props/desk-lemonade.png',
    price: 2000,
  },
  {
    id: 4,
    name: { en: 'Seaside desk', ko: '바닷가 책상' },
    imagePath: '/content/props/desk-seaside.png',
    price: 3200,
  },
  {
    id: 5,
    name: { en: 'Log desk', ko: '통나무 책상' },
    imagePath: '/content/props/desk-lumber.png',
    price: 4600,
  },
  {
    id: 6,
    name: { en: 'Starlight desk', ko: '별빛 책상' },
    imagePath: '/content/props/desk-starlight.png',
    price: 18,
    gemItem: true,
  },
];

const deskItems: Decor[] = [
  {
    id: 1,
    name: { en: 'Streaming set', ko: '방송 장비 세트' },
    imagePath: '/content/props/desk-item.webp',
    price: 0,
  },
  {
    id: 2,
    name: { en: 'Tea party', ko: '티 파티' },
    imagePath: '/content/props/desk-item-tea-party.png',
    price: 1600,
  },
  {
    id: 3,
    name: { en: 'Little garden', ko: '작은 정원' },
    imagePath: '/content/props/desk-item-garden.png',
    price: 2600,
  },
  {
    id: 4,
    name: { en: 'Plush friends', ko: '인형 친구들' },
    imagePath: '/content/props/desk-item-plushies.png',
    price: 3900,
  },
  {
    id: 5,
    name: { en: 'Treasure', ko: '보물' },
    imagePath: '/content/props/desk-item-treasure.png',
    price: 22,
    gemItem: true,
  },
];

const pet = (
  id: number,
  species: string,
  name: Words,
  sale: Pick<Decor, 'price' | 'gemItem' | 'reward'>,
): Pet => {
  const imagePath = `/content/pets/${species}-idle.webp`;
  return { id, species, name, imagePath, ...sale };
};

const pets: Pet[] = [
  pet(1, 'pobbi', { en: 'Pobbi', ko: '뽀삐' }, { price: 0 }),
  pet(2, 'hamster', { en: 'Hamster', ko: '햄스터' }, { price: 3000 }),
  pet(3, 'duck', { en: 'Duckling', ko: '아기 오리' }, { price: 4500 }),
  pet(4, 'frog', { en: 'Frog', ko: '개구리' }, { price: 6000 }),
  pet(5, 'dog', { en: 'Puppy', ko: '강아지' }, { price: 9000 }),
  pet(6, 'cat', { en: 'Kitten', ko: '아기 고양이' }, { price: 12000 }),
  pet(7, 'penguin', { en: 'Penguin', ko: '펭귄' }, { price: 25, gemItem: true }),
  pet(8, 'dragon', { en: 'Baby dragon', ko: '아기 용' }, { price: 40, gemItem: true }),
  pet(9, 'bunny', { en: 'Bunny', ko: '토끼' }, { price: 0, reward: true }),
];

export const decor = {
  character: characters,
  background: backgrounds,
  desk: desks,
  deskItem: deskItems,
  pet: pets,
} satisfies Record<DecorKind, Decor[]>;
