import { DeliveryAPI } from '../../api/DeliveryAPI';
import { StampEventAPI } from '../../api/StampEventAPI';
import { useVisit } from '../../kit/hooks/useVisit';
import { cfImage } from '../../kit/utils/cfImage';
import { PHONE_PAGE_WIDTH } from '../../play/phone/phoneSizes';
import { APP_PICTURES } from './appPictures';
import { THUMBNAIL } from './DeliveryFoodSelector';
import { LOGO } from './ListHeader';
import { SplashUI } from './SplashUI';

const askForMenu = async () => {
  const currentTime = new Date().getHours();
  const [{ deliveryFoodList, uiResource }, { stampEventInfo }] = await Promise.all([
    DeliveryAPI.getDeliveryFoodList({ currentTime }),
    StampEventAPI.getStampEventInfo(),
  ]);
  return {
    menu: deliveryFoodList.map((food) => ({ ...food, count: 0 })),
    uiResources: uiResource,
    stampEventInfo,
  };
};

export type Menu = Awaited<ReturnType<typeof askForMenu>>;

/** What the app shows: asked anew each time the phone is taken out. */
export const useMenu = () =>
  useVisit({
    ask: askForMenu,
    pictures: ({ menu, uiResources, stampEventInfo }) => [
      ...APP_PICTURES,
      cfImage(uiResources.deliveryTitle.logoUrl, LOGO),
      ...stampEventInfo.stampEvent.couponBannerImages
        .split(',')
        .map((banner) => cfImage(banner, { width: PHONE_PAGE_WIDTH })),
      ...menu.slice(0, 4).map(({ thumbnailImage }) => cfImage(thumbnailImage, THUMBNAIL)),
    ],
    Scene: SplashUI,
  });
