import { LunchFoodSlotType, LunchMenuType } from '../../api/enums';
import { LunchAPI, NORMAL_SCHOOL } from '../../api/LunchAPI';
import type { FilledTray, LunchTrayFood } from '../../api/LunchInfo';
import { inPlayersLanguage } from './counter/inPlayersLanguage';
import { flattenTray } from './eating/lunchTable';

/** By id: what lies in the three small and the two large places. */
const MENUS = [6, 9, 12, 22, 23];
const MELON_SODA = 16;
/** Beginners can have it. */
export const ORANGE_JUICE = 13;

let opened = 0;

/** A full tray. Each second one is a rainbow tray. */
export const sampleTray = async (drink = MELON_SODA): Promise<FilledTray> => {
  const answer = await LunchAPI.getLunchInfo({ lunchSchoolId: NORMAL_SCHOOL });
  const lunchInfo = inPlayersLanguage(answer.lunchInfo);
  const menus = lunchInfo.lunchSchool.lunchStands.flatMap(({ lunchMenus }) => lunchMenus);
  const { Main, Side } = LunchFoodSlotType;
  const foods = [...MENUS, drink].map((id, place): LunchTrayFood | null => {
    const lunchMenu = menus.find((menu) => menu.id === id);
    const slot = place < 3 ? Side : Main;
    const food =
      lunchMenu?.lunchFoods.find(({ slotType }) => slotType === slot) ?? lunchMenu?.lunchFoods[0];
    return lunchMenu && food ? { ...food, lunchMenu } : null;
  });
  const treats = menus
    .filter(({ type }) => type === LunchMenuType.Rainbow)
    .flatMap((lunchMenu) => lunchMenu.lunchFoods.map((food) => ({ ...food, lunchMenu })));
  opened += 1;
  return {
    lunchInfo,
    lunchTrayFoods: [foods.slice(0, 3), foods.slice(3, 5), foods.slice(5)],
    ...(opened % 2 === 0 && { rainbowFoods: treats.slice(1, 4) }),
  };
};

/** The same after its show. */
export const eatenTray = async () => {
  const tray = await sampleTray();
  return {
    lunchInfo: tray.lunchInfo,
    numOfViewers: 1_234_567,
    flattenLunchTrayFoods: flattenTray(tray),
    unLockedLunchMenuList: [],
    isMaxLevel: false,
    isRainbow: tray.rainbowFoods !== undefined,
  };
};
