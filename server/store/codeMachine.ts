const file = (name: string) => `/content/machine/${name}.webp`;

const PRIZES = [
  ['character', 'Character'],
  ['background', 'Background'],
  ['money', 'Money'],
  ['desk-item', 'DeskItem'],
  ['desk', 'Desk'],
  ['pet', 'Pet'],
  ['gift', 'gift'],
  ['gem', 'Gem'],
  ['gift', 'gift'],
] as const;

/** The pictures of the code machine. Lengths are parts of its height. */
export const codeMachine = {
  items: PRIZES.map(([picture, type], order) => ({ order, url: file(`prize-${picture}`), type })),
  itemsRelativePosition: { top: [0.352, 0.526, 0.7], left: [0.078, 0.244, 0.41] },
  standUrl: file('front'),
  banner: {
    backUrl: file('back'),
    long: { url: file('banner-long'), width: 900, height: 90 },
    short: { url: file('banner-short'), width: 480, height: 96 },
  },
  icons: { giftUrl: file('gift'), lockUrl: file('lock'), checkUrl: file('check') },
  modal: {
    bgUrl: file('form'),
    inputUrl: file('field'),
    buttonUrl: file('button'),
    closeUrl: file('cross'),
    placeholderColor: '#b9a3d6',
    hintBubble: { url: file('hint'), code: 'YUMMY' },
  },
};
