import { NavigationRouteContext, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useMusic } from '../contexts/SoundContext';
import { KnownContext } from '../kit/hooks/useKnown';
import { useGo, useParameters } from '../kit/navigation';
import { ErrorBoundary } from '../kit/widgets/ErrorBoundary';
import { Opening } from './Opening';
import { routes } from './routes';
import { useFirstSteps } from './useFirstSteps';
import { useNextSteps } from './useNextSteps';

interface Props {
  children: ReactNode;
}

/** A screen that breaks leads Home. */
const GameFrame = ({ children }: Props) => {
  const { name } = useRoute();
  const go = useGo();
  const { playHomeBgm } = useMusic();
  const goHome = () => {
    playHomeBgm();
    go.home();
  };
  return (
    <ErrorBoundary name={name} way={{ text: 'GoHome', onPress: goHome }}>
      <KnownContext value={useNextSteps()}>
        <Opening>{children}</Opening>
      </KnownContext>
    </ErrorBoundary>
  );
};

/** Below Home there is nothing: what breaks there is for the App. */
const HomeFrame = ({ children }: Props) => {
  useFirstSteps();
  const home = useRoute();
  const name = useParameters('Home')?.over;
  const Over = routes.find((route) => route.name === name)?.getScreen();
  return (
    <>
      {children}
      {name && Over && (
        // For whoever asks, it is a screen like any other.
        <NavigationRouteContext value={{ key: home.key, name }}>
          <GameFrame>
            <Over />
          </GameFrame>
        </NavigationRouteContext>
      )}
    </>
  );
};

export const ScreenFrame = (props: Props) =>
  useRoute().name === 'Home' ? <HomeFrame {...props} /> : <GameFrame {...props} />;
