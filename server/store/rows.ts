import type { ConvenienceFood, ConvenienceRow } from '../../src/api/ConvenienceAPI';

/** A board and what stands on it, in thousandths of the stand's height. */
export interface Row {
  bottom: number;
  left: number;
  /** 0 for what stands free, such as the one food of a stand that an ad opens. */
  width: number;
  foods: readonly ConvenienceFood[];
}

const widthOf = (food: ConvenienceFood) =>
  (food.displaySize * food.displayWidth) / food.displayHeight;

/** The foods stand at equal distances. */
export const rowRecord = ({ bottom, left, width, foods }: Row, id: number): ConvenienceRow => {
  const taken = foods.reduce((sum, food) => sum + widthOf(food), 0);
  const place =
    width === 0
      ? { marginLeft: left, marginBottom: bottom, isShowPrice: false }
      : { marginLeft: (width - taken) / (foods.length + 1), marginBottom: 0, isShowPrice: true };
  return {
    id,
    bottom,
    left,
    conveniencePlacements: foods.map((convenienceFood, i) => ({
      id: 10 * id + i,
      orderIndex: i,
      ...place,
      convenienceFood,
    })),
  };
};
