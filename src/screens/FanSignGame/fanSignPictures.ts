import type { FanSignGameInfo } from '../../api/TycoonGameAPI';
import { Translator } from '../../i18n/Translator';
import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { cfImage } from '../../kit/utils/cfImage';
import { SECOND_ASSET_HOST } from '../../platform/settings';
import { JOY_PICTURES } from '../../play/arcade/Joy';
import { moodPictures } from '../../play/arcade/Visitor';
import { roulettePictures } from '../../play/result/resultPictures';
import { ROWS } from './crowd';
import { boardHeight, boardWidth } from './fanSignLayout';

export const BOARD = {
  uri: `${SECOND_ASSET_HOST}/glacette/fanSign/board.png`,
  width: boardWidth,
  height: boardHeight,
};

const TITLE_HEIGHT = 0.17 * SCREEN_HEIGHT;
export const TITLE = { width: 1.9095394736842106 * TITLE_HEIGHT, height: TITLE_HEIGHT };

/** Of what a fan wishes for. */
export const WISH = { width: 0.05 * SCREEN_HEIGHT, height: 0.05 * SCREEN_HEIGHT };

const { vipNormal, vipNope1, vipNope2, vipChange } = ImageAssets;
export const GUEST = { vipNormal, vipNope1, vipNope2, vipChange };

export const SIGNS = {
  ready: ImageAssets.fanSignReady,
  go: ImageAssets.fanSignGo,
  end: ImageAssets.fanSignEnd,
};

/** From a full clock to an empty one. */
export const CLOCK = Object.fromEntries(
  [
    ImageAssets.timer1,
    ImageAssets.timer2,
    ImageAssets.timer3,
    ImageAssets.timer4,
    ImageAssets.timer5,
    ImageAssets.timer7,
    ImageAssets.timer8,
    ImageAssets.timer9,
    ImageAssets.timer10,
    ImageAssets.timeOut,
  ].map((image, i) => [String(i), image]),
);

export const PHOTO_FACES = [
  ImageAssets.photoFace1,
  ImageAssets.photoFace2,
  ImageAssets.photoFace3,
  ImageAssets.photoFace4,
];

/** The streamer and the crowd, before the meeting. */
export const crowdPictures = () => [
  ImageAssets.fanSignGameBg,
  ImageAssets.fanSignTable,
  ImageAssets.fanSignTableItems,
  ImageAssets.lovelyFace,
  ImageAssets.fanSignCloseButton,
  ImageAssets.fanSignSignatureDrawing,
  cfImage(BOARD.uri, BOARD),
  cfImage(Translator.t('FanSignTitleImage'), TITLE),
  ...ROWS.flatMap(({ characters }) => characters).map(({ imageResource }) => imageResource),
];

/** No fan can be greeted without them. */
export const greetingPictures = ({ tycoonGameCustomers, tycoonGameMissions }: FanSignGameInfo) => [
  ImageAssets.shineFace,
  ImageAssets.guestContainer,
  ImageAssets.guestIcon,
  SIGNS.ready,
  SIGNS.go,
  ImageAssets.fanSignBubble,
  ImageAssets.fanSignArrow,
  ...tycoonGameMissions
    .flatMap(({ tycoonGameMissionSymbols }) => tycoonGameMissionSymbols)
    .map(({ imagePath }) => cfImage(imagePath, WISH)),
  ...tycoonGameCustomers.map((fan) => moodPictures(fan).waiting),
];

/** What a meeting shows after that, up to the photo. */
export const laterPictures = ({ tycoonGameCustomers }: FanSignGameInfo) => [
  ...Object.values(CLOCK),
  ...JOY_PICTURES,
  ImageAssets.fanSignWrongMark,
  ...tycoonGameCustomers.flatMap((fan) => [moodPictures(fan).good, moodPictures(fan).bad]),
  ImageAssets.wrongFace,
  ImageAssets.surprizedFace,
  ...Object.values(GUEST),
  ImageAssets.fanSignVipGift,
  ImageAssets.fanSignGiftSmall,
  ImageAssets.fanSignGiftOpen,
  ImageAssets.rewardEffect,
  ImageAssets.specialGuestMoney,
  ImageAssets.emptyButton,
  SIGNS.end,
  ImageAssets.fanSignResultBg,
  ImageAssets.fanSignPhotoFrame,
  ImageAssets.fanSignPhotoBg,
  ...PHOTO_FACES,
];

export const resultPictures = () => [ImageAssets.fanSignResultBg, ...roulettePictures()];
