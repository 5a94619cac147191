import { ImageAssets } from '../../kit/ImageAssets';
import { shuffleArray } from '../../kit/utils/shuffleArray';
import type { PictureSource } from '../../platform/contract';

export interface CrowdFan {
  key: string;
  imageResource: PictureSource;
  zIndex: number;
  /** Before a jump, in ms. */
  delay: number;
  canSpeak?: true;
  /** How much higher the words hang, in layout units. */
  characterBubbleSpace?: number;
}

/** Both rows of fans, with their tops in stage heights. */
export const ROWS: readonly { key: string; topMargin: number; characters: CrowdFan[] }[] = [
  {
    key: 'top',
    topMargin: 0.34,
    characters: [
      { key: 'zeriz', imageResource: ImageAssets.fanSignFanCharacterZeriz, zIndex: 0, delay: 100 },
      {
        key: 'chirpy',
        imageResource: ImageAssets.fanSignFanCharacterChirpy,
        zIndex: 0,
        delay: 200,
        canSpeak: true,
      },
      {
        key: 'puffy',
        imageResource: ImageAssets.fanSignFanCharacterPuffy,
        zIndex: 2,
        delay: 300,
        canSpeak: true,
      },
      {
        key: 'lillime',
        imageResource: ImageAssets.fanSignFanCharacterLillime,
        zIndex: 1,
        delay: 400,
        canSpeak: true,
      },
      { key: 'nero', imageResource: ImageAssets.fanSignFanCharacterNero, zIndex: 0, delay: 500 },
    ],
  },
  {
    key: 'bottom',
    topMargin: 0.47,
    characters: [
      {
        key: 'bunderful',
        imageResource: ImageAssets.fanSignFanCharacterBunderful,
        zIndex: 3,
        delay: 600,
      },
      {
        key: 'pawsitive',
        imageResource: ImageAssets.fanSignFanCharacterPawsitive,
        zIndex: 4,
        delay: 700,
        canSpeak: true,
        characterBubbleSpace: 30,
      },
      {
        key: 'sasha',
        imageResource: ImageAssets.fanSignFanCharacterSasha,
        zIndex: 3,
        delay: 800,
        canSpeak: true,
        characterBubbleSpace: 60,
      },
      { key: 'misty', imageResource: ImageAssets.fanSignFanCharacterMisty, zIndex: 3, delay: 900 },
    ],
  },
];

const ALL = ROWS.flatMap(({ characters }) => characters);

interface Crowd {
  speaker: string | undefined;
  jumpers: readonly string[];
}

export const QUIET: Crowd = { speaker: undefined, jumpers: [] };

/** Who speaks and who jumps next: nobody does the same twice in a row. */
export const stirCrowd = ({ speaker, jumpers }: Crowd): Crowd => {
  const next = shuffleArray(ALL.filter(({ key, canSpeak }) => canSpeak && key !== speaker))[0]?.key;
  const rested = ALL.filter(({ key }) => key !== speaker && key !== next && !jumpers.includes(key));
  return {
    speaker: next,
    jumpers: shuffleArray(rested)
      .slice(0, 2)
      .map(({ key }) => key),
  };
};
