import type { Words } from './words';

interface Topic {
  /** What the player's sentence holds. */
  about: RegExp;
  replies: Words[];
}

/** What viewers answer when the player writes something. The first topic that fits is taken. */
export const topics: Topic[] = [
  {
    about: /\b(hello|hi|hey|welcome)\b|안녕하|하이|반가|こんにちは|你好/i,
    replies: [
      { en: 'Hello! You saw my line!', ko: '안녕하세요! 제 채팅 봐 주셨다!' },
      { en: 'Hiii, greetings from the sofa', ko: '하이하이, 소파에서 인사드려요' },
      { en: 'You said hello to ME, right?', ko: '방금 저한테 인사한 거죠?' },
      { en: 'Hello hello, we missed you', ko: '안녕안녕, 보고 싶었어요' },
      { en: 'My little brother says hi too', ko: '제 동생도 안녕하대요' },
    ],
  },
  {
    about: /\b(thanks?|thx)\b|고마|감사|ありがとう|谢谢|謝謝/i,
    replies: [
      { en: 'No, thank YOU', ko: '저희가 더 고맙죠' },
      { en: 'Always, always', ko: '언제든지요' },
      { en: 'Now I am blushing', ko: '저 지금 얼굴 빨개졌어요' },
      { en: 'You are too kind', ko: '말도 참 예쁘게 하네' },
    ],
  },
  {
    about: /\b(which|next|recommend|what should)\b|추천|뭐 먹|뭘 먹|다음/i,
    replies: [
      { en: 'Strawberries. The answer is always strawberries', ko: '딸기요. 답은 언제나 딸기' },
      { en: 'Something sour next time!', ko: '다음엔 새콤한 거요!' },
      { en: 'Grapes! They pop!', ko: '포도요! 톡톡 터지잖아요!' },
      { en: 'A skewer in all colours', ko: '무지개 꼬치 가요' },
      { en: 'Whatever is the loudest', ko: '제일 소리 큰 거요' },
    ],
  },
  {
    about: /\b(delicious|tasty|yum|yummy|sweet)\b|맛있|맛나|달아|달다|おいしい|好吃/i,
    replies: [
      { en: 'Your face says it all', ko: '표정이 다 말해 주네요' },
      { en: 'Stop, I am on a diet', ko: '그만요, 저 다이어트 중이에요' },
      { en: 'I can taste it through the screen', ko: '화면으로 맛이 느껴져요' },
      { en: 'One for me, please', ko: '저도 하나만요' },
      { en: 'Is it sweeter than yesterday?', ko: '어제보다 더 달아요?' },
    ],
  },
  {
    about: /\b(full|tired|sleepy)\b|배불|배부르|피곤|졸려|힘들/i,
    replies: [
      { en: 'Rest a little, we will wait', ko: '조금 쉬어요, 기다릴게요' },
      { en: 'There is always room for candy', ko: '사탕 배는 따로 있대요' },
      { en: 'Deep breath, one more bite!', ko: '심호흡하고 한 입만 더!' },
      { en: 'Drink some water', ko: '물 좀 마셔요' },
    ],
  },
  {
    about: /\b(pet|cat|dog|pobbi)\b|펫|고양이|강아지|뽀삐/i,
    replies: [
      { en: 'The pet is the real star', ko: '진짜 주인공은 펫이죠' },
      { en: 'Did it just look at the skewer?', ko: '방금 꼬치 쳐다봤죠?' },
      { en: 'Pat it for me!', ko: '저 대신 쓰다듬어 주세요!' },
      { en: 'So small. So fluffy', ko: '작고 보송해…' },
    ],
  },
  {
    about: /\b(love|like) you\b|사랑|좋아해|[♥❤]|好き|爱|愛/i,
    replies: [
      { en: 'We love you too!', ko: '저희도 사랑해요!' },
      { en: 'I took a screenshot of that', ko: '방금 캡처했어요' },
      { en: '❤️❤️❤️', ko: '❤️❤️❤️' },
      { en: 'My heart went crunch', ko: '심장이 와그작했어요' },
    ],
  },
  {
    about: /\b(bye|good ?night|see you)\b|잘 ?자|안녕히|내일 봐/i,
    replies: [
      { en: 'Already? Five more minutes!', ko: '벌써요? 5분만 더!' },
      { en: 'Sleep well, dream sweet', ko: '잘 자요, 달콤한 꿈 꿔요' },
      { en: 'Same place tomorrow!', ko: '내일도 여기서 봐요!' },
      { en: 'Bye bye bye', ko: '안녕 안녕 안녕' },
    ],
  },
  {
    about: /[?？]|까요|나요/,
    replies: [
      { en: 'Good question!', ko: '좋은 질문이에요!' },
      { en: 'Yes! …I think', ko: '네! …아마도요' },
      { en: 'Let us vote in the chat', ko: '채팅으로 투표해요' },
      { en: 'My grandma would say yes', ko: '우리 할머니라면 그렇다고 했을 거예요' },
      { en: 'Only after the next bite', ko: '한 입 더 먹고 나서요' },
      { en: 'I was wondering about that too', ko: '저도 그게 궁금했어요' },
    ],
  },
];

export const anyReplies: Words[] = [
  { en: 'Hihi, well said', ko: 'ㅎㅎ 맞는 말이에요' },
  { en: 'Wait, really?', ko: '헉, 진짜요?' },
  { en: 'I was thinking the same', ko: '저도 그 생각 했어요' },
  { en: 'Somebody write that down', ko: '누가 이거 받아 적어요' },
  { en: 'This is why I watch', ko: '이 맛에 방송 보죠' },
  { en: 'Tell us more!', ko: '더 얘기해 줘요!' },
  { en: 'And now another crunch', ko: '자, 이제 다시 와그작' },
  { en: 'You make me laugh', ko: '너무 웃겨요' },
];
