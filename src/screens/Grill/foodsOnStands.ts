import type { GrillFood } from '../../api/GrillFood';
import type { GrillInfo } from '../../api/GrillInfo';

export const foodsOnStands = ({ grillTheme }: Pick<GrillInfo, 'grillTheme'>): GrillFood[] =>
  grillTheme.grillStands.flatMap(({ grillPlacements }) =>
    grillPlacements.map(({ grillContainer }) => grillContainer.grillFood),
  );
