import { ParfaitPlacementStatus, type ParfaitStandType } from '../../api/enums';
import type { ParfaitContainer, ParfaitPlacement, ParfaitStand } from '../../api/ParfaitFood';
import type { ParfaitInfo, UserParfaitLevel } from '../../api/ParfaitInfo';
import { getLangaugeLabel } from '../../i18n/getLangaugeLabel';
import { type Container, emptyStand, type Stand, sizeWithin } from '../../play/counter/Container';

/** A level's containers open when it is complete. */
const stateOf = (
  { status, parfaitContainer }: ParfaitPlacement,
  userLevels: readonly UserParfaitLevel[],
): Container<unknown>['state'] => {
  if (status === ParfaitPlacementStatus.COMING_SOON) return 'comingSoon';
  const level = userLevels.find(
    ({ parfaitLevelId }) => parfaitLevelId === parfaitContainer.parfaitLevelId,
  );
  return level?.isUnlocked ? 'open' : 'locked';
};

export const nameOf = ({ name, parfaitTranslations }: ParfaitContainer) =>
  getLangaugeLabel(name, parfaitTranslations);

const containerOf = (
  placement: ParfaitPlacement,
  unit: number,
  userLevels: readonly UserParfaitLevel[],
): Container<ParfaitContainer> => {
  const { parfaitContainer: food, left, bottom, size, width, height } = placement;
  return {
    id: food.id,
    name: nameOf(food),
    state: stateOf(placement, userLevels),
    pictures: {
      open: food.containerImage,
      taken: food.pickedContainerImage,
      locked: food.lockedContainerImage,
      comingSoon: food.comingSoonContainerImage,
    },
    left: (unit * left) / 1000,
    bottom: (unit * bottom) / 1000,
    ...sizeWithin(size, width, height, unit),
    helping: {
      picture: food.pickedImage,
      emptied: food.unPickedImage || undefined,
      ...sizeWithin(food.pickedSize, food.pickedWidth, food.pickedHeight),
      takeSound: food.pickedSound,
      dropSound: food.dropSound,
    },
    food,
  };
};

const standOf = (
  stand: ParfaitStand,
  userLevels: readonly UserParfaitLevel[],
): Stand<ParfaitContainer> => {
  const empty = emptyStand(stand);
  return {
    ...empty,
    // Lower ones stand before those above them.
    containers: [...stand.parfaitPlacements]
      .sort((a, b) => b.bottom - a.bottom)
      .map((placement) => containerOf(placement, empty.height, userLevels)),
  };
};

/** The stands of one step, as the player finds them. */
export const standsOf = (
  { parfaitStands, userParfaitLevels }: ParfaitInfo,
  type: ParfaitStandType,
): Stand<ParfaitContainer>[] =>
  parfaitStands
    .filter((stand) => stand.type === type)
    .sort((a, b) => a.orderIndex - b.orderIndex)
    .map((stand) => standOf(stand, userParfaitLevels));
