import type { LunchSchool } from '../../src/api/LunchInfo';
import { LANGUAGES, type Words, wordsFor } from '../core/words';
import { combinations } from './combinations';
import { counter } from './counter';
import { drinks } from './drinks';
import { file } from './foods';
import { rainbow } from './treats';

const liveTitle: Words = { en: '🍱[LIVE] Lunch at the canteen', ko: '🍱[LIVE] 오늘의 급식 먹방' };
const resultTitle: Words = { en: 'Lunch is finished!', ko: '급식 먹방 끝!' };
const exitMessage: Words = { en: 'Leave the canteen?', ko: '급식실에서 나갈까요?' };

/** What a canteen says, whose show has this title. */
export const schoolTexts = (liveTitle: Words) => {
  const textsIn = (languageCode: string) => ({
    lunchLiveTitleText: wordsFor(liveTitle, languageCode),
    lunchResultTitleText: wordsFor(resultTitle, languageCode),
    lunchExitMessageText: wordsFor(exitMessage, languageCode),
  });
  return {
    ...textsIn('en'),
    lunchLiveTranslation: LANGUAGES.map((languageCode) => ({
      languageCode,
      ...textsIn(languageCode),
    })),
  };
};

export const school: LunchSchool = {
  id: 1,
  trayImage: file('tray'),
  characterImage: '/content/outfits/hoodie.webp',
  scoopBgImage: file('counter-room'),
  scoopBgMusic: '/content/lunch/counter-music.mp3',
  loadingScreenBgMusic: '/content/lunch/chime.mp3',
  beverageBgImage: file('drinks-room'),
  eatingBgImage: file('canteen'),
  eatingDeskImage: file('table'),
  eatingBgMusic: '/content/lunch/show-music.mp3',
  eatingResultScreenBgImage: file('result'),
  lunchStands: [...counter, ...drinks, combinations, rainbow],
  ...schoolTexts(liveTitle),
  normalGaugeColor: '#ffb347',
  unlockedGaugeColor: '#7fcf8a',
  progressGaugeTextColor: '#8a4b23',
  increaseGaugeTextColor: '#ff6f7d',
  resultTitleTextColor: '#8a4b23',
  resultScreenRewardTextColor: '#8a4b23',
  resultScreenSkipTextColor: '#8a4b23',
  lunchRecipeBook: {
    bookIconImage: file('book-icon'),
    bookBgImage: file('book-cover'),
    titleImage: file('book-title'),
    pageImage: file('book-page'),
    pageLeftButtonImage: file('book-back'),
    pageRightButtonImage: file('book-forward'),
    progressTabImage: file('book-tab'),
    progressTabTextColor: '#ffffff',
    progressTabTextShadowColor: '#3f7fa5',
    recipePlusImage: file('book-plus'),
    recipeEqualsImage: file('book-equals'),
    boxOneImage: file('book-box-cream'),
    boxTwoImage: file('book-box-green'),
    boxThreeImage: file('book-box-cream'),
    boxOneTintColor: '#d9a24a',
    boxTwoTintColor: '#6dbb7c',
    boxThreeTintColor: '#d9a24a',
    boxOneNumberColor: '#b8742f',
    boxTwoNumberColor: '#4a9a5c',
    boxThreeNumberColor: '#b8742f',
    boxSecretImage: file('book-box-blue'),
    boxSecretTintColor: '#6f9fd0',
    boxSecretNumberColor: '#4f7fb8',
  },
};
