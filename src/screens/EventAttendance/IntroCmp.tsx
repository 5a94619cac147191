import { StyleSheet } from 'react-native';
import { useHideBottomNavBar } from '../../kit/hooks/useHideBottomNavBar';
import { usePicturesAhead } from '../../kit/hooks/usePicturesAhead';
import { useSounds } from '../../kit/hooks/useSounds';
import { ImageAssets } from '../../kit/ImageAssets';
import { Confetti } from '../../kit/widgets/Confetti';
import { Picture } from '../../platform/pictures';
import { Cake, GOING_OUT } from './Cake';
import { Character } from './Character';
import { BREATH, LETTER } from './eventPictures';
import { Step } from './useAnniversary';

interface IntroProps {
  step: Step;
  blowCandles: () => void;
}

const { lovelyFace, photoFace2, inhaleFace1, confetti } = ImageAssets;

const SOUNDS = { breath: BREATH };

/** A birthday cake for the streamer, whose candles the player blows out. */
export const IntroCmp = ({ step, blowCandles }: IntroProps) => {
  useHideBottomNavBar();
  const { breath } = useSounds(SOUNDS);
  usePicturesAhead([photoFace2, ...GOING_OUT, inhaleFace1, confetti, ...LETTER]);
  const face = step === Step.Cake ? lovelyFace : step === Step.Blowing ? photoFace2 : inhaleFace1;
  return (
    <>
      <Picture source={ImageAssets.attendanceBg} fit="cover" style={StyleSheet.absoluteFill} />
      <Character emotionImage={face} />
      <Cake
        isBlownOut={step > Step.Cake}
        onPress={() => {
          breath.play();
          blowCandles();
        }}
      />
      {step > Step.Cake && <Confetti />}
    </>
  );
};
