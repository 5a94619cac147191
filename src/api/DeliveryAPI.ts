import { codePushVersion } from '../platform/settings';
import { BaseAPI } from './BaseAPI';
import type { DeliveryFoodType, EatingType } from './enums';
import type { Report } from './KeptReports';
import type { Translation } from './records';

/**
 * A dish that can be ordered. Lists of pictures are addresses with commas between them. Sizes are
 * thousandths of a height, and a width and height only give a picture's proportions.
 */
export interface DeliveryFood {
  id: number;
  name: string;
  deliveryFoodTranslations: Translation[];
  price: number;
  /** What a show pays for it. */
  rewardAmount: number;
  /** Whether somebody brings it at this hour. */
  canDelivery: boolean;
  isNew: boolean;
  /** `eatTimeHour`: from this hour on. */
  deliveryFoodType: { id: DeliveryFoodType; badgeImagePath: string; eatTimeHour: number };
  thumbnailImage: string;
  eatingType: EatingType;
  foodBoxImage: string;
  boxSize: number;
  boxWidth: number;
  boxHeight: number;
  pickedImage: string;
  pickedSize: number;
  pickedWidth: number;
  pickedHeight: number;
  pickedFoodBoxImage: string | null;
  beforeEatingImage: string;
  eatingImage: string | null;
  eatingImageSpeed?: number;
  chewingImage: string | null;
  chewingDuration: number;
  afterEatingImage: string | null;
  afterEatingPickedImage: string | null;
  eatingSound: string;
  chewingSound?: string;
  emoji: string;
}

export interface DeliveryUiResources {
  deliveryTitle: {
    logoUrl: string;
    /** A line below the logo, if there is something to tell. */
    description?: string;
    descriptionTextColor?: string;
    deliveryTitleTranslations?: { languageCode: string; description: string }[];
  };
  deliveryMap: string;
  /** The closed parcel. */
  deliveryBox: string;
}

class DeliveryAPIHandler extends BaseAPI {
  constructor() {
    super('/delivery');
  }

  /** `currentTime` is the hour of the player's day. */
  getDeliveryFoodList({ currentTime }: { currentTime: number }) {
    return this.get<{ deliveryFoodList: DeliveryFood[]; uiResource: DeliveryUiResources }>({
      endPoint: '/foodList',
      params: { codePushVersion, currentTime },
    });
  }

  startEat() {
    return this.post<object>({ endPoint: '/startEat', isOnce: true });
  }

  /** The three dishes of a show, for `KeptReports`. Only now the order is paid. */
  endEat(foodIds: readonly number[]): Report<object> {
    const body = Object.fromEntries(foodIds.map((id, i) => [`foodId${i + 1}`, id]));
    return { endPoint: '/delivery/endEat', body };
  }

  /** Where the roulette stopped after a show, for `KeptReports`. */
  rewardHorizontalRoulette(body: { result: number }): Report<{ isValid: boolean }> {
    return { endPoint: '/delivery/rewardHorizontalRoulette', body };
  }
}

export const DeliveryAPI = new DeliveryAPIHandler();
