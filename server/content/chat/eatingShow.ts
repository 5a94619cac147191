import type { Script } from './Script';

/** The show opens: the skewers are on the table. */
const beforeEating: Script = {
  draw: 5,
  lines: [
    { en: 'Look at that shine!', ko: '저 반짝임 좀 봐요!' },
    { en: 'It looks like glass', ko: '유리 같아요' },
    { en: 'Five of them?! Lucky', ko: '다섯 개나?! 부럽다' },
    { en: 'Which one first?', ko: '어떤 것부터 먹어요?' },
    { en: 'Turn up the sound, everyone', ko: '다들 소리 키워요' },
    { en: 'I am so ready for the crunch', ko: '와그작 들을 준비 됐어요' },
    { en: 'You made that yourself?', ko: '이걸 직접 만들었어요?' },
    { en: 'The colours go so well together', ko: '색 조합 너무 예뻐요' },
    { en: 'Take the biggest one!', ko: '제일 큰 거부터 가요!' },
    { en: 'I can smell the sugar from here', ko: '여기까지 설탕 냄새 나요' },
    { en: 'Careful, it may be hot', ko: '뜨거울 수 있어요, 조심!' },
    { en: 'Please share one with the pet', ko: '펫도 하나 나눠 줘요' },
  ],
  superChats: [
    { en: 'For more sugar!', ko: '설탕값이에요!' },
    { en: 'Eat one for me', ko: '제 몫까지 먹어 줘요' },
    { en: 'You look lovely today', ko: '오늘 너무 예뻐요' },
    { en: 'Thank you for always being here', ko: '늘 방송해 줘서 고마워요' },
  ],
};

const eating: Script = {
  lines: [
    { en: 'CRUNCH', ko: '와그작' },
    { en: 'That sound!!', ko: '소리 미쳤다!!' },
    { en: 'Again, again!', ko: '한 번 더, 한 번 더!' },
    { en: 'I felt that crunch', ko: '여기까지 와그작이 느껴져요' },
    { en: 'So crispy', ko: '바삭바삭해' },
    { en: 'My ears are happy', ko: '귀가 행복해요' },
    { en: 'How can it be this crunchy?', ko: '어떻게 이렇게 바삭하지?' },
    { en: 'Now I am hungry', ko: '저도 배고파졌어요' },
    { en: 'One bite, gone!', ko: '한입에 사라졌어!' },
    { en: 'Those happy cheeks', ko: '볼 빵빵한 거 봐' },
    { en: 'Is it sour or sweet?', ko: '셔요? 달아요?' },
    { en: 'The juice! Did you see that?', ko: '과즙 팡! 봤어요?' },
    { en: 'I am buying fruit tomorrow', ko: '내일 당장 과일 사러 가야지' },
    { en: 'My dog looked up at that sound', ko: '우리 강아지가 소리 듣고 쳐다봐요' },
    { en: 'Best part of my day', ko: '하루 중 제일 좋은 시간' },
    { en: 'Sugar all over your chin, hihi', ko: '턱에 설탕 묻었어요 ㅎㅎ' },
    { en: 'Chew well!', ko: '꼭꼭 씹어요!' },
    { en: 'Wow wow wow', ko: '우와 우와 우와' },
  ],
};

/** A skewer was put down unfinished. */
const pause: Script = {
  lines: [
    { en: 'Why did you stop?', ko: '왜 멈췄어요?' },
    { en: 'Have a sip of water', ko: '물 한 모금 마셔요' },
    { en: 'Take your time', ko: '천천히 먹어요' },
    { en: 'It is waiting for you…', ko: '꼬치가 기다려요…' },
    { en: 'Is it that sweet?', ko: '그렇게 달아요?' },
    { en: 'A little rest is fine', ko: '잠깐 쉬어도 돼요' },
    { en: 'I want the next crunch', ko: '다음 와그작 주세요' },
    { en: 'The pet would help you', ko: '펫이 도와줄 수 있대요' },
    { en: 'Don’t leave it half eaten!', ko: '먹다 말기 없기!' },
    { en: 'We are still here', ko: '우리 아직 보고 있어요' },
    { en: 'Which one is your favourite so far?', ko: '지금까지 뭐가 제일 맛있어요?' },
    { en: 'Did it stick to your teeth?', ko: '이에 붙었어요?' },
  ],
};

const afterEating: Script = {
  draw: 5,
  lines: [
    { en: 'All gone! Amazing', ko: '다 먹었다! 대단해요' },
    { en: 'Not one crumb left', ko: '부스러기도 안 남았네' },
    { en: 'That was a feast for the ears', ko: '귀가 호강했어요' },
    { en: 'Same time tomorrow?', ko: '내일도 같은 시간이죠?' },
    { en: 'Don’t forget to brush your teeth', ko: '양치 꼭 해요' },
    { en: 'I will dream of candy tonight', ko: '오늘 꿈에 사탕 나올 듯' },
    { en: 'Thank you for the show!', ko: '방송 고마워요!' },
    { en: 'What will you put on it next time?', ko: '다음엔 뭐 꽂을 거예요?' },
    { en: 'Well eaten!', ko: '잘 먹었습니다!' },
    { en: 'My favourite channel', ko: '제 최애 채널이에요' },
    { en: 'Bye bye, sleep tight', ko: '안녕, 잘 자요' },
    { en: 'I watched every bite', ko: '한 입도 안 놓치고 봤어요' },
  ],
  superChats: [
    { en: 'For the dentist 🦷', ko: '치과 갈 때 보태요 🦷' },
    { en: 'Buy yourself new fruit', ko: '새 과일 사 드세요' },
    { en: 'This made my day', ko: '덕분에 기분 좋아졌어요' },
    { en: 'Encore, please!', ko: '앙코르!' },
  ],
};

/** The live show in which the skewers are eaten. */
export const eatingShow = { 2: beforeEating, 3: eating, 4: pause, 5: afterEating };
