import type { DeliveryUiResources } from '../../api/DeliveryAPI';
import { LunchStandType, ParfaitContainerType } from '../../api/enums';
import type { ParfaitInfo } from '../../api/ParfaitInfo';
import { ImageAssets } from '../../kit/ImageAssets';
import { cfImage } from '../../kit/utils/cfImage';
import { picturesOn } from '../../play/counter/picturesOn';
import { deskFor } from '../../play/store/deskFor';
import { storeTable } from '../../play/store/storeTable';
import { DESK_TABLE } from '../../play/table/deskTable';
import { listOf } from '../../play/table/EdibleFood';
import { CHAIR } from '../../play/table/PetSeat';
import { tablePictures } from '../../play/table/tablePictures';
import { cardPictures } from '../../screens/Delivery/cardPictures';
import { APP_PICTURES } from '../../screens/DeliveryOrder/appPictures';
import { ridePictures } from '../../screens/DeliveryOrder/ridePictures';
import { firePictures } from '../../screens/Grill/fire/firePictures';
import { matchPictures } from '../../screens/Grill/match/matchPictures';
import { WISPS } from '../../screens/HotSpring/spa/Ambience';
import { onCharacter } from '../../screens/HotSpring/spa/onCharacter';
import { dispenserPictures } from '../../screens/Lunch/drinks/dispenser';
import { showPictures } from '../../screens/Lunch/eating/showPictures';
import { standsOf as lunchStandsOf } from '../../screens/Lunch/lunchStands';
import { UI_RESOURCES } from '../../screens/MiniMart/scene';
import { CREAM } from '../../screens/Parfait/glass/ParfaitGlass';
import { standsOf } from '../../screens/Parfait/parfaitStands';
import { hungryPet, newFood, onAir, roulette, till } from './parts';
import { type Game, menu, step } from './Step';

const store: Game = [
  step('ConvenienceStand', () => [
    ImageAssets.convenienceDoorsLeft,
    ImageAssets.convenienceDoorsRight,
    ImageAssets.convenienceExit,
  ]),
  step(
    'ConvenienceCheckout',
    ({ uiResources }) => [uiResources?.bg[0], ...till()],
    () => [
      ImageAssets.card,
      ImageAssets.cardMoney,
      ImageAssets.cardCatHand1,
      ImageAssets.cardCatHand2,
      ImageAssets.cardCatHand3,
    ],
  ),
  step(
    'ConvenienceEating',
    ({ uiResources, convenienceFoods = [] }, { userInfo }) => [
      uiResources?.eatingBackground,
      uiResources && deskFor(convenienceFoods, uiResources),
      ...(userInfo.userPet ? [cfImage(uiResources?.petChair, CHAIR)] : []),
      ...onAir(),
      ...tablePictures(
        userInfo.userCharacter.character.normalImage,
        convenienceFoods,
        storeTable(convenienceFoods),
        userInfo.userPet?.pet.petMotions,
      ),
      ...hungryPet(userInfo),
    ],
    () => [
      ImageAssets.convenienceResultBackground,
      ImageAssets.conveniencePhoneBackground,
      ...roulette(),
    ],
  ),
];

const mart: Game = [
  step('MiniMartStand', (_, { homeButtonInfo: { miniMart } }) => [
    miniMart?.loadingScreenDoorLeft,
    miniMart?.loadingScreenDoorRight,
    ImageAssets.convenienceExit,
  ]),
  step(
    'MiniMartCheckout',
    () => [UI_RESOURCES.standBackground, ...till()],
    () => [ImageAssets.vipCard],
  ),
  step('MiniMartEating', ({ miniMartFoods = [] }, { userInfo }) => [
    UI_RESOURCES.eatingBackground,
    UI_RESOURCES.desk,
    UI_RESOURCES.petChair,
    ...onAir(),
    ...miniMartFoods.flatMap(({ packageImage, mukbangFood }) => [
      packageImage,
      ...mukbangFood.mukbangFoodSteps.map(({ foodBoxImage }) => foodBoxImage),
    ]),
    ...hungryPet(userInfo),
  ]),
  step('MiniMartResult', () => [
    ImageAssets.convenienceResultBackground,
    ImageAssets.conveniencePhoneBackground,
    ...roulette(),
  ]),
];

