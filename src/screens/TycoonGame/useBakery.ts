import { useEffect, useReducer, useState } from 'react';
import { TycoonGameAPI, type TycoonGameInfo } from '../../api/TycoonGameAPI';
import { Sky } from '../../engine/Sky';
import { useGameLoop } from '../../engine/useGameLoop';
import { useLatest } from '../../kit/hooks/useLatest';
import { useNeededPictures } from '../../kit/hooks/usePictures';
import { useSoundPools } from '../../kit/hooks/useSoundPools';
import { checkAndTriggerHaptic } from '../../kit/utils/checkAndTriggerHaptic';
import { tossJoy } from '../../play/arcade/Joy';
import { Bakery } from './Bakery';
import { servingPictures } from './bakeryPictures';
import type { Customer } from './Customer';
import { ServedFood, WrongFood } from './thrownFoods';

interface Events {
  onGift: (customer: Customer) => void;
  onEnd: () => void;
}

/** A game that begins when its view opens, and ends with it. */
export const useBakery = (info: TycoonGameInfo, events: Events) => {
  const { soundResources: sounds } = info;
  const play = useSoundPools({
    click: [sounds.click, 4],
    success: [sounds.success, 2],
    fail: [sounds.fail, 2],
    ready: [sounds.ready, 1],
    go: [sounds.go, 1],
    special: [sounds.special, 1],
    end: [sounds.gameEnd, 1],
    beat: ['heartbeat.mp3', 2],
  });
  const latest = useLatest(events);
  const [, drawAnew] = useReducer((count: number) => count + 1, 0);
  const [foods] = useState(() => new Sky<string>(12));
  const [joys] = useState(() => new Sky());
  const [game] = useState(
    () =>
      new Bakery(info, {
        onSound: play,
        onServe: (tray, { x, y }, isRight) => {
          checkAndTriggerHaptic(isRight ? 'impactLight' : 'impactHeavy');
          const { imagePath } = tray.food.tycoonGameFoodIcon;
          const Flying = isRight ? ServedFood : WrongFood;
          foods.toss(new Flying(imagePath, tray, { x, y }));
        },
        onJoy: (customer) => tossJoy(joys, customer),
        onChange: drawAnew,
        onGift: (customer) => latest.current.onGift(customer),
        onEnd: () => latest.current.onEnd(),
      }),
  );

  const { runGameLoop } = useGameLoop((dt) => {
    game.update(dt);
    game.render();
  });
  // Nobody comes before they can be seen.
  const isReady = useNeededPictures(servingPictures(info));
  useEffect(() => {
    if (isReady) runGameLoop();
  }, [isReady, runGameLoop]);

  // Whoever gets no answer has no guest: the game never waits for it.
  useEffect(() => {
    TycoonGameAPI.getIsSpecialGuest().then(({ result }) => {
      game.isGuestComing = result;
    }, console.warn);
  }, [game]);

  return { game, foods, joys };
};
