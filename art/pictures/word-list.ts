/**
 * Pictures with words in them: one for each language that is named here. The game finds them under
 * the address that the language's table in src/i18n holds for the same key, so take the file's
 * path from there.
 */
export interface WordPicture {
  /** title: big and festive; help: one line over the play field; button: a label on candy. */
  look: 'title' | 'help' | 'button';
  /** The button's face. */
  color?: 'pink' | 'green' | 'blue' | 'red' | 'purple' | 'gray';
  /** Left of a button's words. */
  icon?: 'skewer' | 'live' | 'ad' | 'bell';
  /** To both sides of a help line: "left and right". */
  arrows?: boolean;
  width: number;
  height: number;
  words: { [language: string]: string };
}

const help = (en: string, ko: string): WordPicture => ({
  look: 'help',
  width: 720,
  height: 180,
  words: { en, ko },
});

export const WORD_PICTURES = {
  // the kitchen and the sugar screen
  makeCandyButtonImage: {
    look: 'button',
    color: 'pink',
    icon: 'skewer',
    width: 500,
    height: 200,
    words: { en: 'Make Glacette', ko: 'Glacette 만들기' },
  },
  disalbedMakeCandyButtonImage: {
    look: 'button',
    color: 'gray',
    icon: 'skewer',
    width: 500,
    height: 200,
    words: { en: 'Make Glacette', ko: 'Glacette 만들기' },
  },
  stickHelpTextImage: help('Drag fruits onto the stick!', '과일을 꼬치에 꽂아주세요!'),
  sugarHelpTextImage: help('Hold to pour the sugar!', '꾹 눌러 설탕을 부어주세요!'),
  waterHelpTextImage: help('Hold to pour the water!', '꾹 눌러 물을 부어주세요!'),
  gasHelpTextImage: help('Turn on the stove!', '가스불을 켜주세요!'),
  stirHelpTextImage: {
    ...help('Swirl it in the syrup!', '시럽에 휘휘 저어주세요!'),
    arrows: true,
  },
  completeTextImage: {
    look: 'title',
    width: 492,
    height: 189,
    words: { en: 'All done!', ko: '완성!' },
  },
  mukBangButtonImage: {
    look: 'button',
    color: 'pink',
    icon: 'live',
    width: 460,
    height: 220,
    words: { en: 'Eat it LIVE', ko: '먹방 시작' },
  },

  // the live show
  startLiveButtonImage: {
    look: 'button',
    color: 'red',
    icon: 'live',
    width: 500,
    height: 200,
    words: { en: 'Go LIVE', ko: '방송 시작' },
  },
  eatingEndTitleImage: {
    look: 'title',
    width: 600,
    height: 200,
    words: { en: 'Show complete!', ko: '먹방 완료!' },
  },
  missionCompleteImage: {
    look: 'title',
    width: 450,
    height: 300,
    words: { en: 'Mission\ncomplete!', ko: '미션\n성공!' },
  },
  specialMissionCompleteImage: {
    look: 'title',
    color: 'purple',
    width: 450,
    height: 300,
    words: { en: 'Special\nmission\ncomplete!', ko: '스페셜 미션\n성공!' },
  },

  // gifts
  subscribeButtonImage: {
    look: 'button',
    color: 'red',
    icon: 'bell',
    width: 400,
    height: 200,
    words: { en: 'Subscribe', ko: '구독하기' },
  },
  fiveMinAdButtonImage: {
    look: 'button',
    color: 'green',
    icon: 'ad',
    width: 500,
    height: 200,
    words: { en: 'Get my gift', ko: '선물 받기' },
  },
  shopFrameImage: {
    look: 'title',
    width: 500,
    height: 200,
    words: { en: 'Shop', ko: '상점' },
  },

  // the mini games
  FanSignTitleImage: {
    look: 'title',
    width: 1161,
    height: 608,
    words: { en: "Pobbi's\nFan Sign", ko: 'Pobbi의\n팬 사인회' },
  },
  moleGameTitleImage: {
    look: 'title',
    width: 900,
    height: 600,
    words: { en: 'Mole\nPop!', ko: '두더지\n팡팡!' },
  },
  moleGameStartBtnImage: {
    look: 'button',
    color: 'green',
    width: 480,
    height: 380,
    words: { en: 'Start', ko: '시작' },
  },
  CategorizeGameTitleImage: {
    look: 'title',
    width: 1162,
    height: 608,
    words: { en: 'Doll\nSorting', ko: '인형\n분류하기' },
  },
} as const satisfies Record<string, WordPicture>;
