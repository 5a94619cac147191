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
