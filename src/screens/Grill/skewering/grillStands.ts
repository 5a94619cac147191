import { GrillContainerType, GrillPlacementStatus, GrillStandType } from '../../../api/enums';
import type { GrillFood } from '../../../api/GrillFood';
import type { GrillInfo, GrillPlacement, GrillStandData } from '../../../api/GrillInfo';
import { getLangaugeLabel } from '../../../i18n/getLangaugeLabel';
import {
  type Container,
  emptyStand,
  type Stand,
  sizeWithin,
} from '../../../play/counter/Container';
import { listOf } from '../../../play/table/EdibleFood';
import { sizeOnStick } from './stack';

/** The highest level that the player has filled. */
const levelOf = ({ userGrillLevels }: Pick<GrillInfo, 'userGrillLevels'>): number =>
  Math.max(
    0,
    ...userGrillLevels.filter(({ isUnlocked }) => isUnlocked).map((one) => one.grillLevel.level),
  );

export const nameOf = ({ name, grillTranslations }: GrillFood) =>
  getLangaugeLabel(name, grillTranslations);

/** As it lies on the stands, and on a stick that nobody has put on the fire. */
export const rawPictureOf = ({ grillingImage }: Pick<GrillFood, 'grillingImage'>) =>
  listOf(grillingImage)[0] ?? '';

const boxOf = (unit: number, { left, bottom, size, width, height }: GrillPlacement) => ({
  left: (unit * left) / 1000,
  bottom: (unit * bottom) / 1000,
  ...sizeWithin(size, width, height, unit),
});

const containerOf = (
  placement: GrillPlacement,
  unit: number,
  level: number,
): Container<GrillFood> => {
  const { status, grillContainer } = placement;
  const food = grillContainer.grillFood;
  const isLocked = (grillContainer.grillLevel?.level ?? 0) > level;
  const isComing = status === GrillPlacementStatus.COMING_SOON;
  return {
    id: grillContainer.id,
    name: isComing ? '?' : nameOf(food),
    state: isComing ? 'comingSoon' : isLocked ? 'locked' : 'open',
    pictures: {
      open: grillContainer.containerImage,
      taken: grillContainer.pickedContainerImage,
      locked: grillContainer.lockedContainerImage,
      comingSoon: grillContainer.comingSoonContainerImage,
    },
    ...boxOf(unit, placement),
    helping: {
      picture: rawPictureOf(food),
      ...sizeOnStick(food),
      takeSound: grillContainer.pickSound || undefined,
      dropSound: 'skewering_sound.mp3',
    },
    food,
  };
};

const standOf = (stand: GrillStandData, level: number): Stand<GrillFood> => {
  const empty = emptyStand(stand);
  // Of those at the same depth, lower ones stand before those above them.
  const placements = [...stand.grillPlacements].sort(
    (a, b) => a.zIndex - b.zIndex || b.bottom - a.bottom,
  );
  const isThing = ({ status, grillContainer }: GrillPlacement) =>
    grillContainer.type === GrillContainerType.DECO || status === GrillPlacementStatus.OFF;
  return {
    ...empty,
    containers: placements
      .filter((placement) => !isThing(placement))
      .map((placement) => containerOf(placement, empty.height, level)),
    things: placements.filter(isThing).map((placement) => ({
      id: placement.id,
      picture: placement.grillContainer.containerImage,
      ...boxOf(empty.height, placement),
    })),
  };
};

/** The stands as the player finds them. */
export const standsOf = (info: GrillInfo): Stand<GrillFood>[] =>
  info.grillTheme.grillStands
    .filter(({ type }) => type === GrillStandType.NORMAL)
    .map((stand) => standOf(stand, levelOf(info)));
