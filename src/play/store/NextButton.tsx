import type { BreakPlace } from '../../ads/places';
import { useAdBreak } from '../../ads/useAdBreak';
import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { OnwardButton } from '../../kit/widgets/OnwardButton';

export interface NextButtonProps {
  isReady: boolean;
  /** Says what is missing to whoever presses too early. */
  onEarly: () => void;
  ad: BreakPlace;
  onNext: () => void;
}

const LOOK = {
  ready: ImageAssets.convenienceNextButton,
  early: ImageAssets.convenienceNextButtonDisabled,
  size: 0.1 * SCREEN_HEIGHT,
};

/** Leads on once everything is there. */
export const NextButton = ({ isReady, ad, onNext, onEarly }: NextButtonProps) => {
  const adBreak = useAdBreak(ad);
  return (
    <OnwardButton
      isReady={isReady}
      look={LOOK}
      onPress={() => (isReady ? adBreak(onNext) : onEarly())}
    />
  );
};
