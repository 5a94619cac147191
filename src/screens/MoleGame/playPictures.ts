import type { MoleGameInfo } from '../../api/MoleGameAPI';

/** What a game needs that the lobby doesn't show, up to its result. */
export const playPictures = ({ characterInfoList, uiResources }: MoleGameInfo) => {
  const { hole, magician, poppingTime, resultScreen } = uiResources;
  return [
    uiResources.inGameBackgroundImage,
    uiResources.floorImage,
    ...Object.values(hole),
    ...characterInfoList.map(({ normalImage }) => normalImage),
    uiResources.readyImage,
    uiResources.goImage,
    ...Object.values(magician),
    uiResources.hammer,
    uiResources.hitMark,
    ...characterInfoList.flatMap((one) => [one.hitImage, one.normalImageWithPop]),
    uiResources.timerImage,
    uiResources.endImage,
    poppingTime.pumpkin,
    poppingTime.background,
    ...Object.values(poppingTime.box),
    ...poppingTime.popCandyList,
    ...Object.values(resultScreen),
  ];
};
