import { BaseAPI } from './BaseAPI';
import type { ChristmasPackageInfo, GuestCharacterInfo } from './ChristmasPackageInfo';
import type {
  ConvenienceFoodSizeType,
  ConvenienceStandType,
  EaterType,
  EatingType,
  StoreEatingType,
} from './enums';
import type { Report } from './KeptReports';
import type { Translation } from './records';

/**
 * A food of the store. Lists of pictures are addresses with commas between them. Sizes are thousandths
 * of a height, and a width and height only give a picture's proportions.
 */
export interface ConvenienceFood {
  id: number;
  name: string;
  convenienceFoodTranslations: Translation[];
  price: number;
  /** What a show pays for it. */
  rewardAmount: number;
  eaterType: EaterType;
  eatingType: EatingType | StoreEatingType;
  sizeType: ConvenienceFoodSizeType;
  emoji: string;
  /** On the shelf, and its trace while it is being taken. */
  displayImage: string;
  displaySize: number;
  displayWidth: number;
  displayHeight: number;
  packageImage: string;
  packageSize: number;
  packageWidth: number;
  packageHeight: number;
  /** Of its opening. */
  packageSound: string;
  pickedImage: string;
  pickedSize: number;
  pickedWidth: number;
  pickedHeight: number;
  foodBoxImage?: string;
  boxSize?: number;
  boxWidth?: number;
  boxHeight?: number;
  pickedFoodBoxImage?: string;
  beforeEatingImage: string | null;
  eatingImage: string | null;
  eatingImageSpeed?: number;
  chewingImage: string | null;
  chewingDuration: number;
  afterEatingImage: string | null;
  afterEatingPickedImage: string | null;
  eatingSound: string;
  chewingSound: string;
  /** JSON text, or empty for none. */
  afterEatingEffect: string;
  convenienceFoodPetMotions: { petMotionId: number }[];
  convenienceFoodCharacterMotions?: { guestCharacterMotionId: number }[];
}

/** A place in a row. Its lengths are thousandths of the stand's height. */
export interface ConveniencePlacement {
  id: number;
  orderIndex: number;
  marginLeft: number;
  marginBottom: number;
  isShowPrice: boolean;
  convenienceFood: ConvenienceFood;
}

export interface ConvenienceRow {
  id: number;
  /** From the stand's lower left corner. */
  bottom: number;
  left: number;
  conveniencePlacements: ConveniencePlacement[];
}

/** How a figure drifts out and back: thousandths of the stage, and ms for a whole round. */
interface ConvenienceStandAnimation {
  xDistance?: number;
  yDistance?: number;
  xDuration?: number;
  yDuration?: number;
  /** When its food is taken. */
  soundPath?: string;
}

export interface ConvenienceStandInfo {
  id: number;
  type: ConvenienceStandType;
  /** The stand, and what else its kind needs. */
  imagePath: string;
  size: number;
  width: number;
  height: number;
  marginBottom: number;
  marginLeft: number;
  /** Its place among the stands, and the one for players who have a pet. */
  orderIndex: number;
  petOrderIndex: number;
  /** Of the code machine: its pictures as JSON text. */
  metadata: string;
  /** Of a figure. */
  convenienceStandAnimation?: ConvenienceStandAnimation;
  convenienceRows: ConvenienceRow[];
}

export interface ConvenienceUiResources {
  bg: string[];
  /** The button that leads out, where a shop has one of its own. */
  exit?: string;
  cartFront: string;
  cartBack: string;
  priceContainer: string;
  eatingBackground: string;
  petChair: string;
  desk: string;
  /** For a big food, which stands there alone. */
  deskForOne?: string;
}

export interface ConvenienceStands {
  convenienceStands: ConvenienceStandInfo[];
  uiResources: ConvenienceUiResources;
}

const numbered = (foodIds: readonly number[]) =>
  Object.fromEntries(foodIds.map((id, i) => [`foodId${i + 1}`, id]));

class ConvenienceAPIHandler extends BaseAPI {
  constructor() {
    super('/convenience');
  }

  /** With food ids, the stands that have them come first. */
  getConvenienceStands(params: { convenienceFoodId?: number[] }) {
    return this.get<ConvenienceStands>({ endPoint: '/convenienceStandsV2', params });
  }

  getChristmasStands() {
    return this.get<ConvenienceStands>({ endPoint: '/christmasStands' });
  }

  /** The shops of past seasons: no player reaches them, and the development list shows their stands. */
  getConceptStoreStands() {
    return this.get<ConvenienceStands>({ endPoint: '/conceptStoreStands' });
  }

  getHalloweenStands() {
    return this.get<ConvenienceStands>({ endPoint: '/halloweenStands' });
  }

  endEatHalloween(foodIds: readonly number[]): Report<object> {
    return { endPoint: '/convenience/endEatHalloween', body: numbered(foodIds) };
  }

  /** Who would eat along there. */
  getGuest() {
    return this.get<{ guestCharacter: GuestCharacterInfo | null }>({ endPoint: '/guest' });
  }

  getPackageInfo() {
    return this.get<{ packageInfo: ChristmasPackageInfo }>({ endPoint: '/packageInfo' });
  }

  startEat() {
    return this.post<object>({ endPoint: '/startEat' });
  }

  /** What was eaten in a show, for `KeptReports`: five foods, or a big one. */
  endEat(foodIds: readonly number[]): Report<object> {
    const endPoint = foodIds.length === 1 ? '/endEatBigFood' : '/endEat';
    return { endPoint: `/convenience${endPoint}`, body: numbered(foodIds) };
  }

  /** The same for the Christmas market: three foods, or a big one. Only a guest would bring extra pay. */
  endEatChristmas(
    foodIds: readonly number[],
    extra: { poopReward: number; specialReward: number },
  ): Report<object> {
    const endPoint = foodIds.length === 1 ? '/endEatBigFoodChristmas' : '/endEatChristmas';
    return { endPoint: `/convenience${endPoint}`, body: { ...numbered(foodIds), ...extra } };
  }

  /** Where the roulette stopped after a show, for `KeptReports`. */
  rewardHorizontalRoulette(body: { result: number }): Report<{ isValid: boolean }> {
    return { endPoint: '/convenience/rewardHorizontalRoulette', body };
  }
}

export const ConvenienceAPI = new ConvenienceAPIHandler();
