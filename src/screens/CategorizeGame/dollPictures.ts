import type { CategorizeGameInfo } from '../../api/CategorizeGameAPI';
import { COIN } from '../../play/arcade/coin';

/** What a game needs that its intro doesn't show. */
export const playPictures = (info: CategorizeGameInfo) => {
  const { numbers, ...pictures } = info.uiResources;
  const kinds = [
    ...info.leftCategorizeGameCharacters,
    ...info.rightCategorizeGameCharacters,
    info.poppingTimeCharacter,
  ];
  return [
    pictures.readyImage,
    pictures.goImage,
    pictures.scoop,
    ...kinds.map(({ normalImage }) => normalImage),
    pictures.leftButton,
    pictures.rightButton,
    ...kinds.map(({ goodImage }) => goodImage),
    pictures.leftButtonActive,
    pictures.rightButtonActive,
    ...numbers,
    pictures.combo,
    ...kinds.map(({ badImage }) => badImage),
    pictures.timerImage,
    pictures.feverBackgroundImage,
    pictures.feverTitle,
    pictures.endImage,
    pictures.poppingTimeBackgroundImage,
    pictures.poppingTimeTitle,
    COIN,
  ];
};

export const resultPictures = ({ uiResources }: CategorizeGameInfo) => [
  uiResources.resultBackgroundImage,
  uiResources.resultCharacterImage,
  uiResources.resultCharacterBonusImage,
];
