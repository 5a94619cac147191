import type { Words } from '../core/words';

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
      { en: 'Hearts, hearts, hearts!', ko: '하트 하트 하트!' },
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
    about: /\b(how are you|how was|your day)\b|잘 지내|어떻게 지내|오늘 어땠/i,
    replies: [
      { en: 'Better now that you are live', ko: '방송 켜져서 이제 좋아요' },
      { en: 'Long day, sweet evening', ko: '긴 하루였지만 저녁은 달콤해요' },
      { en: 'Great! I found a good seat', ko: '좋아요! 명당 잡았거든요' },
      { en: 'Tired, but never too tired for this', ko: '피곤해도 이건 봐야죠' },
    ],
  },
  {
    about: /\b(sing|song|music|dance)\b|노래|음악|춤/i,
    replies: [
      { en: 'La la la, crunch crunch crunch', ko: '랄랄라 와그작작' },
      { en: 'This tune is stuck in my head', ko: '이 노래 자꾸 맴돌아요' },
      { en: 'Sing with your mouth full!', ko: '입에 넣고 불러 줘요!' },
      { en: 'I am dancing on my chair', ko: '의자에서 춤추는 중이에요' },
    ],
  },
  {
    about: /\b(birthday|party)\b|생일|파티/i,
    replies: [
      { en: 'Happy birthday to somebody!', ko: '누군가의 생일 축하해요!' },
      { en: 'A skewer is a cake with a handle', ko: '꼬치는 손잡이 달린 케이크죠' },
      { en: 'Blow out the sugar!', ko: '설탕 후 불어요!' },
      { en: 'I will bring the balloons 🎈', ko: '풍선은 제가 가져올게요 🎈' },
    ],
  },
  {
    about: /\b(rain|snow|sun|cold|hot|weather)\b|날씨|비 ?와|눈 ?와|더워|추워/i,
    replies: [
      { en: 'Here it rains. Perfect for this show', ko: '여긴 비 와요. 방송 보기 딱이죠' },
      { en: 'Any weather is candy weather', ko: '사탕 먹기 좋은 날씨네요' },
      { en: 'Keep the skewers out of the sun!', ko: '꼬치 햇빛 조심해요!' },
      { en: 'Blanket on, volume up', ko: '이불 덮고 소리 키웠어요' },
    ],
  },
  {
    about: /\b(sound|loud|crunch|hear)\b|소리|들려|와그작|바삭/i,
    replies: [
      { en: 'Loud and clear!', ko: '아주 잘 들려요!' },
      { en: 'A bit closer to the microphone, please', ko: '마이크에 조금만 더 가까이요' },
      { en: 'My neighbours hear it too', ko: '옆집도 들었을 거예요' },
      { en: 'CRUNCH is my favourite word', ko: '제일 좋아하는 말이 와그작이에요' },
    ],
  },
  {
    about: /\b(school|homework|exam|work|job)\b|학교|숙제|시험|회사|공부/i,
    replies: [
      { en: 'Shh, I am supposed to study', ko: '쉿, 공부하는 척하는 중이에요' },
      { en: 'One skewer per page, that is the rule', ko: '한 장에 꼬치 하나, 규칙이에요' },
      { en: 'Good luck to everybody tomorrow!', ko: '내일 다들 힘내요!' },
      { en: 'Candy is brain food', ko: '당 충전해야 머리가 돌아가죠' },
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
