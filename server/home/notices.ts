import type { HomeButtonKey } from '../../src/api/HomeButtonInfo';
import type { PopupNotice } from '../../src/api/records';
import type { Words } from '../core/words';

/** `screen` is the shop tab that a press on the picture opens. */
export interface Notice extends Pick<PopupNotice, 'id'> {
  /** "/content/notices/NAME-LANGUAGE.webp": how it looks stands in `art/pictures/notices.ts`. */
  name: string;
  /** For streamers who have come this far. */
  fromDay: number;
  /** For players who find this button on Home. */
  needs?: HomeButtonKey;
  screen?: `${PopupNotice['screen']}`;
  title: Words;
  /** One for each of its three pictures. */
  lines: [Words, Words, Words];
}

/** Each greets a player once, in this order. */
export const notices: Notice[] = [
  {
    id: 24,
    name: 'market',
    fromDay: 2,
    needs: 'christmasMarket2025',
    title: { en: 'Christmas market!', ko: '크리스마스 마켓!' },
    lines: [
      { en: 'Fill the sleigh\nwith treats!', ko: '썰매에 간식을\n가득 담아요!' },
      { en: 'Wrap them up\nas a present!', ko: '선물 상자에\n예쁘게 포장해요!' },
      { en: 'Open it on air\nand feast!', ko: '방송에서 열고\n맛있게 먹어요!' },
    ],
  },
  {
    id: 1,
    name: 'pets',
    fromDay: 1,
    title: { en: 'Your pet says hi!', ko: '펫이 인사해요!' },
    lines: [
      { en: 'Tap me,\nand I will play!', ko: '톡톡 두드리면\n재롱을 부려요!' },
      { en: 'Pull me up,\nand I will fly!', ko: '위로 쭉 당기면\n안아 올려요!' },
      { en: 'I love snacks\nas much as you!', ko: '간식은 저도\n아주 좋아해요!' },
    ],
  },
  {
    id: 3,
    name: 'wishes',
    fromDay: 2,
    title: { en: 'A fan has a wish', ko: '시청자의 소원' },
    lines: [
      { en: 'Read the wish\nin the kitchen!', ko: '주방에서 소원을\n읽어 봐요!' },
      { en: 'Thread the skewer\njust like that!', ko: '원하는 대로\n꼬치를 꽂아요!' },
      { en: 'Happy fans\npay you extra!', ko: '기뻐하는 팬이\n머니를 줘요!' },
    ],
  },
  {
    id: 4,
    name: 'questions',
    fromDay: 3,
    title: { en: 'Say something!', ko: '시청자와 수다!' },
    lines: [
      { en: 'Write a line\nin your show!', ko: '방송 중에\n한마디 써 봐요!' },
      { en: 'Your viewers\nanswer at once!', ko: '시청자들이\n바로 대답해요!' },
      { en: 'They know more\nthan you think!', ko: '생각보다\n아는 게 많아요!' },
    ],
  },
  {
    id: 2,
    name: 'rooms',
    fromDay: 4,
    screen: '2',
    title: { en: 'Rooms with a view', ko: '전망 좋은 방' },
    lines: [
      { en: 'A beach, a cabin, a castle:', ko: '바닷가, 오두막, 사탕 성!' },
      { en: 'where will you stream today?', ko: '오늘은 어디서 방송할까요?' },
      { en: 'Tap to visit the decor shop!', ko: '눌러서 꾸미기 상점으로!' },
    ],
  },
  {
    id: 5,
    name: 'outfits',
    fromDay: 4,
    screen: '1',
    title: { en: 'What to wear?', ko: '오늘 뭐 입지?' },
    lines: [
      { en: 'A raincoat\nfor ducks?', ko: '오리 우비는\n어때요?' },
      { en: 'Or a bear\nall over?', ko: '아니면 온몸이\n곰돌이?' },
      { en: 'Tap to try on\nsomething new!', ko: '눌러서 새 옷을\n입어 봐요!' },
    ],
  },
  {
    id: 6,
    name: 'gifts',
    fromDay: 5,
    title: { en: 'Share a skewer', ko: '꼬치 나눠 먹기' },
    lines: [
      { en: 'Take a picture\nat the stove!', ko: '완성한 꼬치를\n사진으로 남겨요!' },
      { en: 'Send it\nto a friend!', ko: '친구에게\n보내요!' },
      { en: 'They eat it\nin their show!', ko: '친구가 방송에서\n먹어요!' },
    ],
  },
  {
    id: 7,
    name: 'desks',
    fromDay: 6,
    screen: '3',
    title: { en: 'A new table', ko: '새 테이블' },
    lines: [
      { en: 'Picnic, beach\nor stars?', ko: '소풍, 바닷가,\n아니면 별빛?' },
      { en: 'Put your\ntreasures on it!', ko: '소중한 물건도\n올려 놔요!' },
      { en: 'Tap to choose\nyour table!', ko: '눌러서 테이블을\n골라 봐요!' },
    ],
  },
  {
    id: 20,
    name: 'collab',
    fromDay: 2,
    title: { en: 'Two on air!', ko: '둘이서 방송!' },
    lines: [
      { en: 'A guest comes\nto your show!', ko: '손님이 방송에\n놀러 와요!' },
      { en: "They bring fruit\nyou don't have!", ko: '나에게 없는\n과일도 가져와요!' },
      { en: 'Feed two mouths\nwith one hand!', ko: '한 손으로\n두 입을 먹여요!' },
    ],
  },
  {
    id: 8,
    name: 'moles',
    fromDay: 2,
    needs: 'moleGame',
    title: { en: 'Moles in the garden!', ko: '두더지가 나타났다!' },
    lines: [
      { en: 'They are after\nour sweets!', ko: '두더지들이 간식을\n노리고 있어요!' },
      { en: 'Some carry coins:\nquick, tap them!', ko: '동전을 든 두더지를\n먼저 잡아요!' },
      { en: 'But please\nspare me!', ko: '저는 때리지\n말아 주세요!' },
    ],
  },
  {
    id: 9,
    name: 'dolls',
    fromDay: 2,
    needs: 'categorizeGame',
    title: { en: 'Gift workshop', ko: '선물 공방 오픈!' },
    lines: [
      {
        en: 'Green bows go left,\nred bows go right!',
        ko: '초록 리본은 왼쪽,\n빨간 리본은 오른쪽!',
      },
      { en: 'Pack them fast\nfor a combo!', ko: '빠르게 포장하면\n콤보가 쌓여요!' },
      { en: 'Fill the baskets\nand earn money!', ko: '바구니를 채우고\n머니를 받아요!' },
    ],
  },
  {
    id: 10,
    name: 'advent',
    fromDay: 1,
    needs: 'adventCalendar2025',
    title: { en: 'Advent Calendar', ko: '어드벤트 캘린더' },
    lines: [
      { en: 'A new door\nevery day!', ko: '매일매일 새로운\n문이 열려요!' },
      { en: 'Behind each waits\na present!', ko: '문 뒤에는 선물이\n기다리고 있어요!' },
      { en: 'Missed one?\nOpen it later!', ko: '놓친 문도\n나중에 열 수 있어요!' },
    ],
  },
  {
    id: 11,
    name: 'store',
    fromDay: 2,
    needs: 'convenienceGame',
    title: { en: 'Always open!', ko: '편의점 먹방!' },
    lines: [
      { en: 'Pick five treats\nfrom the shelves!', ko: '진열대에서 간식\n다섯 개를 골라요!' },
      { en: 'Beep, beep:\npay at the till!', ko: '삑삑! 계산대에서\n계산해요!' },
      { en: 'Then eat them all\non air!', ko: '방송에서 모두\n먹어 치워요!' },
    ],
  },
  {
    id: 12,
    name: 'bakery',
    fromDay: 2,
    needs: 'tycoonGame',
    title: { en: 'Help at the bakery!', ko: '빵집 아르바이트!' },
    lines: [
      { en: 'Read the order\nby its outline!', ko: '그림자만 보고\n주문을 맞혀요!' },
      { en: 'Serve it all\nbefore time is up!', ko: '시간 안에\n모두 담아요!' },
      { en: 'Every shift\nfills your purse!', ko: '일이 끝나면\n머니를 받아요!' },
    ],
  },
  {
    id: 13,
    name: 'fans',
    fromDay: 3,
    needs: 'fanSignGame',
    title: { en: 'Meet your fans!', ko: '팬 사인회가 열려요!' },
    lines: [
      { en: 'Sign your name\nto begin!', ko: '사인을 하면\n시작돼요!' },
      { en: 'Draw what\nthey wish for!', ko: '팬이 원하는\n모양을 그려요!' },
      { en: 'Seven happy fans\nmake a photo!', ko: '일곱 명이 웃으면\n기념사진 찰칵!' },
    ],
  },
  {
    id: 14,
    name: 'delivery',
    fromDay: 3,
    needs: 'deliveryGame',
    title: { en: 'Ding dong!', ko: '딩동! 배달이요!' },
    lines: [
      { en: 'Order three dishes\non your phone!', ko: '휴대폰으로 요리\n세 가지를 주문해요!' },
      { en: 'Burst the parcel\nand dig in!', ko: '상자를 열고\n맛있게 먹어요!' },
      { en: 'Three stamps bring\na lucky draw!', ko: '도장 세 개면\n행운의 뽑기!' },
    ],
  },
  {
    id: 25,
    name: 'lunch',
    fromDay: 5,
    needs: 'lunch',
    title: { en: 'Lunch is served!', ko: '급식 시간이에요!' },
    lines: [
      { en: 'Fill your tray\nat the counter!', ko: '배식대에서\n식판을 채워요!' },
      { en: 'Two dishes make\nsomething new!', ko: '두 가지가 만나면\n새 메뉴가 돼요!' },
      { en: 'Eat it all\nbefore the camera!', ko: '카메라 앞에서\n모두 먹어요!' },
    ],
  },
  {
    id: 26,
    name: 'parfait',
    fromDay: 5,
    needs: 'parfait',
    title: { en: 'The parfait café!', ko: '파르페 카페 오픈!' },
    lines: [
      { en: 'Three layers\nin a tall glass!', ko: '긴 유리컵에\n세 층을 쌓아요!' },
      { en: 'Carve your own\nice cream!', ko: '아이스크림을\n직접 떠 봐요!' },
      { en: 'Crown it, and\ndig in on air!', ko: '장식을 올리고\n방송에서 냠냠!' },
    ],
  },
  {
    id: 27,
    name: 'camp',
    fromDay: 7,
    needs: 'camping',
    title: { en: 'Camp night!', ko: '캠핑의 밤!' },
    lines: [
      { en: 'Fill three sticks\nwith good things!', ko: '꼬치 세 개에\n맛있는 걸 꽂아요!' },
      { en: 'Strike a match\nand light the fire!', ko: '성냥을 그어\n불을 피워요!' },
      { en: 'Turn them until\nthey are golden!', ko: '노릇노릇해질\n때까지 돌려요!' },
    ],
  },
  {
    id: 28,
    name: 'spring',
    fromDay: 4,
    needs: 'hotSpring',
    title: { en: 'To the hot spring!', ko: '온천으로 떠나요!' },
    lines: [
      { en: 'Get your ticket\nstamped!', ko: '기차표에\n도장을 쾅!' },
      { en: 'Ride the train\nacross the hills!', ko: '기차를 타고\n언덕을 넘어요!' },
      { en: 'Soak, snack\nand relax!', ko: '따뜻한 물에서\n간식 먹고 푹 쉬어요!' },
    ],
  },
  {
    id: 29,
    name: 'photo',
    fromDay: 8,
    needs: 'catchPobbi',
    title: { en: 'Quick, a photo!', ko: '찰칵, 찍어라!' },
    lines: [
      { en: 'Pobbi runs\nthrough town!', ko: 'Pobbi가 거리를\n달려가요!' },
      { en: 'Eight shots:\npress in time!', ko: '여덟 장의 기회,\n딱 맞게 찍어요!' },
      { en: 'Stick them\nin your album!', ko: '사진을 앨범에\n붙여요!' },
    ],
  },
  {
    id: 30,
    name: 'puzzle',
    fromDay: 9,
    needs: 'puzzle',
    title: { en: 'Pobbi in pieces!', ko: '조각난 Pobbi!' },
    lines: [
      { en: 'Put him back\ntogether!', ko: 'Pobbi를 다시\n맞춰 줘요!' },
      { en: 'Crooked ears?\nEven better!', ko: '귀가 삐뚤어도\n더 귀여워요!' },
      { en: 'Then he eats\nhis birthday cake!', ko: '그리고 생일\n케이크를 먹어요!' },
    ],
  },
  {
    id: 31,
    name: 'mart',
    fromDay: 10,
    needs: 'miniMart',
    title: { en: 'Merge your snacks!', ko: '간식을 합쳐요!' },
    lines: [
      { en: 'Drop one snack\nonto another!', ko: '간식 위에 간식을\n떨어뜨려요!' },
      { en: 'Find out what\nthey become!', ko: '무엇이 될지\n알아봐요!' },
      { en: 'Share the feast\nwith your pet!', ko: '펫과 함께\n나눠 먹어요!' },
    ],
  },
];
