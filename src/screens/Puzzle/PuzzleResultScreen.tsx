import { useEffect } from 'react';
import { DeliveryAPI } from '../../api/DeliveryAPI';
import { useMusic } from '../../contexts/SoundContext';
import { useBlockBackNavigation } from '../../kit/hooks/useBlockBackNavigation';
import { useTimedSteps } from '../../kit/hooks/useTimedSteps';
import { useGo, useParameters } from '../../kit/navigation';
import { Reports } from '../../platform/reports';
import { PhotoResult } from '../../play/result/PhotoResult';
import { useReward } from '../../play/result/useReward';
import { useWayHome } from '../../play/result/useWayHome';
import type { PuzzlePiecePosition } from './mascotParts';
import { MUSIC } from './music';
import { PuzzlePhoto } from './PuzzlePhoto';
import { PHOTO_CORNER } from './puzzlePictures';

declare module '../../kit/navigation' {
  interface RouteParameters {
    PuzzleResult: {
      puzzlePositions: readonly PuzzlePiecePosition[];
      /** From `drawOuting`. */
      outing: string;
    };
  }
}

enum PuzzleResultStep {
  /** The photo comes in. */
  Initial = 0,
  ShowRoulette = 1,
}

/** The mascot's souvenir, and what his birthday pays. Then the next puzzle waits. */
export const PuzzleResultScreen = () => {
  const { puzzlePositions, outing } = useParameters('PuzzleResult');
  const go = useGo();
  const goHome = useWayHome();
  const { loadAndPlayBgm } = useMusic();
  const [step] = useTimedSteps<PuzzleResultStep>(PuzzleResultStep.Initial, {
    [PuzzleResultStep.Initial]: 1200,
  });
  useBlockBackNavigation();
  useEffect(() => Reports.attribution('Puzzle_eating_end', { action: 'pobbiPuzzle' }), []);
  const reward = useReward({
    skipPays: true,
    showFor: 2000,
    report: ({ multiplier }) => DeliveryAPI.rewardHorizontalRoulette({ result: multiplier }),
    onEnd: (_, answer) => {
      // Whoever chose the way Home while the line was dead is on it.
      if (!answer) return goHome();
      loadAndPlayBgm({ fileName: MUSIC.puzzle });
      go.to('Puzzle');
    },
  });

  return (
    <PhotoResult
      {...reward}
      background={PHOTO_CORNER}
      isOpen={step === PuzzleResultStep.ShowRoulette}
      skipDelayMs={1000}
      ad="puzzleResult"
      mukbangName="puzzle"
    >
      <PuzzlePhoto positions={puzzlePositions} outing={outing} />
    </PhotoResult>
  );
};
