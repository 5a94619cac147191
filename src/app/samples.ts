import { CategorizeGameAPI } from '../api/CategorizeGameAPI';
import { CollabAPI } from '../api/CollabAPI';
import { ConvenienceAPI, type ConvenienceStandInfo } from '../api/ConvenienceAPI';
import { DeliveryAPI } from '../api/DeliveryAPI';
import { DecorItemType, EaterType, EatingType } from '../api/enums';
import { KitchenAPI } from '../api/KitchenAPI';
import { MoleGameAPI } from '../api/MoleGameAPI';
import type { AdoptionInfo } from '../api/ShopAPI';
import { StampEventAPI } from '../api/StampEventAPI';
import { TycoonGameAPI } from '../api/TycoonGameAPI';
import type { RouteParameters } from '../kit/navigation';
import { ASSET_HOST } from '../platform/settings';
import { sampleFoods } from '../screens/BasicEating/sampleFoods';
import { sampleAlbum } from '../screens/CatchPhotoGame/sampleAlbum';
import { sampleGuest } from '../screens/ChristmasMarket/eating/sampleGuest';
import { sampleEvent } from '../screens/EventAttendance/sampleEvent';
import { sampleLetter } from '../screens/Grill/fanLetter/sampleLetter';
import { sampleGifts } from '../screens/Grill/oldFire/sampleGifts';
import { eatenSticks, sampleFeast, sampleSticks } from '../screens/Grill/sampleSticks';
import { sampleSpring } from '../screens/HotSpring/sampleSpring';
import { eatenTray, ORANGE_JUICE, sampleTray } from '../screens/Lunch/sampleTray';
import { sampleBasket } from '../screens/MiniMart/sampleBasket';
import { finishedParfait, sampleParfait } from '../screens/Parfait/sampleParfait';
import { drawOuting } from '../screens/Puzzle/PuzzlePhoto';
import { sampleMascot } from '../screens/Puzzle/sampleMascot';
import { createRaceData } from '../screens/Recap/race/raceData';
import { sampleAward } from '../screens/Recap/sampleAward';

type Sample<Parameters> = Parameters | (() => Promise<Parameters>);

const { Whole, Pieces, Drink, Munched, Dish } = EatingType;

/** A skewer of the kitchen's first fruits, straight from the stove. */
export const skewer = async () => {
  const { kitchenInfo } = await KitchenAPI.getKitchenInfo({});
  return { fruitList: kitchenInfo.kitchenFruits.slice(1, 4), selectedTheme: null };
};

/** The same skewer in a show with a guest. */
const collab = async () => {
  const { collabInfo } = await CollabAPI.getCollabInfo({ myCharacterId: 1 });
  const { kitchenInfo } = await KitchenAPI.getKitchenInfo({});
  const fruitList = kitchenInfo.kitchenFruits.slice(1, 4);
  return { collabInfo, kitchenInfo, fruitList, showStageIncrease: false };
};

const foodsOf = (stands: readonly ConvenienceStandInfo[]) =>
  stands
    .flatMap(({ convenienceRows }) => convenienceRows)
    .flatMap(({ conveniencePlacements }) => conveniencePlacements)
    .map(({ convenienceFood }) => convenienceFood);

/** Five foods of the store, each eaten in another way. One is the pet's. */
const basket = async () => {
  const { convenienceStands, uiResources } = await ConvenienceAPI.getConvenienceStands({});
  const foods = foodsOf(convenienceStands);
  const eaten = [Munched, Drink, Dish, Whole, Pieces].map((way) =>
    foods.find(({ eatingType }) => eatingType === way),
  );
  const snack = foods.find(({ eaterType }) => eaterType === EaterType.Pet);
  const convenienceFoods = [...eaten.slice(0, 4), snack].filter((food) => food !== undefined);
  return { convenienceFoods, uiResources };
};

/** Cocoa, snowmen and a gingerbread man. */
const sleigh = async () => {
  const { convenienceStands, uiResources } = await ConvenienceAPI.getChristmasStands();
  const foods = foodsOf(convenienceStands);
  const convenienceFoods = [Drink, Pieces, Whole].flatMap(
    (way) => foods.find(({ eatingType }) => eatingType === way) ?? [],
  );
  return { convenienceFoods, uiResources };
};

/** The same in the box with the most balloons, and with a guest. */
const present = async () => {
  const { packageBoxList, packageDecoList } = (await ConvenienceAPI.getPackageInfo()).packageInfo;
  const [selectedPackageBox, selectedPackageDeco] = [packageBoxList.at(-1), packageDecoList.at(-1)];
  if (!selectedPackageBox || !selectedPackageDeco) throw new Error('Nothing to wrap it in');
  return {
    ...(await sleigh()),
    selectedPackageBox,
    selectedPackageDeco,
    guestCharacter: sampleGuest,
    poopRewards: [],
    specialGuestMoneyReward: 0,
  };
};

/** A game of moles that has just ended, with the bonus for a high score. */
const moleScore = async () => {
  const { moleGameInfo } = await MoleGameAPI.getMoleGameInfo();
  return { moleGameInfo, pointAmount: 6400, moneyAmount: 130 };
};

