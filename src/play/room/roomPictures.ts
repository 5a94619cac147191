import type { UserInfo } from '../../api/records';
import { ImageAssets } from '../../kit/ImageAssets';

/** What must be loaded before the streamer's room can be seen in one piece. */
export const roomPictures = ({
  userBackground,
  userCharacter,
  userDesk,
  userDeskItem,
}: UserInfo) => [
  userBackground.background.imagePath,
  userCharacter.character.normalImage,
  ImageAssets.defaultFace,
  userDesk.desk.imagePath,
  userDeskItem?.deskItem.imagePath,
  ImageAssets.liveStartButton,
];
