import { PromoRewardType } from '../../../api/enums';
import { cfImage } from '../../../kit/utils/cfImage';

interface Banner {
  url: string;
  /** Only their proportion counts. */
  width: number;
  height: number;
}

/** The pictures of a code machine, as a stand's record holds them in JSON text. */
export interface SecretCodeStandMetadata {
  items: { order: number; url: string; type: string }[];
  /** Of each row and each column, in parts of the machine's height. */
  itemsRelativePosition: { top: number[]; left: number[] };
  standUrl: string;
  banner: { backUrl: string; long: Banner; short: Banner };
  icons: { giftUrl: string; lockUrl: string; checkUrl: string };
  modal: {
    bgUrl: string;
    inputUrl: string;
    buttonUrl: string;
    closeUrl: string;
    placeholderColor: string;
    hintBubble?: { url?: string; code?: string };
  };
}

/** More prizes have no place. */
const PLACES = 9;

/** Null for text that can't be read: then there is no machine. */
export const readMachine = (text: string | undefined): SecretCodeStandMetadata | null => {
  try {
    const look: Partial<SecretCodeStandMetadata> = JSON.parse(text ?? '');
    if (!look.banner || !look.modal || !look.icons || !look.itemsRelativePosition) return null;
    const items = [...(look.items ?? [])].sort((a, b) => a.order - b.order).slice(0, PLACES);
    return { ...(look as SecretCodeStandMetadata), items };
  } catch {
    return null;
  }
};

/** What is seen of a machine before it takes a code, by its text. */
export const machinePictures = (text: string | undefined): string[] => {
  const look = readMachine(text);
  if (!look) return [];
  const { banner, standUrl, items, icons } = look;
  const prizes = items.map(({ url }) => url);
  const pictures = [banner.backUrl, standUrl, banner.long.url, ...prizes];
  return [...pictures, icons.lockUrl, icons.giftUrl].map((picture) => cfImage(picture));
};

/** Which prize the paw takes for a reward: none for what doesn't lie there. Presents always stay. */
export const prizeFor = (
  { items }: Pick<SecretCodeStandMetadata, 'items'>,
  reward: PromoRewardType,
): number => items.findIndex(({ type }) => type === PromoRewardType[reward]);
