import { type ReactNode, useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useLatest } from '../../../kit/hooks/useLatest';
import { checkAndTriggerHaptic } from '../../../kit/utils/checkAndTriggerHaptic';
import { playSound } from '../../../kit/utils/playSound';
import { PressableOpacity } from '../../../kit/widgets/PressableOpacity';

const HOLD = 200;
const RIFFLE = 120;

interface Props {
  label: string;
  onTurn: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Turns a page. Whoever holds it riffles through the book. */
export const PageButton = ({ label, onTurn, style, children }: Props) => {
  const [isHeld, setIsHeld] = useState(false);
  const latest = useLatest((haptic: 'impactMedium' | 'impactLight') => {
    playSound('recipe_book_paper.mp3');
    checkAndTriggerHaptic(haptic);
    onTurn();
  });
  useEffect(() => {
    if (!isHeld) return;
    const timer = setInterval(() => latest.current('impactLight'), RIFFLE);
    return () => clearInterval(timer);
  }, [isHeld, latest]);
  return (
    <PressableOpacity
      accessibilityLabel={label}
      onPress={() => latest.current('impactMedium')}
      delayLongPress={HOLD}
      onLongPress={() => setIsHeld(true)}
      onPressOut={() => setIsHeld(false)}
      style={style}
    >
      {children}
    </PressableOpacity>
  );
};