const camp: Game = [
  step(
    'GrillScoop',
    (_, { homeButtonInfo: { camping } }) => [
      camping?.loadingScreenImagePath,
      camping?.loadingScreenPropImagePath,
      ImageAssets.grillingLoadingFood1,
      ImageAssets.grillingLoadingFood2,
      ImageAssets.grillingLoadingFood3,
    ],
    ({ grillInfo }) => [
      cfImage(grillInfo?.grillTheme.skewerScreenCompleteBgImage),
      ImageAssets.grillingCompleteEffect,
    ],
  ),
  step('GrillMatch', ({ grillInfo }) => [
    ...(grillInfo ? matchPictures(grillInfo) : []),
    ImageAssets.firePitBack,
    ImageAssets.firePitFront,
  ]),
  step(
    'GrillFireRevamp',
    ({ grillInfo, matchStick = grillInfo?.matchBox.matchBoxSticks[0]?.matchStick }) => [
      ...(grillInfo && matchStick ? firePictures(grillInfo.grillTheme, matchStick, []) : []),
      ImageAssets.campingBoard,
    ],
    ({ grillInfo }) => [
      grillInfo?.grillTheme.cookingScreenCompleteBgImage,
      grillInfo?.grillTheme.cookingScreenCompleteBannerImage,
      grillInfo?.grillTheme.cookingScreenCompleteSparkleGif,
    ],
  ),
  step('GrillEating', ({ grillInfo }, { userInfo }) => [
    grillInfo?.grillTheme.mukbangBgImage,
    grillInfo?.grillTheme.mukbangTableImage,
    grillInfo?.grillTheme.mukbangPetChairImage,
    ImageAssets.grillBottomOverlay,
    grillInfo?.userGrillLevels.at(-1)?.grillLevel.iconImage,
    ...onAir(),
    ...hungryPet(userInfo),
  ]),
  step(
    'GrillResult',
    ({ grillInfo }) => [
      grillInfo?.grillTheme.resultScreenBgImage,
      grillInfo?.grillTheme.resultScreenPhotoFrameImage,
      grillInfo?.grillTheme.resultScreenButtonImage,
      ...roulette(),
    ],
    newFood,
  ),
];

const counterOf = (info: ParfaitInfo | undefined, type: ParfaitContainerType) =>
  info ? standsOf(info, type).slice(0, 2).flatMap(picturesOn) : [];

const cafe: Game = [
  step('ParfaitStack', (_, { homeButtonInfo: { parfait } }) => [parfait?.loadingScreenImagePath]),
  step('ParfaitWhippedCream', ({ parfaitInfo }) => [
    parfaitInfo?.parfaitTheme.whippedCreamBgImage ?? ImageAssets.whippedCreamBg,
    parfaitInfo?.parfaitTheme.whippedCreamCanImage ?? ImageAssets.parfaitCreamSpray,
    ImageAssets.parfaitCreamBack,
    ImageAssets.parfaitCreamCupFront,
  ]),
  step('ParfaitIcecream', ({ parfaitInfo }) => [
    ...counterOf(parfaitInfo, ParfaitContainerType.Icecream),
    CREAM[0],
    ImageAssets.redArrowButtonLeft,
  ]),
  step(
    'ParfaitDeco',
    ({ parfaitInfo }) => [
      ...counterOf(parfaitInfo, ParfaitContainerType.Decorator),
      ImageAssets.convenienceNextButtonDisabled,
      ImageAssets.convenienceNextButton,
    ],
    ({ parfaitInfo }) => [
      parfaitInfo?.parfaitTheme.parfaitCreateCompleteBgImage ?? ImageAssets.parfaitCompleteBg,
      parfaitInfo?.parfaitTheme.parfaitCreateCompleteBoardImage ?? ImageAssets.parfaitStackFrame,
      parfaitInfo?.parfaitTheme.parfaitCreateCompleteTitleImage ?? ImageAssets.parfaitCompleteTitle,
      ImageAssets.confettiMore,
    ],
  ),
  step('ParfaitEating', ({ parfaitInfo }) => [
    parfaitInfo?.parfaitTheme.eatingBgImage ?? ImageAssets.parfaitEatingBg,
    parfaitInfo?.parfaitTheme.eatingDeskImage ?? ImageAssets.parfaitEatingDesk,
    ...onAir(),
  ]),
  step(
    'ParfaitResult',
    ({ parfaitInfo }) => [
      parfaitInfo?.parfaitTheme.eatingResultScreenBgImage ?? ImageAssets.parfaitResultBg,
      ...roulette(),
    ],
    newFood,
  ),
];

