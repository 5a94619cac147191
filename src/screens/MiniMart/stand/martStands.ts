import { MiniMartContainerType, MiniMartPlacementStatus } from '../../../api/enums';
import type {
  MiniMartFood,
  MiniMartInfo,
  MiniMartPlacement,
  MiniMartStandData,
} from '../../../api/MiniMartInfo';
import { getLangaugeLabel } from '../../../i18n/getLangaugeLabel';
import {
  type Container,
  emptyStand,
  type Stand,
  sizeWithin,
} from '../../../play/counter/Container';

const { COMING_SOON } = MiniMartPlacementStatus;

export const nameOf = ({ mukbangFood }: MiniMartFood) =>
  getLangaugeLabel(mukbangFood.name, mukbangFood.mukbangFoodTranslations);

const boxOf = (unit: number, { left, bottom, size, miniMartContainer }: MiniMartPlacement) => ({
  left: (unit * left) / 1000,
  bottom: (unit * bottom) / 1000,
  ...sizeWithin(
    size,
    miniMartContainer.containerImageWidth,
    miniMartContainer.containerImageHeight,
    unit,
  ),
});

/** What is still to come is wrapped up, and can be taken all the same. */
const pictureOf = ({ status, miniMartContainer }: MiniMartPlacement) =>
  status === COMING_SOON
    ? miniMartContainer.comingSoonContainerImage
    : miniMartContainer.containerImage;

const containerOf = (
  placement: MiniMartPlacement,
  food: MiniMartFood,
  unit: number,
): Container<MiniMartFood> => {
  const { pickedContainerImage, comingSoonContainerImage, pickSound } = placement.miniMartContainer;
  return {
    id: placement.id,
    name: nameOf(food),
    state: 'open',
    pictures: {
      open: pictureOf(placement),
      taken: pickedContainerImage,
      locked: comingSoonContainerImage,
      comingSoon: comingSoonContainerImage,
    },
    ...boxOf(unit, placement),
    rotation: placement.rotation,
    helping: {
      picture: food.packageImage,
      ...sizeWithin(food.packageSize, food.packageWidth, food.packageHeight),
      takeSound: pickSound || undefined,
    },
    food,
  };
};

const standOf = (stand: MiniMartStandData): Stand<MiniMartFood> => {
  const empty = emptyStand(stand);
  const placements = [...stand.miniMartPlacements].sort((a, b) => a.zIndex - b.zIndex);
  const foodIn = ({ miniMartContainer: { type, miniMartFood } }: MiniMartPlacement) =>
    type === MiniMartContainerType.NORMAL ? miniMartFood : undefined;
  return {
    ...empty,
    containers: placements.flatMap((placement) => {
      const food = foodIn(placement);
      return food ? containerOf(placement, food, empty.height) : [];
    }),
    things: placements
      .filter((placement) => !foodIn(placement))
      .map((placement) => ({
        id: placement.id,
        picture: pictureOf(placement),
        ...boxOf(empty.height, placement),
      })),
  };
};

/** The stalls, and the machine among them. */
export const standsOf = (info: MiniMartInfo) => info.miniMartStands.map(standOf);
