import { HttpError } from '../../platform/http';
import { pauseExecution } from './pauseExecution';

/** How long to wait before each further try, in ms. */
const PAUSES = [600, 1800];
/** Nobody waits longer than that for another try. */
const PATIENCE = 20_000;

const wasAnswered = (error: unknown) => {
  const { cause } = error as Error;
  return cause instanceof HttpError && cause.status < 500;
};

/**
 * Asks again when there was no answer. The server may have acted on the first request: a repeated
 * one goes out under the same key and gets the answer that was lost.
 */
export const untilAnswered = async <Answer>(ask: () => Promise<Answer>): Promise<Answer> => {
  const start = Date.now();
  for (const pause of PAUSES) {
    try {
      return await ask();
    } catch (error) {
      if (wasAnswered(error) || Date.now() - start > PATIENCE) throw error;
      await pauseExecution(pause);
    }
  }
  return ask();
};
