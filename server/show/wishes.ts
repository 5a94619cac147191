import type { Words } from '../core/words';

/** What a viewer may wish for. The fruit is one that the player owns. */
interface Wish {
  /** In English the fruit never begins the sentence. */
  text: Words;
  /** Skewers travel as fruit ids from the lowest to the tip. */
  isGranted: (skewer: readonly number[], fruit: number) => boolean;
  /** Harder, and better paid. */
  special?: true;
}

const times = (skewer: readonly number[], fruit: number) =>
  skewer.filter((id) => id === fruit).length;

export const wishes: Wish[] = [
  {
    text: { en: 'A skewer with {fruit} on it, please!', ko: '{fruit} 꼭 꽂아 주세요!' },
    isGranted: (skewer, fruit) => skewer.includes(fruit),
  },
  {
    text: { en: 'I want to see {fruit} right at the tip!', ko: '맨 위에 {fruit} 부탁해요!' },
    isGranted: (skewer, fruit) => skewer.at(-1) === fruit,
  },
  {
    text: { en: 'Start at the bottom with {fruit}!', ko: '맨 아래는 {fruit}!' },
    isGranted: (skewer, fruit) => skewer[0] === fruit,
  },
  {
    text: { en: 'Could you put {fruit} on it twice?', ko: '{fruit} 두 번 꽂아 주세요!' },
    isGranted: (skewer, fruit) => times(skewer, fruit) >= 2,
  },
  {
    text: { en: 'Two in a row, please: {fruit}!', ko: '{fruit} 두 개 나란히요!' },
    isGranted: (skewer, fruit) => skewer.some((id, i) => id === fruit && skewer[i + 1] === fruit),
  },
  {
    text: { en: 'Mix three kinds, with {fruit} among them!', ko: '{fruit} 넣고 세 가지 과일로요!' },
    isGranted: (skewer, fruit) => skewer.includes(fruit) && new Set(skewer).size >= 3,
  },
  {
    text: { en: 'All {fruit}, nothing else. I dare you!', ko: '오직 {fruit}! 도전해 봐요!' },
    isGranted: (skewer, fruit) => skewer.length >= 3 && times(skewer, fruit) === skewer.length,
    special: true,
  },
  {
    text: {
      en: 'Both ends {fruit}, something else inside!',
      ko: '양 끝은 {fruit}, 가운데는 다른 과일!',
    },
    isGranted: (skewer, fruit) =>
      skewer[0] === fruit && skewer.at(-1) === fruit && times(skewer, fruit) < skewer.length,
    special: true,
  },
];

export const wishers: Words[] = [
  { en: 'Crunchy', ko: '와그작' },
  { en: 'MoonBear', ko: '달곰' },
  { en: 'Jellybean', ko: '젤리콩' },
  { en: 'Miso', ko: '미소' },
  { en: 'PeachyPop', ko: '복숭아톡' },
  { en: 'Noodle', ko: '국수가락' },
  { en: 'Snowpea', ko: '완두콩' },
  { en: 'Sugarcube', ko: '각설탕' },
  { en: 'Lulu', ko: '루루' },
  { en: 'TinyFork', ko: '꼬마포크' },
];
