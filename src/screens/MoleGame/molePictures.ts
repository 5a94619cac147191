import type { MoleGameInfo } from '../../api/MoleGameAPI';
import { ASSET_HOST } from '../../platform/settings';
import { COIN } from '../../play/arcade/coin';

/** The name of the bonus stage. */
export const BONUS_TITLE = `${ASSET_HOST}/moleGame/bonus_title.png`;

/** What a game needs that the lobby doesn't show. */
export const playPictures = ({ characterInfoList, uiResources }: MoleGameInfo) => {
  const { hole, magician, poppingTime } = uiResources;
  return [
    uiResources.inGameBackgroundImage,
    uiResources.floorImage,
    ...Object.values(hole),
    ...characterInfoList.map(({ normalImage }) => normalImage),
    uiResources.timerImage,
    poppingTime.pumpkin,
    uiResources.readyImage,
    uiResources.goImage,
    ...Object.values(magician),
    uiResources.hammer,
    uiResources.hitMark,
    COIN,
    ...characterInfoList.flatMap((one) => [one.hitImage, one.normalImageWithPop]),
    uiResources.endImage,
  ];
};

export const pumpkinPictures = ({ uiResources: { poppingTime } }: MoleGameInfo) => [
  poppingTime.background,
  BONUS_TITLE,
  ...Object.values(poppingTime.box),
  ...poppingTime.popCandyList,
];
