import { KeptReports } from '../../../api/KeptReports';
import { LunchAPI } from '../../../api/LunchAPI';
import type { FilledTray } from '../../../api/LunchInfo';
import type { LunchMenuLevel } from '../../../api/LunchMenu';
import { useAuth } from '../../../contexts/AuthContext';
import { Filter, useFilter } from '../../../contexts/FilterContext';
import { useMusic } from '../../../contexts/SoundContext';
import { useGo } from '../../../kit/navigation';
import { Reports } from '../../../platform/reports';
import { sendReport } from '../../../play/result/sendReport';
import { climbOf } from '../../../play/show/gauge/climbing';
import type { GaugeEntity } from '../../../play/show/gauge/GaugeEntity';
import type { ViewerDisplayEntity } from '../../../play/show/live/ViewerDisplayEntity';
import { useAnsweredShow } from '../../../play/show/useAnsweredShow';
import { afterShow, type Filling } from './lunchProgress';
import { flattenTray, lastStageOf } from './lunchTable';

interface Played {
  filling: Filling;
  gauge: GaugeEntity<LunchMenuLevel>;
  viewers: ViewerDisplayEntity;
}

/** The end of the show: the server hears of it, and the result opens with the level that was reached. */
export const useLunchEnd = (tray: FilledTray, { filling, gauge, viewers }: Played) => {
  const { getUserInfo } = useAuth();
  const { loadAndPlayBgm } = useMusic();
  const isChristmas = useFilter().lunchFilter === Filter.Christmas;
  const go = useGo();
  const action = isChristmas ? 'lunch-christmas2' : '';
  const foods = flattenTray(tray);
  const isRainbow = tray.rainbowFoods !== undefined;

  const report = async () => {
    if (isRainbow) loadAndPlayBgm({ fileName: 'rainbow_bgm.mp3' });
    const climb = climbOf(filling, gauge);
    const { currentGauge, isLevelUp, isMaxLevel } = climb;
    const lunchInfo = afterShow(tray.lunchInfo, climb);
    const unlocked = climb.filled.flatMap(({ lunchMenus }) => lunchMenus);
    const lunchMenuIds = foods.map((food) => food?.lunchMenuId ?? 0);
    const numOfEatings = foods.map((food) => (food ? lastStageOf(food) : 0));
    const end = LunchAPI.endLunch({
      currentGauge,
      isLevelUp,
      isMaxLevel,
      currentLunchMenuLevelId: climb.fromId,
      nextLunchMenuLevelId: lunchInfo.userLunchMenuLevel.lunchMenuLevelId,
      lunchMenuIds,
      numOfEatings,
    });
    const answer = await sendReport(KeptReports.open(end), getUserInfo);
    if (!answer) return;
    Reports.attribution('Earn_credit', {
      action: action || 'lunch',
      label: 'lunch_eating',
      value: answer.result,
    });
    Reports.attribution('Lunch_Eating_End', {
      action,
      lunchMenuIds: JSON.stringify(lunchMenuIds),
      numOfEatings: JSON.stringify(numOfEatings),
      unLockedLunchMenuList: JSON.stringify(unlocked.map(({ id }) => id)),
    });
    return { lunchInfo, isMaxLevel, unLockedLunchMenuList: unlocked };
  };

  return useAnsweredShow({
    ad: isChristmas ? 'lunchEndChristmas' : 'lunchEnd',
    report,
    onResult: (result) =>
      go.replace('LunchResult', {
        ...result,
        isRainbow,
        flattenLunchTrayFoods: foods,
        numOfViewers: viewers.count,
      }),
  });
};