const canteen: Game = [
  step('LunchScoop', (_, { homeButtonInfo: { lunch } }) => [
    lunch?.loadingScreenImagePath,
    lunch && ImageAssets.lunchEatingDeskImage,
    lunch?.loadingScreenTrayStackImage,
    lunch?.loadingScreenPickupTrayImage,
  ]),
  step('LunchBeverage', ({ lunchInfo }) =>
    lunchInfo
      ? [
          lunchInfo.lunchSchool.beverageBgImage,
          ...lunchStandsOf(lunchInfo, LunchStandType.BEVERAGE).slice(0, 1).flatMap(picturesOn),
        ]
      : [],
  ),
  step('LunchDispenser', ({ lunchInfo }) => (lunchInfo ? dispenserPictures(lunchInfo) : [])),
  step('LunchEating', ({ lunchInfo, lunchTrayFoods, rainbowFoods }) => [
    lunchInfo?.lunchSchool.eatingBgImage,
    lunchInfo?.lunchSchool.eatingDeskImage,
    ...onAir(),
    ...(lunchInfo && lunchTrayFoods
      ? showPictures({ lunchInfo, lunchTrayFoods, rainbowFoods })
      : []),
  ]),
  step(
    'LunchResult',
    ({ lunchInfo }) => [lunchInfo?.lunchSchool.eatingResultScreenBgImage, ...roulette()],
    newFood,
  ),
];

const delivery: Game = [
  menu(
    'DeliveryOrder',
    (_, { homeButtonInfo }) =>
      homeButtonInfo.deliveryGame
        ? [ImageAssets.phoneBackground, ImageAssets.pobbiEatsLogo, ...APP_PICTURES]
        : [],
    ({ uiResources }: { uiResources?: DeliveryUiResources }) =>
      uiResources ? ridePictures(uiResources) : [],
  ),
  step(
    'Delivery',
    ({ uiResources, deliveryFoods = [] }, { userInfo }) => [
      cfImage(uiResources?.deliveryBox),
      ImageAssets.deliveryMike,
      ImageAssets.heartBtn,
      ...tablePictures(userInfo.userCharacter.character.normalImage, deliveryFoods, DESK_TABLE),
    ],
    ({ stampEventInfo }) => [
      ...(stampEventInfo ? cardPictures(stampEventInfo) : []),
      ImageAssets.deliveryResultBackground,
      ...roulette(),
    ],
  ),
];

const spring: Game = [
  step('HotSpringLobby', (_, { homeButtonInfo }) =>
    homeButtonInfo.hotSpring
      ? [
          ImageAssets.hotSpringLobbyBg,
          ImageAssets.hotSpringCat,
          ImageAssets.fanSignCloseButton,
          ImageAssets.hotSpringPlayButton,
        ]
      : [],
  ),
  step('HotSpringLoading', () => [
    ImageAssets.hotSpringSubway,
    ImageAssets.hotSpringTrainStart,
    ImageAssets.hotSpringTrainMiddle,
    ImageAssets.hotSpringTrain,
    ImageAssets.hotSpringBag,
    ImageAssets.lovelyFace,
    ImageAssets.shineFace,
  ]),
  step('HotSpring', ({ hotSpringInfo }, { userInfo }) =>
    hotSpringInfo
      ? [
          hotSpringInfo.backgroundImage,
          hotSpringInfo.waterImage,
          ...[hotSpringInfo.characterImage, ...listOf(hotSpringInfo.waterFaceImages)].map(
            onCharacter,
          ),
          ...hotSpringInfo.hotSpringDecos.flatMap(({ defaultImage }) => listOf(defaultImage)),
          ImageAssets.hotSpringClose,
          ImageAssets.eatingFace,
          ImageAssets.ooFace,
          ...WISPS,
          ...hungryPet(userInfo),
        ]
      : [],
  ),
];

export const games: readonly Game[] = [store, mart, camp, cafe, canteen, delivery, spring];
