import { TycoonGameCustomerMotionType, type TycoonGameCustomerType } from '../../src/api/enums';
import type { TycoonGameCustomer } from '../../src/api/TycoonGameAPI';

const { DEFAULT, GOOD, BAD } = TycoonGameCustomerMotionType;

/** Somebody with a picture for each mood: "PICTURE-waiting.webp", "-good" and "-bad". */
export const guest = (
  id: number,
  name: string,
  type: TycoonGameCustomerType,
  picture: string,
): TycoonGameCustomer => ({
  id,
  name,
  type,
  tycoonGameCustomerMotions: [
    { type: DEFAULT, imagePath: `${picture}-waiting.webp` },
    { type: GOOD, imagePath: `${picture}-good.webp` },
    { type: BAD, imagePath: `${picture}-bad.webp` },
  ],
});
