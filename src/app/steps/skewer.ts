import { Translator } from '../../i18n/Translator';
import { ImageAssets } from '../../kit/ImageAssets';
import {
  candiedPictures,
  kitchenPictures,
  pouringPictures,
  skewerShowPictures,
  stovePictures,
} from '../../play/skewer/skewerPictures';
import { skinOf } from '../../play/skewer/syrup/skinOf';
import { collabSkin } from '../../screens/Collab/collabSkin';
import { showPictures } from '../../screens/Collab/eating/showPictures';
import { CARD_PICTURES } from '../../screens/Collab/entering/guestPictures';
import { firstKitchenPictures } from '../../screens/Collab/kitchen/offerFruits';
import { onAir, roulette } from './parts';
import { type Game, step } from './Step';

const skewer: Game = [
  step('Kitchen', () => [
    ...kitchenPictures(),
    ImageAssets.defaultThemeBtnActive,
    ImageAssets.kitchenNextButtonActive,
  ]),
  step(
    'Sugar',
    ({ selectedTheme = null }) => [
      selectedTheme?.sugarScreen.background ?? ImageAssets.sugarBackground,
      ...stovePictures(skinOf(selectedTheme)),
    ],
    ({ selectedTheme = null }) => pouringPictures(skinOf(selectedTheme)),
  ),
  step(
    'GlacetteEating',
    ({ fruitList = [] }, { userInfo }) => [...skewerShowPictures(userInfo, fruitList), ...onAir()],
    ({ selectedTheme }) => [
      selectedTheme?.completeScreen.background ?? ImageAssets.nightBg,
      selectedTheme?.completeScreen.smallBackground ?? ImageAssets.loadingBG,
      Translator.t('eatingEndTitleImage'),
      ImageAssets.eatingStick,
      ImageAssets.heart,
      ImageAssets.chatIcon,
      ...roulette(),
      ImageAssets.dayBg,
      ImageAssets.levelEffect,
      ImageAssets.lovelyFace,
    ],
  ),
];

const collab: Game = [
  step('CollabEntering', () => [ImageAssets.collabEnteringBg, ...CARD_PICTURES]),
  step(
    'CollabKitchen',
    ({ collabInfo, kitchenInfo }) =>
      collabInfo && kitchenInfo ? firstKitchenPictures({ collabInfo, kitchenInfo }) : [],
    ({ collabInfo }) => [
      ImageAssets.stickUpperArea,
      collabInfo?.selectedTheme?.kitchenNextButtonActive ?? ImageAssets.kitchenNextButtonActive,
    ],
  ),
  step(
    'CollabSugar',
    ({ collabInfo }) =>
      collabInfo
        ? [
            collabInfo.selectedTheme?.sugarBackground ?? ImageAssets.sugarBackground,
            ...stovePictures(collabSkin(collabInfo.selectedTheme)),
          ]
        : [],
    ({ collabInfo }) => (collabInfo ? pouringPictures(collabSkin(collabInfo.selectedTheme)) : []),
  ),
  step(
    'CollabEating',
    ({ collabInfo, fruitList = [] }) => [
      ...(collabInfo ? showPictures(collabInfo) : []),
      ...candiedPictures(fruitList),
      ...onAir(),
    ],
    () => [ImageAssets.confetti],
  ),
  step('CollabResult', () => [
    ImageAssets.collabResultBG,
    ImageAssets.collabResultFrame,
    ImageAssets.collabResultMatchingFrame,
    ImageAssets.stick,
    ...roulette(),
  ]),
];

export const games: readonly Game[] = [skewer, collab];
