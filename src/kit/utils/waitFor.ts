import { Translator } from '../../i18n/Translator';
import type { Off } from '../../platform/contract';
import { reconnect } from '../../platform/untilAnswered';
import { whenClosed } from '../navigationStack';
import { markWaiting } from './markWaiting';
import { offerRetry } from './offerRetry';

const WAY_OUT_COMES = 8000;
/** How often it is looked whether more is still coming, in ms. */
const LOOK = 1000;

interface Options {
  /** What the player reads beside the way home. */
  title?: string;
  /** The answer has come after the player went home: `getUserInfo`, when it changed what they have. */
  whenLate?: () => Promise<unknown>;
  /** As long as it is, the line is only slow: the way home comes later. */
  isComing?: () => boolean;
  /** Nobody waits any more, though the screen is still there. */
  signal?: AbortSignal;
}

/**
 * For whatever a player watches the game wait for. A mark shows it after a while, and later there is a
 * way home: then the answer is undefined. The work itself goes on, and may still be done. Both go with the
 * screen that waits.
 *
 *     const prize = await waitFor(HomeAPI.receiveRouletteReward(id), { whenLate: getUserInfo });
 *     if (!prize) return onClose();
 */
export const waitFor = <Answer>(
  work: Promise<Answer>,
  { title = Translator.t('ServerErrorMessage'), whenLate, isComing, signal }: Options = {},
): Promise<Answer | undefined> =>
  new Promise((resolve, reject) => {
    const hideMark = markWaiting();
    let closeOffer: Off = () => {};
    let timer: ReturnType<typeof setTimeout>;

    const end = () => {
      stopWatching();
      clearTimeout(timer);
      hideMark();
      closeOffer();
    };
    const stopWatching = whenClosed(end);
    signal?.addEventListener('abort', () => {
      end();
      resolve(undefined);
    });
    const goHome = () => {
      end();
      resolve(undefined);
      work.then(whenLate).catch(({ message }: Error) => console.warn(message));
    };
    const goOn = (patience = WAY_OUT_COMES) => {
      timer = setTimeout(() => {
        if (isComing?.()) return goOn(LOOK);
        const retry = () => {
          reconnect();
          goOn();
        };
        closeOffer = offerRetry({ title, retry, home: goHome });
      }, patience);
    };
    goOn();
    work.finally(end).then(resolve, reject);
  });
