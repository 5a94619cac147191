import type { GrillReward } from '../../../api/GrillAPI';
import { GrillAPI } from '../../../api/GrillAPI';
import { KeptReports, type OpenReport } from '../../../api/KeptReports';
import type { Progress } from './progress';

type Answer = { result: boolean };

const toReward = ({ climb: _, ...levels }: Progress, rouletteResult: number): GrillReward => ({
  ...levels,
  rouletteResult,
});

/**
 * What the show leaves to its result. The levels are kept on the device from the last bite on: whoever
 * closes the game before the roulette has stopped still has them.
 */
export class GrillEatingManager {
  static progress: Progress | null = null;
  private static card: OpenReport<Answer> | null = null;

  /** Everything is eaten. */
  static end(progress: Progress) {
    GrillEatingManager.progress = progress;
    GrillEatingManager.card = KeptReports.open(GrillEatingManager.report(1));
  }

  /** What the server is told when the roulette gives this. */
  static report(multiplier: number) {
    const { progress } = GrillEatingManager;
    return progress && GrillAPI.rewardGrill(toReward(progress, multiplier));
  }

  /** For the result, which goes on with it. Null when there was no show. */
  static takeCard(): OpenReport<Answer> | null {
    const opened = GrillEatingManager.card;
    GrillEatingManager.card = null;
    return opened;
  }

  /** The player has left before the result. */
  static leave() {
    GrillEatingManager.takeCard()?.leave();
  }
}
