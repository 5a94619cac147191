import { BaseAPI } from './BaseAPI';
import type { ConvenienceFood } from './ConvenienceAPI';
import type {
  HotSpringApplyEffectType,
  HotSpringBackgroundEffectType,
  HotSpringCosmeticType,
} from './enums';
import type { Report } from './KeptReports';
import type { Translation } from './records';

/** A spring as the station offers it. */
export interface HotSpringData {
  id: number;
  name: string;
  hotSpringTranslations: Translation[];
  /** 0 for one that everybody may visit. */
  price: number;
  /** Two addresses: the card in the list, and the view on the ticket. */
  thumbnailImage: string;
}

interface UserHotSpring {
  hotSpringId: number;
}

/**
 * Something beside the water that answers a tap. Lengths are thousandths of the screen's height, `left`
 * from its middle; a width and height only give the proportions.
 */
export interface HotSpringDeco {
  size: number;
  width: number;
  height: number;
  top: number;
  left: number;
  /** Lists of pictures: at rest, and after a tap. */
  defaultImage: string;
  activeImage: string;
  defaultFrameMilliseconds: number;
  activeFrameMilliseconds: number;
  defaultSound: string;
  activeSound: string;
}

export interface HotSpringInfo {
  id: number;
  name: string;
  /** What is seen from the train. Its left and right edge join. */
  loadingImage: string;
  loadingIconImage: string;
  backgroundMusic: string;
  /** The streamer in the bath, without a face. */
  characterImage: string;
  waterImage: string;
  /** Clear where the water is. */
  backgroundImage: string;
  /** A list: the face comes up out of the water. */
  waterFaceImages: string;
  basicBasketImage: string;
  petBasketImage: string;
  adBasketImage: string;
  hotSpringDecos: HotSpringDeco[];
  backgroundEffectType: HotSpringBackgroundEffectType;
  backgroundEffectImages: string;
  skipShadowColor: string;
  skipTextColor: string;
}

/** A food as the baskets bring it: the store's record without shelf and package. */
export type HotSpringFood = Pick<
  ConvenienceFood,
  | 'id'
  | 'name'
  | 'rewardAmount'
  | 'eaterType'
  | 'eatingType'
  | 'emoji'
  | 'pickedImage'
  | 'pickedSize'
  | 'pickedWidth'
  | 'pickedHeight'
  | 'foodBoxImage'
  | 'boxSize'
  | 'boxWidth'
  | 'boxHeight'
  | 'pickedFoodBoxImage'
  | 'beforeEatingImage'
  | 'eatingImage'
  | 'eatingImageSpeed'
  | 'chewingImage'
  | 'chewingDuration'
  | 'afterEatingImage'
  | 'afterEatingPickedImage'
  | 'eatingSound'
  | 'chewingSound'
  | 'afterEatingEffect'
  | 'convenienceFoodPetMotions'
>;

/** Something to wash with, or to throw into the water. Sizes are thousandths of the screen's height. */
export interface HotSpringCosmetic {
  id: number;
  name: string;
  type: HotSpringCosmeticType;
  /** A `HotSpringApplyEffect` as JSON text. */
  applyEffect: string;
  displayImage: string;
  displaySize: number;
  displayWidth: number;
  displayHeight: number;
  pickedImage: string;
  pickedSize: number;
  pickedWidth: number;
  pickedHeight: number;
  rewardAmount: number;
  emoji: string;
  beforeApplyImage: string;
  afterApplyImage: string;
}

export interface FloatingPicture {
  effectImage: string;
  /** In thousandths of how large such things are drawn. */
  size: number;
  width: number;
  height: number;
}

export interface HotSpringApplyEffect {
  type: HotSpringApplyEffectType;
  /** How long it has to be rubbed, or stays on the face, in ms. */
  duration?: number;
  /** The first one is the mask, the bubble, the glint, or the coloured water. */
  effectImage?: string[];
  effectImages?: FloatingPicture[];
  /** The streamer's face meanwhile. */
  faceImage?: string;
  pickCosmeticSound?: string;
  applyEffectSound?: string;
  startApplyEffectSound?: string;
}

/** Foods, or one thing to wash with. */
export type HotSpringBasket = HotSpringFood[] | HotSpringCosmetic;

class HotSpringAPIHandler extends BaseAPI {
  constructor() {
    super('/hotSpring');
  }

  getHotSpringList() {
    return this.get<{ hotSpringList: HotSpringData[]; userHotSpringList: UserHotSpring[] }>({
      endPoint: '/',
    });
  }

  getHotSpringInfo(params: { hotSpringId: number }) {
    return this.get<{ hotSpringInfo: HotSpringInfo }>({ endPoint: '/hotSpringInfo', params });
  }

  /** A new set each time. `isInitial` for the first one of a visit. */
  getBaskets(params: { hotSpringId: number; isInitial: boolean }) {
    return this.get<{ baskets: HotSpringBasket[] }>({ endPoint: '/basketsV2', params });
  }

  buyHotSpring(body: { hotSpringId: number }) {
    return this.post<{ statusCode?: number }>({ endPoint: '/buy', body });
  }

  /** For `KeptReports`, as soon as a food is eaten up or a thing has done its work. */
  rewardBasketItem(body: { basketItemId: number; type: 'food' | 'cosmetic' }): Report<object> {
    return { endPoint: '/hotSpring/rewardBasketItem', body };
  }
}

export const HotSpringAPI = new HotSpringAPIHandler();
