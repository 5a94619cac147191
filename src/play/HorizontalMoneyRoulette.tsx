import { LocalizedText } from '../kit/widgets/LocalizedText';
import { PressableOpacity } from '../kit/widgets/PressableOpacity';

export interface HorizontalMoneyRouletteProps {
  /** What a zone worth 1 pays. */
  baseReward: number;
  /** The bar's height as a share of the stage's. */
  size: number;
  adEventInfo: {
    action: string;
    adEnv: string;
    adUnitName: string;
    attributionEventName: string;
    label: string;
  };
  /** At the stop, before the ad. */
  onPressStopBtn?: (multiplier: number) => void;
  /** When the money has been added. */
  onAdEnd: (multiplier: number) => void;
  showSkipButton?: boolean;
  onPressSkip?: () => void;
  skipDelayMs?: number;
  stopBgmForAdRemovalUser?: boolean;
  mukbangName?: string;
  setGoGlobalMission?: (isComplete: boolean) => void;
  preventMission?: boolean;
}

export const HorizontalMoneyRoulette = ({
  baseReward,
  onPressSkip,
}: HorizontalMoneyRouletteProps) => (
  <PressableOpacity onPress={onPressSkip}>
    <LocalizedText>{baseReward}</LocalizedText>
  </PressableOpacity>
);
