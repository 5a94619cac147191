import { BiteType } from '../../../api/enums';
import type {
  MiniMartFood,
  MiniMartInfo,
  MukbangFoodStep,
  TailEffect,
} from '../../../api/MiniMartInfo';
import type { BiteStep } from '../../../play/table/EdibleFood';
import { PORTIONED } from '../../../play/table/eatingWays';
import type { ShowFood } from '../../../play/table/useShowTable';

/** How many steps each portion has. */
const portionsOf = (groups: readonly number[]) =>
  [...new Set(groups)].map((group) => groups.filter((one) => one === group).length);

/** In parts of its size. */
const FARTHEST_BITE = 0.2;

/** Where it is bitten, but so near its middle that whoever brings that to a mouth feeds as well. */
const biteAt = ({ bitePositionX: x = 0, bitePositionY: y = 0 }: MukbangFoodStep) => {
  const share = Math.min(1, FARTHEST_BITE / Math.hypot(x, y));
  return { x: share * x || 0, y: share * y || 0 };
};

const inOrder = ({ mukbangFood }: MiniMartFood) =>
  [...mukbangFood.mukbangFoodSteps].sort((a, b) => a.step - b.step);

/** Says what is the same for a whole portion. */
const firstOf = (records: readonly MukbangFoodStep[], { groupStep }: MukbangFoodStep) =>
  records.find((record) => record.groupStep === groupStep);

/** What it trails behind it at each of its steps. */
export const tailsOf = (food: MiniMartFood): (TailEffect | null)[] => {
  const records = inOrder(food);
  return records.map((record) => firstOf(records, record)?.tailEffect ?? null);
};

/** Portion by portion, and each bite as its own step says. */
export const toEdible = (
  food: MiniMartFood,
  { mukbangFoodPetMotions = [] }: Partial<MiniMartInfo>,
): ShowFood => {
  const records = inOrder(food);
  const [first] = records;
  const steps = records.map(
    (record): BiteStep => ({
      ...record,
      eatingImage: record.eatingImages,
      at: biteAt(record),
      isOnFace: record.biteType === BiteType.FoodOnFace,
      pickedFoodBoxImage: firstOf(records, record)?.pickedFoodBoxImage,
    }),
  );
  return {
    eatingType: PORTIONED,
    rewardAmount: food.rewardAmount,
    convenienceFoodPetMotions: mukbangFoodPetMotions.filter(
      ({ mukbangFoodId }) => mukbangFoodId === food.mukbangFoodId,
    ),
    foodBoxImage: records.map(({ foodBoxImage }) => foodBoxImage).join(),
    boxSize: first?.foodBoxSize,
    boxWidth: first?.foodBoxWidth,
    boxHeight: first?.foodBoxHeight,
    pickedImage: records.map(({ pickedImage }) => pickedImage).join(),
    pickedSize: first?.pickedSize ?? 0,
    pickedWidth: first?.pickedWidth ?? 1,
    pickedHeight: first?.pickedHeight ?? 1,
    portions: portionsOf(records.map(({ groupStep }) => groupStep)),
    steps,
  };
};
