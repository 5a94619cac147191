import { accountLinks } from './areas/accountLinks';
import { adRewards } from './areas/adRewards';
import { attendance } from './areas/attendance';
import { giftLinks } from './areas/giftLinks';
import { globalMission } from './areas/globalMission';
import { home } from './areas/home';
import { kitchen } from './areas/kitchen';
import { liveShow } from './areas/liveShow';
import { promoCode } from './areas/promoCode';
import { questArea } from './areas/quest';
import { shop } from './areas/shop';
import { stampEvent } from './areas/stampEvent';
import { user } from './areas/user';
import type { Area } from './core/area';

/** Every server area. A large one, such as "/user", comes in several files. */
export const areas: Area[] = [
  user,
  accountLinks,
  adRewards,
  attendance,
  liveShow,
  giftLinks,
  globalMission,
  home,
  kitchen,
  promoCode,
  questArea,
  shop,
  stampEvent,
];
