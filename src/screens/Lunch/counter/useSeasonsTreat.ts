import { useEffect } from 'react';
import type { LunchMenuRecord } from '../../../api/LunchMenu';
import { useLatest } from '../../../kit/hooks/useLatest';
import type { Stand } from '../../../play/counter/Container';
import { useIsChristmas } from '../useIsChristmas';

const TREAT = 'fruit cereal';
const LOOKED_ROUND = 800;

/** At Christmas the row goes to what there is for these weeks only, unless a show has unlocked something. */
export const useSeasonsTreat = (
  stands: readonly Stand<LunchMenuRecord>[],
  hasUnlocked: boolean,
  scrollTo: (menuId: number) => void,
) => {
  const latest = useLatest(scrollTo);
  const isChristmas = useIsChristmas();
  const treat = stands
    .flatMap(({ containers }) => containers)
    .find(({ food }) => food.name === TREAT)?.id;
  useEffect(() => {
    if (!isChristmas || hasUnlocked || treat === undefined) return;
    const timer = setTimeout(() => latest.current(treat), LOOKED_ROUND);
    return () => clearTimeout(timer);
  }, [isChristmas, hasUnlocked, treat, latest]);
};
