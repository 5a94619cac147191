import { Type } from 'typebox';
import { FanLetterContentType, FanLetterRewardType } from '../../src/api/enums';
import type { GrillFanLetter } from '../../src/api/GrillFanLetter';
import { get, post } from '../core/area';
import { earnGems, earnMoney } from '../core/player';
import { LANGUAGES, type Words, wordsFor } from '../core/words';
import { file, series } from './foods';
import { grillOf } from './progress';

interface Letter {
  from: Words;
  text: Words;
  fanArt?: string;
  present: { type: FanLetterRewardType; amount: number; picture: string };
}

const { Money, Gem } = FanLetterRewardType;

/** Each comes once, in this order. The place of a letter is saved with players: only add to the end. */
const letters: readonly Letter[] = [
  {
    from: { en: 'Misty', ko: '미스티' },
    text: {
      en: 'Dear {creatorName},\n\nI toast a marshmallow whenever you are live. It tastes twice as good!\n\nHere is something for your next night at the camp.',
      ko: '{creatorName}님께\n\n방송을 볼 때마다 저도 마시멜로를 구워요. 두 배로 맛있어요!\n\n다음 캠핑에 보태 쓰세요.',
    },
    present: { type: Money, amount: 500, picture: '/content/shop/money-1.webp' },
  },
  {
    from: { en: 'Puffy', ko: '퍼피' },
    text: { en: 'For {creatorName}', ko: '{creatorName}님께' },
    fanArt: '/content/fans/Puffy-good.webp',
    present: { type: Gem, amount: 3, picture: '/content/shop/gems-1.webp' },
  },
];

const recordOf = ({ from, text, fanArt = '', present }: Letter, i: number): GrillFanLetter => ({
  moverImage: file('letter-courier'),
  letterImage: file('letter-sealed'),
  envelopBackImage: file('letter-back'),
  envelopFrontImage: file('letter-front'),
  paperImage: file('letter-paper'),
  boxImages: series('letter-box', 2).join(),
  fanLetterContents: [
    {
      type: fanArt ? FanLetterContentType.FanArt : FanLetterContentType.Text,
      nickname: from.en,
      contentText: text.en,
      fanArtImage: fanArt,
      fanLetterContentTranslations: LANGUAGES.map((languageCode) => ({
        languageCode,
        nickname: wordsFor(from, languageCode),
        contentText: wordsFor(text, languageCode),
      })),
    },
  ],
  fanLetterRewards: [
    { id: i + 1, type: present.type, amount: present.amount, rewardImage: present.picture },
  ],
});

/** The camp's post. */
export const fanLetterRoutes = [
  get('/fanLetter', {}, ({ player }) => {
    const next = grillOf(player).letters;
    const letter = letters[next];
    return { fanLetter: letter ? recordOf(letter, next) : null };
  }),

  post('/rewardFanLetter', { fanLetterRewardId: Type.Integer() }, ({ player, input }) => {
    const mine = grillOf(player);
    const letter = letters[mine.letters];
    if (!letter || input.fanLetterRewardId !== mine.letters + 1) return { result: false };
    mine.letters += 1;
    const { type, amount } = letter.present;
    (type === Money ? earnMoney : earnGems)(player, amount);
    return { result: true };
  }),
];
