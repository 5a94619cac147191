import type { FanLetterContentType, FanLetterRewardType } from './enums';

/** What a viewer sends during the camp's show, with a present. */
export interface GrillFanLetter {
  /** Who brings it. */
  moverImage: string;
  letterImage: string;
  envelopBackImage: string;
  envelopFrontImage: string;
  paperImage: string;
  /** With commas between them: one of them is drawn. */
  boxImages: string;
  /** Only the first one is read. */
  fanLetterContents: FanLetterContent[];
  /** Only the first one is given. */
  fanLetterRewards: FanLetterReward[];
}

interface FanLetterContent {
  type: FanLetterContentType;
  nickname: string;
  /** "{creatorName}" in it is the player. */
  contentText: string;
  fanArtImage: string;
  fanLetterContentTranslations: { languageCode: string; nickname: string; contentText: string }[];
}

interface FanLetterReward {
  id: number;
  type: FanLetterRewardType;
  amount: number;
  rewardImage: string;
}
