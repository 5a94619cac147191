/** Whom the search for a guest may find. None of them has a look that players can wear. */
export interface Guest {
  id: number;
  /** Of the pictures "/content/collab/NAME…". */
  name: string;
  /** The name of their own channel, which nobody translates. */
  username: string;
  languageCode: string;
  subCount: number;
  deskItem: string;
  /** Its species. */
  pet?: string;
  /** What they bring for the player to use, by the fruits' pictures. */
  brings: string[];
  /** Their own skewer, from the lowest fruit to the tip. */
  skewer: string[];
  /** Dresses the kitchen of the show. Without one it looks as usual. */
  theme?: 'duet' | 'winter' | 'autumn';
}

export const guests: Guest[] = [
  {
    id: 1,
    name: 'hana',
    username: 'Hana Mochi',
    languageCode: 'en',
    subCount: 48_210,
    deskItem: 'tea-party',
    pet: 'bunny',
    brings: ['cherry', 'peach'],
    skewer: ['strawberry', 'cherry', 'peach', 'strawberry'],
    theme: 'duet',
  },
  {
    id: 2,
    name: 'leo',
    username: 'Captain Leo',
    languageCode: 'en',
    subCount: 31_540,
    deskItem: 'seaside',
    pet: 'dog',
    brings: ['cherry', 'star-fruit'],
    skewer: ['grape', 'cherry', 'peach', 'star-fruit'],
    theme: 'duet',
  },
  {
    id: 3,
    name: 'luna',
    username: '달빛루나',
    languageCode: 'ko',
    subCount: 127_300,
    deskItem: 'space',
    pet: 'cat',
    brings: ['star-fruit', 'blueberry'],
    skewer: ['blueberry', 'grape', 'blueberry', 'star-fruit'],
    theme: 'winter',
  },
  {
    id: 4,
    name: 'haru',
    username: '하루한입',
    languageCode: 'ko',
    subCount: 76_480,
    deskItem: 'bakery',
    pet: 'frog',
    brings: ['melon', 'kiwi'],
    skewer: ['kiwi', 'melon', 'marshmallow', 'kiwi'],
    theme: 'autumn',
  },
  {
    id: 5,
    name: 'coco',
    username: 'Coco Sol',
    languageCode: 'en',
    subCount: 22_870,
    deskItem: 'garden',
    pet: 'duck',
    brings: ['watermelon', 'lemon', 'pineapple'],
    skewer: ['pineapple', 'watermelon', 'lemon'],
    theme: 'duet',
  },
  {
    id: 6,
    name: 'pepper',
    username: 'Sweet Pepper',
    languageCode: 'en',
    subCount: 15_990,
    deskItem: 'games',
    pet: 'hamster',
    brings: ['apple', 'peach'],
    skewer: ['apple', 'tangerine', 'peach', 'apple'],
  },
  {
    id: 7,
    name: 'nori',
    username: '까만김',
    languageCode: 'ko',
    subCount: 203_150,
    deskItem: 'plushies',
    brings: ['blueberry', 'melon'],
    skewer: ['marshmallow', 'blueberry', 'marshmallow', 'banana'],
    theme: 'duet',
  },
  {
    id: 8,
    name: 'pip',
    username: 'Pixel Pip',
    languageCode: 'en',
    subCount: 9_120,
    deskItem: 'music',
    pet: 'dragon',
    brings: ['lemon', 'watermelon'],
    skewer: ['grape', 'lemon', 'kiwi', 'grape', 'strawberry'],
    theme: 'duet',
  },
];
