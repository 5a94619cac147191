import type { AdNames } from '../../ads/reportAdImpression';
import { useAdBreak } from '../../ads/useAdBreak';
import type { AdPlacement } from '../../api/AdProbabilities';
import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { OnwardButton } from '../../kit/widgets/OnwardButton';

export interface NextButtonProps {
  isReady: boolean;
  /** Says what is missing to whoever presses too early. */
  onEarly: () => void;
  ad: AdNames & { placement: AdPlacement };
  onNext: () => void;
}

const LOOK = {
  ready: ImageAssets.convenienceNextButton,
  early: ImageAssets.convenienceNextButtonDisabled,
  size: 0.1 * SCREEN_HEIGHT,
};

/** Leads on once everything is there. */
export const NextButton = ({ isReady, ad, onNext, onEarly }: NextButtonProps) => {
  const adBreak = useAdBreak(ad.placement, ad);
  return (
    <OnwardButton
      isReady={isReady}
      look={LOOK}
      onPress={() => (isReady ? adBreak(onNext) : onEarly())}
    />
  );
};
