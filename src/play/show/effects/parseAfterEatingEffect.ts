import { ConvenienceFoodAfterEffectType } from '../../../api/enums';

/** What happens when a food has been eaten. */
export interface AfterEatingEffectInfo {
  type: ConvenienceFoodAfterEffectType;
  effectImages: string[];
  /** 1 is the pictures' usual size. */
  size: number;
  isRotate: boolean;
  speedMultiplier: number;
  /** How the dark background is haunted. */
  subType?: string;
  /** Into what shape the streamer is brought. */
  subtype?: string;
  /** The streamer's new clothes. */
  characterImage?: string;
  /** A sound's address. */
  effectSound?: string;
}

const { HauntedBackground, Drop, Rising, WalkingDead } = ConvenienceFoodAfterEffectType;
const FILLS_SCREEN = [HauntedBackground, Drop, Rising, WalkingDead];
const HAUNTINGS = ['blinking', 'hands', 'passEffect'];

/** All that has to be there before it starts. */
export const picturesOf = ({ effectImages, characterImage }: AfterEatingEffectInfo): string[] =>
  characterImage ? [...effectImages, characterImage] : effectImages;

const read = (text: string): Partial<AfterEatingEffectInfo> | null => {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
};

/**
 * Reads the effect that a food's record holds as JSON text. Null, which means no effect, for
 * whatever could not be shown: a show must never hang on a text of the server.
 */
export const parseAfterEatingEffect = (
  text: string | null | undefined,
): AfterEatingEffectInfo | null => {
  const given = text ? read(text) : null;
  if (typeof given?.type !== 'number') return null;
  if (!(given.type in ConvenienceFoodAfterEffectType)) return null;

  const effectImages = Array.isArray(given.effectImages) ? given.effectImages : [];
  if (FILLS_SCREEN.includes(given.type) && effectImages.length === 0) return null;
  if (given.type === HauntedBackground && !HAUNTINGS.includes(given.subType ?? '')) return null;
  return {
    ...given,
    type: given.type,
    effectImages,
    size: Number(given.size) || 1,
    isRotate: given.isRotate === true,
    speedMultiplier: Number(given.speedMultiplier) || 1,
  };
};
