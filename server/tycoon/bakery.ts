import { TycoonGameCustomerType } from '../../src/api/enums';
import type { TycoonGameInfo } from '../../src/api/TycoonGameAPI';
import { guest } from './guests';

const { COMMON, SPECIAL } = TycoonGameCustomerType;

const file = (name: string) => `/content/bakery/${name}.webp`;
const sound = (name: string) => `/content/bakery/${name}.mp3`;
const cue = (name: string) => `/tycoonGame/firstCafe/sound/${name}_2.mp3`;

const COMMON_CUSTOMERS = {
  cat: 'Mochi',
  dog: 'Biscuit',
  hamster: 'Chestnut',
  frog: 'Sprout',
  duck: 'Sunny',
  penguin: 'Pip',
};
const KING = 7;
const STAR = 8;

const FOODS = ['croissant', 'baguette', 'donut', 'cupcake', 'toast', 'shortcake'];

/** Pictures with words exist in these languages. The others see them in English. */
const WORDS = ['en', 'ko', 'ja', 'tw'];

const counting = (count: number, name: string) =>
  Array.from({ length: count }, (_, i) => file(`${name}-${i + 1}`));

const gift = (customerId: number, name: string) => ({
  customerId,
  small: file(name),
  bigClosed: file(name),
  bigOpen: file(`${name}-open`),
});

export const bakeryRecord = (languageCode: string): TycoonGameInfo => {
  const language = WORDS.includes(languageCode) ? languageCode : 'en';
  const words = (name: string) => file(`${name}-${language}`);
  return {
    id: 1,
    backgroundImage: file('shop'),
    tableImage: '/content/bakery/counter.webp',
    // The board in the lobby says so.
    customerLimit: 8,
    tycoonGameCustomers: [
      ...Object.entries(COMMON_CUSTOMERS).map(([animal, name], i) =>
        guest(i + 1, name, COMMON, `/content/bakery/customer-${animal}`),
      ),
      guest(KING, 'King Ember', SPECIAL, '/content/bakery/guest-king'),
      guest(STAR, 'Coco the Star', SPECIAL, '/content/bakery/guest-star'),
    ],
    tycoonGameFoods: FOODS.map((name, i) => ({
      id: i + 1,
      imagePath: file(`food-${name}`),
      tycoonGameFoodIcon: { imagePath: file(`icon-${name}`) },
    })),
    imageResources: {
      mainTitleImage: words('title'),
      readyDisplay: words('ready'),
      goDisplay: words('go'),
      gameEndDisplay: words('end'),
      specialCustomerShowTitle: words('guest'),
      specialRewardTitle: words('gift'),
      touchBoxText: words('touch'),
      startButton: words('start'),
      confirmButton: words('confirm'),
      customerCountImage: file('served'),
      counterIconImage: file('served-sign'),
      speechBubbles: [3, 4, 5].map((count) => file(`bubble-${count}`)),
      currentArrowImage: file('arrow'),
      checkMarkImage: file('right'),
      wrongMarkImage: file('wrong'),
      tableDecorator: file('counter-things'),
      specialRewardBox: [gift(KING, 'chest'), gift(STAR, 'hat-box')],
      timerImages: counting(11, 'timer'),
      lobbyCharacter: '/content/bakery/board.webp',
      lobbyCharacterDeco: file('hat'),
      boardTitleTextColor: '#e0643f',
      boardDescTextColor: '#8a4a3a',
      boardHowToPlayTextColor: '#3f9a78',
      closeButtonImage: file('close'),
      rewardBackground: file('pay-day'),
      rewardCharacter: file('baker'),
      rewardBox: ['berry', 'honey', 'mint'].map((name, i) => ({
        id: i + 1,
        closed: file(`pay-${name}`),
        open: file(`pay-${name}-open`),
      })),
      rewardSpeechBubbles: counting(3, 'thanks'),
      rewardSpeechTextColor: '#8a4a3a',
    },
    soundResources: {
      click: sound('picked'),
      success: sound('served'),
      fail: cue('fail'),
      ready: cue('ready'),
      go: cue('go'),
      special: sound('famous'),
      gameEnd: sound('closing'),
    },
  };
};
