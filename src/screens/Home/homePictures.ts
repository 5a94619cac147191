import { PetMotionType } from '../../api/enums';
import type { Auth } from '../../contexts/AuthContext';
import { ImageAssets } from '../../kit/ImageAssets';
import { cfImage } from '../../kit/utils/cfImage';
import { petSize } from '../../play/room/pet/petBox';
import { roomPictures } from '../../play/room/roomPictures';

/** What is seen when Home opens: the room, and what can be pressed in it. */
export const homePictures = ({
  userInfo,
  homeButtonInfo,
}: Pick<Auth, 'userInfo' | 'homeButtonInfo'>) => [
  ...roomPictures(userInfo),
  ImageAssets.defaultProfile,
  ImageAssets.liveGray,
  ImageAssets.moneyIcon,
  ImageAssets.gemIcon,
  ImageAssets.coinPlus,
  ImageAssets.setting,
  ImageAssets.shopButtonIcon,
  ImageAssets.shopIcon,
  ...Object.values(homeButtonInfo).map(({ imagePath }) => imagePath),
  ...(userInfo.userPet?.pet.petMotions ?? [])
    .filter(({ type }) => type === PetMotionType.Default)
    .map((idle) => cfImage(idle.motionImage, petSize(idle, 1))),
];
