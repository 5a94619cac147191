import { Device } from '../platform/device';
import type { RouletteRewardType } from './enums';
import { KeptReports } from './KeptReports';

/** What the wheel gives. The server draws it. */
export interface WheelPrize {
  /** From 1 to 6: the section that comes to stand under the pointer. */
  selectedSectionNumber: number;
  rewardType: RouletteRewardType;
  amount: number;
  imagePath: string;
}

export const HomeAPI = {
  receiveRouletteReward: (rouletteId: number) =>
    KeptReports.keep<WheelPrize>({
      endPoint: '/home/receiveRouletteReward',
      body: { rouletteId, offsetHour: Device.utcOffset() },
    }),
};
