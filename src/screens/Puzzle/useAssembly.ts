import { useEffect, useReducer, useState } from 'react';
import { GlobalMissionAPI } from '../../api/GlobalMissionAPI';
import { KeptReports } from '../../api/KeptReports';
import { Sky } from '../../engine/Sky';
import { useGameLoop } from '../../engine/useGameLoop';
import { useSoundPools } from '../../kit/hooks/useSoundPools';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import { Device } from '../../platform/device';
import { Reports } from '../../platform/reports';
import { tossJoy } from '../../play/arcade/Joy';
import { Assembly } from './Assembly';
import type { PuzzlePiecePosition } from './mascotParts';

const SOUNDS = {
  pick: ['fruit_select.mp3', 2],
  drop: ['poof.mp3', 2],
  cheer: ['cheering.mp3', 1],
} as const;

const tell = (name: string) => Reports.attribution(name, { action: 'pobbiPuzzle' });

const report = (positions: readonly PuzzlePiecePosition[]) => {
  tell('Puzzle_complete');
  const puzzlePosition = JSON.stringify(positions);
  // Not awaited: until the server has heard of it, it stays on the device.
  KeptReports.open(GlobalMissionAPI.completePuzzle({ puzzlePosition })).send().catch(console.warn);
};

/** One puzzle after the other: a new one waits whenever the screen has been covered. */
export const useAssembly = (inset: number, isFocused: boolean) => {
  const play = useSoundPools(SOUNDS);
  const [, drawAnew] = useReducer((count: number) => count + 1, 0);
  const [sky] = useState(() => new Sky(20));
  const [game] = useState(
    () =>
      new Assembly(
        {
          onSound: (sound) => {
            play(sound);
            // A piece is felt when it is put down, whatever else the phone is told to do.
            if (sound === 'drop') Device.vibrate('impactHeavy');
          },
          onBody: () => tell('Puzzle_first_drag'),
          onComplete: (positions) => {
            tossJoy(sky, { x: SCREEN_WIDTH / 2, y: 0.45 * SCREEN_HEIGHT });
            report(positions);
          },
          onChange: drawAnew,
        },
        inset,
      ),
  );
  const [lowestFirst] = useState(() =>
    [...game.pieces].sort((a, b) => a.part.layer - b.part.layer),
  );
  const { runGameLoop, clearGameLoop } = useGameLoop((dt) => {
    game.update(dt);
    game.render();
  });
  useEffect(() => {
    if (isFocused) return runGameLoop();
    clearGameLoop();
    game.reset();
    game.render();
  }, [isFocused, game, runGameLoop, clearGameLoop]);
  const round = { hold: clearGameLoop, goOn: runGameLoop };
  return { game, sky, lowestFirst, round };
};
