import type { ParfaitLevel } from '../../../api/ParfaitInfo';
import { useAuth } from '../../../contexts/AuthContext';
import { useGo } from '../../../kit/navigation';
import { Reports } from '../../../platform/reports';
import { climbOf, type Filling } from '../../../play/show/gauge/climbing';
import type { GaugeEntity } from '../../../play/show/gauge/GaugeEntity';
import type { ViewerDisplayEntity } from '../../../play/show/live/ViewerDisplayEntity';
import { useAnsweredShow } from '../../../play/show/useAnsweredShow';
import { afterShow } from './parfaitProgress';
import { tellOfParfait } from './tellOfParfait';
import type { FinishedParfait } from './useParfaitShow';

interface Played {
  filling: Filling<ParfaitLevel>;
  gauge: GaugeEntity<ParfaitLevel>;
  viewers: ViewerDisplayEntity;
}

/** Levels whose prizes are reported by their names. */
const NAMED: { [levelId: number]: string } = {
  9: 'Unlock_peach',
  14: 'Unlock_blueberry_yogurt',
  32: 'Unlock_heartchoco_pretzel',
  40: 'Unlock_mermaid_hidden_love',
};

/** The end of the show: the server hears of it, and the result opens with the level that was reached. */
export const useParfaitEnd = (parfait: FinishedParfait, { filling, gauge, viewers }: Played) => {
  const { userInfo, getUserInfo } = useAuth();
  const go = useGo();
  const { parfaitInfo, parfaitFoods } = parfait;

  const report = async () => {
    const climb = climbOf(filling, gauge);
    const body = {
      acquiredParfaitLevelIds: climb.enteredIds,
      parfaitFoodIds: parfaitFoods.map(({ id }) => id),
      currentGauge: climb.currentGauge,
      isLevelUp: climb.isLevelUp,
      isMaxLevel: climb.isMaxLevel,
      isFinalLevelUnlockedInFrontEnd: climb.isLastFilled,
      currentParfaitLevelId: climb.fromId,
    };
    if (!(await tellOfParfait(body, getUserInfo))) return;
    const unlocked = climb.filled.flatMap(({ parfaitContainers }) => parfaitContainers);
    Reports.attribution('Earn_credit', {
      action: 'parfait',
      label: 'parfait_eating',
      value: parfaitFoods.reduce((sum, { rewardAmount }) => sum + rewardAmount, 0),
    });
    for (const { id } of climb.filled) if (NAMED[id]) Reports.attribution(NAMED[id], {});
    Reports.attribution('Parfait_Eating_End', {
      parfaitFoodIds: JSON.stringify(body.parfaitFoodIds),
      acquiredParfaitLevelIds: JSON.stringify(body.acquiredParfaitLevelIds),
      unlockedParfaitContainers: JSON.stringify(unlocked.map(({ id }) => id)),
      currentParfaitLevelId: String(body.currentParfaitLevelId),
    });
    return {
      parfaitInfo: afterShow(parfaitInfo, climb, userInfo.uid),
      unlockedParfaitContainers: unlocked,
    };
  };

  return useAnsweredShow({
    ad: 'parfaitEnd',
    report,
    onResult: (result) =>
      go.replace('ParfaitResult', { ...parfait, ...result, numOfViewers: viewers.count }),
  });
};
