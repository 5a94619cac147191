import { KitchenAPI } from '../../../api/KitchenAPI';
import type { KitchenInfo } from '../../../api/KitchenInfo';
import { Device } from '../../../platform/device';

/** What can be threaded for this mission. */
export const askKitchen = async (missionId: number | undefined): Promise<KitchenInfo> => {
  const asked = { missionId, appVersion: Device.appVersion() };
  return (await KitchenAPI.getKitchenInfo(asked)).kitchenInfo;
};
