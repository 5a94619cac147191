import { type ComponentType, type ReactNode, useCallback, useEffect, useState } from 'react';
import type { PictureSource } from '../../platform/contract';
import { Line } from '../../platform/line';
import { Sounds } from '../../platform/sounds';
import { untilAnswered } from '../../platform/untilAnswered';
import { useGo } from '../navigation';
import { bringPictures } from '../utils/bringPictures';
import { offerRetry } from '../utils/offerRetry';
import { waitFor } from '../utils/waitFor';
import { Loading } from '../widgets/Loading';
import { useLatest } from './useLatest';

export interface SceneProps<Info> {
  /** Null until the server has answered. */
  info: Info | null;
  /** The screen opens then, or as soon as its pictures are there. */
  onEnd: () => void;
}

interface VisitSettings<Info> {
  ask: () => Promise<Info>;
  /** What an earlier screen of the same visit hands on: the screen opens at once and asks nothing. */
  given?: Info | null;
  /** What must be there when the screen shows itself. */
  pictures?: (info: Info) => readonly (PictureSource | null | undefined)[];
  /** What must sound without delay. They load beside the pictures, and nothing waits for them. */
  sounds?: (info: Info) => readonly (string | null | undefined)[];
  /** Plays until the screen opens, and always to its end. The waiting mark unless it is given. */
  Scene?: ComponentType<SceneProps<Info>>;
}

interface Visit<Info> {
  /** Null until the screen can open. */
  info: Info | null;
  /** For this visit: the server isn't told. */
  changeInfo: (change: (info: Info) => Info) => void;
  /** What to show while `info` is null. */
  scene: ReactNode;
}

/**
 * How a game opens. While the server is silent, and when it refuses, the player chooses between another
 * try and the way Home.
 *
 *     const { info, scene } = useVisit({
 *       ask: async () => (await BakeryAPI.getBakeryInfo()).bakeryInfo,
 *       pictures: ({ theme }) => [theme.background, theme.oven],
 *     });
 *     return info ? <Bakery info={info} /> : scene;
 */
export const useVisit = <Info,>(settings: VisitSettings<Info>): Visit<Info> => {
  const { given = null, Scene } = settings;
  const latest = useLatest(settings);
  const go = useGo();
  const [attempt, setAttempt] = useState(1);
  const [info, setInfo] = useState(given);
  const [isFurnished, setIsFurnished] = useState(given !== null);
  const [isSceneOver, setIsSceneOver] = useState(given !== null || !Scene);

  useEffect(() => {
    let isOpen = true;
    let dropSounds = () => {};
    const letGo = Line.claim();
    const open = async () => {
      const { given, ask, pictures, sounds } = latest.current;
      const answer = given ?? (await waitFor(untilAnswered(ask)));
      if (!isOpen) return;
      if (!answer) return go.home();
      setInfo(answer);
      dropSounds = Sounds.ahead(sounds?.(answer) ?? []);
      const areThere = await bringPictures(pictures?.(answer) ?? []);
      if (!isOpen) return;
      if (!areThere) return go.home();
      setIsFurnished(true);
    };
    open()
      .catch((error) => {
        console.warn('A visit did not begin:', error);
        if (isOpen) offerRetry({ retry: () => setAttempt(attempt + 1), home: go.home });
      })
      .finally(letGo);
    return () => {
      isOpen = false;
      letGo();
      dropSounds();
    };
  }, [attempt, go, latest]);

  const changeInfo = useCallback((change: (info: Info) => Info) => {
    setInfo((before) => before && change(before));
  }, []);
  const endScene = useCallback(() => setIsSceneOver(true), []);

  return {
    info: isFurnished && isSceneOver ? info : null,
    changeInfo,
    scene: Scene ? <Scene info={info} onEnd={endScene} /> : <Loading />,
  };
};
