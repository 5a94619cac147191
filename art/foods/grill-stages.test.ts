// @vitest-environment node
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { type Picture, toSvg } from '../draw/index.ts';
import { feasts } from './grill-feasts.ts';
import { grillFoods } from './grill-larder.ts';
import { cooking, type Morsel } from './grill-stages.ts';

const SOLID = 120;

/** How many solid pixels lie on the picture's edge. */
const cutOff = async (picture: Picture): Promise<number> => {
  const { data, info } = await sharp(Buffer.from(toSvg(picture)))
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const { width, height } = info;
  return Array.from({ length: width * height }, (_, i) => i).filter((i) => {
    const [x, y] = [i % width, Math.floor(i / width)];
    const isEdge = x === 0 || y === 0 || x === width - 1 || y === height - 1;
    return isEdge && (data[i * 4 + 3] ?? 0) > SOLID;
  }).length;
};

test('no food is cut off at the edge of its picture', async () => {
  const parts = Object.values(feasts).flatMap((feast) => Object.entries<Morsel>(feast.parts));
  for (const [name, food] of [...Object.entries<Morsel>(grillFoods), ...parts]) {
    const [raw, , , done] = cooking(food);
    for (const picture of [raw, done]) expect(picture && (await cutOff(picture)), name).toBe(0);
  }
});
