import { useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { useAuth } from '../contexts/AuthContext';
import { Translator } from '../i18n/Translator';
import { useBackHandler } from '../kit/hooks/useBackHandler';
import { useNeededPictures } from '../kit/hooks/usePictures';
import { Loading } from '../kit/widgets/Loading';
import type { PictureSource } from '../platform/contract';
import { FurnishedContext } from '../play/result/useIsFurnished';
import { useLeaving } from '../play/result/useLeaving';
import { useWayHome } from '../play/result/useWayHome';
import { routes } from './routes';
import { picturesNeeded } from './steps/Step';

interface Props {
  children: ReactNode;
}

interface WaitingProps extends Props {
  pictures: readonly (PictureSource | null | undefined)[];
  /** Nothing has been done yet. */
  isFirst: boolean;
  /** Pays what was done before. */
  isResult: boolean;
}

const Waiting = ({ pictures, isFirst, isResult, children }: WaitingProps) => {
  const goHome = useWayHome();
  const isReady = useNeededPictures(pictures, goHome);
  // What was done for this step isn't lost unasked.
  useLeaving(Translator.t('TycoonCloseWaning'), !isReady && !isFirst);
  useBackHandler(() => {
    goHome();
    return true;
  }, !isReady && isFirst);
  if (isResult) return <FurnishedContext value={isReady}>{children}</FurnishedContext>;
  return isReady ? children : <Loading />;
};

/** Holds a step of a game back until all is there without which nobody can play it. */
export const Opening = ({ children }: Props) => {
  const { name, params } = useRoute();
  const player = useAuth();
  // Once it is open it stays so, whatever the player earns there.
  const [{ needed, ...place }] = useState(() => {
    const games = routes.find((route) => route.name === name)?.getGames?.() ?? [];
    return {
      needed: picturesNeeded(games, name, { ...params }, player),
      isFirst: games.some(([first]) => first?.screen === name),
      isResult: games.flat().some(({ screen, isResult }) => screen === name && isResult),
    };
  });
  if (needed.length === 0) return children;
  return (
    <Waiting pictures={needed} {...place}>
      {children}
    </Waiting>
  );
};
