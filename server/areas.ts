import { accountLinks } from './account/accountLinks';
import { adRewards } from './ads/adRewards';
import { advent } from './advent/advent';
import { attendance } from './attendance/attendance';
import { collab } from './collab/collab';
import type { Area } from './core/area';
import { delivery } from './delivery/delivery';
import { stampCard } from './delivery/stampCard';
import { dolls } from './dolls/dolls';
import { giftLinks } from './giftLinks/giftLinks';
import { globalMission } from './globalMission/globalMission';
import { grill } from './grill/grill';
import { home } from './home/home';
import { kitchen } from './kitchen/kitchen';
import { lunch } from './lunch/lunch';
import { market } from './market/market';
import { mart } from './mart/mart';
import { moles } from './moles/moles';
import { parfait } from './parfait/parfait';
import { photo } from './photo/photo';
import { promoCode } from './presents/promoCode';
import { puzzle } from './puzzle/puzzle';
import { questArea } from './quest/questArea';
import { recap } from './recap/recap';
import { shop } from './shop/shop';
import { stampEvent } from './shop/stampEvent';
import { liveShow } from './show/liveShow';
import { spring } from './spring/spring';
import { pastSeasons } from './store/pastSeasons';
import { store } from './store/store';
import { tycoon } from './tycoon/tycoon';
import { user } from './user/user';

/** Every server area. A large one, such as "/user", comes in several files. */
export const areas: Area[] = [
  user,
  accountLinks,
  adRewards,
  advent,
  attendance,
  collab,
  delivery,
  stampCard,
  liveShow,
  dolls,
  giftLinks,
  globalMission,
  grill,
  home,
  kitchen,
  market,
  lunch,
  mart,
  moles,
  parfait,
  photo,
  promoCode,
  puzzle,
  questArea,
  recap,
  shop,
  spring,
  stampEvent,
  store,
  pastSeasons,
  tycoon,
];
