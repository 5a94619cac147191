import type { Words } from '../core/words';

/** What the guests of the gala say. "{mode}" is a game, "{creatorName}" the channel: the game puts it in. */
export const lines = {
  opening: [
    { en: 'The lights went out, I have goose bumps!', ko: '불이 꺼졌어, 소름 돋아!' },
    { en: '{creatorName} looks so pretty tonight', ko: '오늘 밤 {creatorName} 너무 예쁘다' },
    { en: 'Is that a real red carpet?', ko: '저거 진짜 레드카펫이야?' },
    { en: 'I brought snacks for the whole row', ko: '우리 줄 간식은 내가 가져왔어' },
    { en: 'My hands are shaking and I only watch', ko: '보기만 하는데 손이 떨려' },
    { en: 'What a year with {creatorName}', ko: '{creatorName}, 정말 대단한 한 해였어' },
    { en: 'Shh, it is starting!', ko: '쉿, 시작한다!' },
    { en: 'Pobbi, wave to us!', ko: 'Pobbi, 손 흔들어 줘!' },
  ],
  racing: [
    { en: 'Go, go, go!', ko: '가자, 가자, 가자!' },
    { en: 'They are all so close', ko: '다들 막상막하야' },
    { en: 'I can’t look, tell me who leads', ko: '못 보겠어, 누가 앞서는지 말해 줘' },
    { en: 'My favourite is catching up!', ko: '내 최애가 따라잡고 있어!' },
    { en: 'Was that an overtake?', ko: '방금 추월한 거야?' },
    { en: 'I have eaten all my popcorn already', ko: '팝콘 벌써 다 먹었어' },
    { en: 'Anything can still happen', ko: '아직 아무도 몰라' },
    { en: 'Who changed places there?', ko: '저기 누가 자리를 바꿨지?' },
    { en: 'This is better than the finals on TV', ko: '텔레비전 결승전보다 재밌다' },
    { en: 'Run, little bars, run!', ko: '달려, 작은 막대들아!' },
  ],
  dropCommon: [
    { en: 'What a race, well done all of you', ko: '멋진 경주였어, 모두 수고했어' },
    { en: 'Second place tastes sweet, too', ko: '2등도 달콤한 거야' },
    { en: 'See you next year on this stage', ko: '내년에 이 무대에서 또 봐' },
  ],
  top3: [
    { en: '{mode} in the last three!', ko: '{mode} 마지막 세 자리 안에 들었어!' },
    { en: 'I always believed in {mode}', ko: '나는 늘 {mode} 편이었어' },
    { en: 'Could {mode} really win?', ko: '정말 {mode} 우승하는 거 아냐?' },
    { en: 'Three left, and I bet on {mode}', ko: '셋 남았는데 {mode} 강해 보여' },
    { en: 'Everybody cheer for {mode}!', ko: '버텨, {mode}!' },
    { en: 'My heart is with {mode}', ko: '{mode}, 내 마음은 너와 함께야' },
  ],
  winner: [
    { en: '{mode}! I knew it!', ko: '{mode}! 그럴 줄 알았어!' },
    { en: 'First place for {mode}, what a moment', ko: '1등은 {mode}, 감동이야' },
    { en: 'Gold for {mode}!', ko: '금메달은 {mode}!' },
    { en: 'Nobody beats {mode}', ko: '{mode}, 누가 이기겠어' },
    { en: 'I will tell everyone about {mode}', ko: '모두에게 {mode} 얘기할 거야' },
    { en: 'More of {mode} next year, please', ko: '내년에도 {mode} 더 해 줘' },
    { en: 'Hurray for {mode} and {creatorName}!', ko: '{mode} 만세! {creatorName} 만세!' },
    { en: 'Tears of joy for {mode}', ko: '기쁨의 눈물이야, 고마워 {mode}' },
    { en: 'Play {mode} again right now!', ko: '지금 당장 {mode} 한 번 더!' },
    { en: 'What a run for {mode}', ko: '{mode} 정말 잘 달렸다' },
  ],
  drop: [
    { en: 'Oh no, not {mode}!', ko: '안 돼, {mode} 떨어졌어' },
    { en: 'Goodbye to {mode}, it was so good', ko: '잘 가, {mode}, 맛있었어' },
    { en: 'I will miss {mode}', ko: '{mode} 그리울 거야' },
    { en: 'A big hug for {mode}', ko: '{mode} 안아 줘야겠다' },
  ],
} satisfies Record<string, readonly Words[]>;

/** Who says it. */
export const FACES = [
  'bunny',
  'dancer',
  'frog',
  'grandpa',
  'mascot',
  'painter',
  'penguin',
  'reader',
  'skater',
];
