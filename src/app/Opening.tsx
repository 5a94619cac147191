import { useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { useAuth } from '../contexts/AuthContext';
import { Translator } from '../i18n/Translator';
import { useBackHandler } from '../kit/hooks/useBackHandler';
import { useNeededPictures } from '../kit/hooks/usePictures';
import { Loading } from '../kit/widgets/Loading';
import type { PictureSource } from '../platform/contract';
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
}

const Waiting = ({ pictures, isFirst, children }: WaitingProps) => {
  const goHome = useWayHome();
  const isReady = useNeededPictures(pictures, goHome);
  // What was done for this step isn't lost unasked.
  useLeaving(Translator.t('TycoonCloseWaning'), !isReady && !isFirst);
  useBackHandler(() => {
    goHome();
    return true;
  }, !isReady && isFirst);
  return isReady ? children : <Loading />;
};

/** Holds a step of a game back until all is there without which nobody can play it. */
export const Opening = ({ children }: Props) => {
  const { name, params } = useRoute();
  const player = useAuth();
  // Once it is open it stays so, whatever the player earns there.
  const [{ needed, isFirst }] = useState(() => {
    const games = routes.find((route) => route.name === name)?.getGames?.() ?? [];
    return {
      needed: picturesNeeded(games, name, { ...params }, player),
      isFirst: games.some(([first]) => first?.screen === name),
    };
  });
  if (needed.length === 0) return children;
  return (
    <Waiting pictures={needed} isFirst={isFirst}>
      {children}
    </Waiting>
  );
};