/** More than come at once. */
const sampleArt = Array.from({ length: 25 }, (_, i) => ({
  imageUrl: `${ASSET_HOST}/content/fans/${['Sasha', 'Misty', 'Puffy'][i % 3]}-good.webp`,
  nickname: `Fan ${i + 1}`,
}));

/** The fans, without a signature. */
const meeting = async () => {
  const { fanSignGame } = await TycoonGameAPI.getFanSignGameInfo();
  return { fanSignGame, signImage: '' };
};

/** Three dishes that are eaten in different ways, and the stamp card. */
const order = async () => {
  const { deliveryFoodList, uiResource } = await DeliveryAPI.getDeliveryFoodList({
    currentTime: 20,
  });
  const { stampEventInfo } = await StampEventAPI.getStampEventInfo();
  const deliveryFoods = [Dish, Drink, Munched].flatMap(
    (way) => deliveryFoodList.find(({ eatingType }) => eatingType === way) ?? [],
  );
  return { deliveryFoods, uiResources: uiResource, stampEventInfo };
};

export const pet: AdoptionInfo = {
  id: 9,
  name: 'Bunny',
  translations: [],
  imagePath: `${ASSET_HOST}/content/pets/bunny-idle.webp`,
  price: 0,
  fakePrice: 0,
  owned: true,
  isNew: false,
  badgeImagePath: '',
  decorItemType: DecorItemType.Pet,
  isEditMode: false,
};

/**
 * What the development list opens each screen with: ready-made parameters, or a function that
 * asks the server for them. Long ones lie beside their screen.
 */
export const samples: { [Name in keyof RouteParameters]-?: Sample<RouteParameters[Name]> } = {
  Home: undefined,
  Goodbye: undefined,
  Kitchen: undefined,
  Sugar: skewer,
  Setting: undefined,
  Shop: undefined,
  Eating: skewer,
  GlacetteEating: skewer,
  TycoonGame: undefined,
  TycoonGameReward: () => TycoonGameAPI.getTycoonGameInfo(),
  FanArt: { fanArts: sampleArt },
  FanSignGameIntro: undefined,
  FanSignGamePlay: async () => ({ ...(await meeting()), hasGuest: true }),
  FanSignGameResult: async () => ({ ...(await meeting()), isSpecialGuestSuccess: true }),
  Inquiry: { isLogin: false },
  CollabEntering: undefined,
  CollabKitchen: collab,
  CollabSugar: collab,
  CollabEating: collab,
  CollabResult: collab,
  InappPurchase: undefined,
  GemDraw: () => StampEventAPI.getGemDraw(),
  GrillFire: sampleGifts,
  GrillFanLetter: sampleLetter,
  GrillFireRevamp: sampleSticks,
  GrillMergedFoodBBQ: sampleFeast,
  GrillEating: sampleSticks,
  GrillResult: eatenSticks,
  CatchPhotoGameLoading: undefined,
  CatchPhotoGame: undefined,
  CatchPhotoGameResult: sampleAlbum(),
  RecapIntro: undefined,
  RecapAnimation: { ...sampleAward, raceData: createRaceData(), chatTypes: [] },
  RecapResult: sampleAward,
  RecapShare: sampleAward,
  Puzzle: undefined,
  PuzzleEating: { puzzlePositions: sampleMascot },
  PuzzleResult: { puzzlePositions: sampleMascot, outing: drawOuting() },
  ComponentEntityExample: undefined,
  MoleGame: undefined,
  MoleGamePoppingTime: moleScore,
  MoleGameResult: async () => ({ ...(await moleScore()), isPoppingTime: false }),
  AdventCalendar: undefined,
  CategorizeGame: undefined,
  CategorizeGameResult: async () => ({
    gameInfo: (await CategorizeGameAPI.getGameInfo()).categorizeGameInfo,
    totalPoints: 5640,
    isPoppingTime: false,
  }),
  DeliveryOrder: undefined,
  Delivery: order,
  EventAttendance: sampleEvent(6),
  HotSpringLobby: undefined,
  HotSpringLoading: { hotSpringId: 1 },
  HotSpring: sampleSpring,
  ConvenienceStand: undefined,
  ConvenienceCheckout: basket,
  ConvenienceEating: basket,
  LunchEating: sampleTray,
  ChristmasStand: undefined,
  ChristmasPackage: sleigh,
  ChristmasEating: present,
  ChristmasResult: sleigh,
  LunchScoop: undefined,
  ParfaitStack: undefined,
  ParfaitWhippedCream: sampleParfait(3),
  ParfaitIcecream: sampleParfait(3),
  ParfaitDeco: sampleParfait(6),
  ParfaitEating: finishedParfait,
  ParfaitResult: finishedParfait,
  LunchResult: eatenTray,
  LunchBeverage: sampleTray,
  LunchDispenser: () => sampleTray(ORANGE_JUICE),
  GrillScoop: undefined,
  GrillMatch: async () => ({ ...(await sampleSticks()), mode: 'regular' }),
  MiniMartStand: undefined,
  MiniMartCheckout: sampleBasket,
  MiniMartEating: sampleBasket,
  MiniMartResult: async () => ({ ...(await sampleBasket()), numOfViewers: 1_234_567 }),
  RecapTmp: undefined,
  CampingTmp: undefined,
  MiniMartTmp: undefined,
  PlayGround: undefined,
  BasicEating: { foods: sampleFoods },
};
