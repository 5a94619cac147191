import { GrillFoodType } from '../../../api/enums';
import { GrillAPI } from '../../../api/GrillAPI';
import type { GrillFood } from '../../../api/GrillFood';
import type { GrillPreset } from '../../../api/GrillInfo';
import { drawOne } from '../../../engine/draw';
import { ASSET_HOST } from '../../../platform/settings';
import { listOf } from '../../../play/table/EdibleFood';
import { foodsOnStands } from '../foodsOnStands';

/** Presents, and foods by their id, from the bottom up. */
const STICKS = [
  [3, 'mint', 7, 10],
  ['berry', 'lilac', 13, 16],
  [4, 'honey', 'mint', 'berry'],
];

/** By food id, what is in rows of one, two and three presents. */
const PRESETS: [weight: number, ids: number[]][] = [
  [3, [14]],
  [1, [34]],
  [3, [3, 7]],
  [1, [28, 31]],
  [3, [1, 10, 12]],
  [1, [34, 33, 30]],
];

const present = (name: string): GrillFood => ({
  id: 0,
  name: `A ${name} present`,
  grillTranslations: [],
  type: GrillFoodType.GIFTBOX,
  size: 255,
  width: 214,
  height: 204,
  overlapAmount: 13,
  grillingImage: [1, 2].map((i) => `${ASSET_HOST}/content/grill/gift-${name}-${i}.webp`).join(),
  grilledImage: '',
  gaugeAmount: 0,
  gaugeRange: 0,
  emoji: '🎁',
});

/** Sticks with presents, which no stand of the camp has. */
export const sampleGifts = async () => {
  const { grillInfo } = await GrillAPI.getGrillInfo({ appVersion: '1' });
  const { grillRecipes, matchBox } = grillInfo;
  const foods = [...foodsOnStands(grillInfo), ...grillRecipes.map(({ grillFood }) => grillFood)];
  const foodOf = (id: number) => foods.filter((food) => food.id === id).slice(0, 1);
  const grillPresets: GrillPreset[] = PRESETS.map(([weight, ids]) => ({
    weight,
    grillPresetFoods: ids.flatMap((id, orderIndex) =>
      foodOf(id).map((grillFood) => ({ orderIndex, grillFood })),
    ),
  }));
  const box = drawOne(matchBox.matchBoxSticks);
  return {
    grillInfo: { ...grillInfo, grillPresets },
    grillFoods: STICKS.map((stick) =>
      stick.flatMap((one) => (typeof one === 'string' ? present(one) : foodOf(one))),
    ),
    matchId: box?.matchStickId ?? 0,
    fireImages: listOf(box?.matchStick.fireImages),
  };
};
