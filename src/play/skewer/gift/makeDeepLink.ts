import { UserAPI } from '../../../api/UserAPI';
import { Device } from '../../../platform/device';
import { API_URL } from '../../../platform/settings';

/** Turns a skewer into a gift: a link that somebody else opens to eat it. Each call makes another. */
export const makeDeepLink = async (fruitIdList: number[]): Promise<string> => {
  const { gifticonId } = await UserAPI.makeDeepLinkFruit({
    fruitIdList,
    offsetHour: Device.utcOffset(),
  });
  return `${API_URL}/eatting/gifticonId/${gifticonId}`;
};
