import type { Auth } from '../../contexts/AuthContext';
import { ImageAssets } from '../../kit/ImageAssets';
import type { Known } from '../../kit/navigation';
import { cfImage } from '../../kit/utils/cfImage';
import { roulettePictures } from '../../play/result/resultPictures';
import { DESK_TABLE } from '../../play/table/deskTable';
import { tablePictures } from '../../play/table/tablePictures';
import { cardPictures } from './cardPictures';

export const deliveryPictures = (
  { uiResources, deliveryFoods = [] }: Known<'Delivery'>,
  { userInfo }: Pick<Auth, 'userInfo'>,
) => [
  cfImage(uiResources?.deliveryBox),
  ImageAssets.deliveryMike,
  ImageAssets.heartBtn,
  ImageAssets.liveRed,
  ...tablePictures(userInfo.userCharacter.character.normalImage, deliveryFoods, DESK_TABLE),
];

/** The stamp card, and what was earned. */
export const deliveryResultPictures = ({ stampEventInfo }: Known<'Delivery'>) => [
  ...(stampEventInfo ? cardPictures(stampEventInfo) : []),
  ImageAssets.deliveryResultBackground,
  ...roulettePictures(),
];
