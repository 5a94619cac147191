import type { Words } from '../core/words';

/** Who offers money in a live show, and what they say. */
export const sponsors: { avatar: string; text: Words }[] = [
  {
    avatar: 'grandpa',
    text: {
      en: 'My fruit shop would love to be in your show!',
      ko: '우리 과일 가게도 방송에 나오고 싶어요!',
    },
  },
  {
    avatar: 'painter',
    text: {
      en: 'I paint candy all day. May I pay for some?',
      ko: '하루 종일 사탕만 그려요. 하나 사 드려도 될까요?',
    },
  },
  {
    avatar: 'bunny',
    text: {
      en: 'Hop Sugar here. Tell everybody how sweet it is!',
      ko: '깡총 설탕입니다. 얼마나 단지 알려 주세요!',
    },
  },
  {
    avatar: 'penguin',
    text: {
      en: 'Cool Fridges would like to keep your fruit fresh.',
      ko: '꽁꽁 냉장고가 과일을 신선하게 지켜 드릴게요.',
    },
  },
  {
    avatar: 'reader',
    text: {
      en: 'I am writing a book on sweets. You are in it!',
      ko: '디저트 책을 쓰는데, 주인공이 되어 주세요!',
    },
  },
];
