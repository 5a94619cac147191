import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useMusic } from '../contexts/SoundContext';
import { useGo } from '../kit/navigation';
import { ErrorBoundary } from '../kit/widgets/ErrorBoundary';

/** A screen that breaks leads Home. Below Home there is nothing: what breaks there is for the App. */
export const ScreenFrame = ({ children }: { children: ReactNode }) => {
  const { name } = useRoute();
  const go = useGo();
  const { playHomeBgm } = useMusic();
  const goHome = () => {
    playHomeBgm();
    go.home();
  };
  if (name === 'Home') return children;
  return (
    <ErrorBoundary name={name} way={{ text: 'GoHome', onPress: goHome }}>
      {children}
    </ErrorBoundary>
  );
};
