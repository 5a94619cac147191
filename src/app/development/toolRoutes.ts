// These tools show screens and pictures of all families at once.
import '../../assets/lists/arcade';
import '../../assets/lists/calendar';
import '../../assets/lists/market';
import '../../assets/lists/shops';
import '../../assets/lists/skewer';
import '../../assets/lists/table';
import '../../assets/lists/tools';
import { family, type Route } from '../family';

const tools = family(() => import('../families/tools'));

/** Screens that no player reaches. */
export const toolRoutes: readonly Route[] = [
  tools('Eating', { gestureEnabled: false }),
  tools('FanArt', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  tools('ComponentEntityExample', { gestureEnabled: false }),
  tools('BasicEating'),
  tools('GrillFire', { gestureEnabled: false, animation: 'fade' }),
  tools('GrillFanLetter', { gestureEnabled: false, animation: 'fade' }),
  tools('RecapTmp'),
  tools('CampingTmp'),
  tools('MiniMartTmp', { gestureEnabled: false }),
  tools('PlayGround'),
];
