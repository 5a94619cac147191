import { useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { useAuth } from '../contexts/AuthContext';
import { Translator } from '../i18n/Translator';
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
}

const Waiting = ({ pictures, children }: WaitingProps) => {
  const isReady = useNeededPictures(pictures, useWayHome());
  // What was done for this step isn't lost unasked.
  useLeaving(Translator.t('TycoonCloseWaning'), !isReady);
  return isReady ? children : <Loading />;
};

/** Holds a step of a game back until all is there without which nobody can play it. */
export const Opening = ({ children }: Props) => {
  const { name, params } = useRoute();
  const player = useAuth();
  // Once it is open it stays so, whatever the player earns there.
  const [needed] = useState(() => {
    const games = routes.find((route) => route.name === name)?.getGames?.();
    return picturesNeeded(games ?? [], name, { ...params }, player);
  });
  return needed.length > 0 ? <Waiting pictures={needed}>{children}</Waiting> : children;
};
