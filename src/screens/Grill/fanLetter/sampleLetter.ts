import { GrillAPI } from '../../../api/GrillAPI';
import { sampleSticks } from '../sampleSticks';

/** A food on each stick, and the next letter of the camp's post. */
export const sampleLetter = async () => {
  const [{ grillInfo, grillFoods }, { fanLetter }] = await Promise.all([
    sampleSticks(),
    GrillAPI.getFanLetter(),
  ]);
  return { grillInfo, grillFoods: grillFoods.map((foods) => foods.slice(-1)), fanLetter };
};
