import type { Script } from './Script';

/** Viewers who come in while the stream is about to start. */
const beforeStart: Script = {
  draw: 4,
  lines: [
    { en: 'Phew, just in time!', ko: '휴, 오늘은 안 늦었다!' },
    { en: 'I set an alarm for this', ko: '이거 보려고 알람 맞춰 뒀어요' },
    { en: 'Hi hi, is the sound on?', ko: '안녕안녕, 소리 나오나요?' },
    { en: 'My snack is ready too', ko: '저도 간식 준비 완료!' },
    { en: 'What are we eating today?', ko: '오늘은 뭐 먹어요?' },
    { en: 'Please let it be strawberries', ko: '제발 딸기여라 제발' },
    { en: 'The pet is looking at me!', ko: '펫이 저 보고 있어요!' },
    { en: 'New here, hello everyone', ko: '처음 왔어요, 다들 안녕하세요' },
    { en: 'I ran home for this', ko: '이거 보려고 뛰어왔어요' },
    { en: 'Good evening from my blanket', ko: '이불 속에서 보는 중이에요' },
    { en: 'I can already hear the crunch', ko: '벌써 와그작 소리가 들려요' },
    { en: 'Homework can wait', ko: '숙제는 이따가 할게요' },
    { en: 'The room looks so cosy', ko: '방이 너무 포근해 보여요' },
    { en: 'Did you sleep well?', ko: '잘 잤어요?' },
    { en: 'My cat is watching with me', ko: '우리 고양이도 같이 봐요' },
    { en: 'It is candy time!', ko: '사탕 시간이다!' },
  ],
};

const opening: Script = {
  byStreamer: true,
  lines: [
    { en: 'Hello, hello! Are you all hungry?', ko: '안녕하세요! 다들 배고프죠?' },
    { en: 'We are live! Thank you for coming', ko: '방송 켰어요! 와 줘서 고마워요' },
    { en: 'Today I want a really loud crunch', ko: '오늘은 제대로 와그작 해 볼게요' },
    { en: 'Welcome back, everybody!', ko: '다들 어서 와요!' },
    { en: 'Guess what I bought this morning', ko: '아침에 뭐 사 왔게요?' },
    { en: 'I have been thinking of sugar all day', ko: '하루 종일 설탕 생각만 했어요' },
    { en: 'The pot is clean, the fruit is washed!', ko: '냄비도 닦고 과일도 씻어 놨어요!' },
    { en: 'Find a comfy seat, here we go', ko: '편하게 앉으세요, 시작할게요' },
  ],
};

/** The live start on Home. */
export const liveStart = { 1: beforeStart, 6: opening };
