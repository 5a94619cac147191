import { Device } from './device';
import { Http, HttpError } from './http';
import { onLineBack } from './lineBack';

/** Before each further try, in ms. The last one stays. */
const PAUSES = [600, 1800, 5000];

let reconnects = 0;
const pausing = new Set<() => void>();

/** Ends also when the line is back. */
export const pause = (ms: number): Promise<void> =>
  new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      pausing.delete(end);
      resolve();
    };
    const timer = setTimeout(end, ms);
    pausing.add(end);
  });

const answerIn = (error: Error) => [error, error.cause].find((one) => one instanceof HttpError);

/** Whether the server has refused. Anything else may be the line's fault, and better next time. */
export const isRefusal = (error: unknown): boolean => answerIn(error as Error)?.isRefusal ?? false;

/** Whether nothing was heard of the server, not even that it has failed. */
export const isSilence = (error: unknown): boolean => !answerIn(error as Error);

/** Asks again and again, however long the line is dead. Only a refusal rejects. */
export const untilAnswered = async <Answer>(ask: () => Promise<Answer>): Promise<Answer> => {
  for (let attempt = 0; ; attempt += 1) {
    const before = reconnects;
    try {
      return await ask();
    } catch (error) {
      if (isRefusal(error)) throw error;
      console.warn((error as Error).message);
    }
    if (reconnects === before) await pause(PAUSES[Math.min(attempt, PAUSES.length - 1)] ?? 0);
  }
};

const tryAgain = () => {
  reconnects += 1;
  for (const end of pausing) end();
};

/** Gives up the requests that hang. All that is still unanswered goes out anew, at once. */
export const reconnect = (): void => {
  Http.giveUp();
  tryAgain();
};

Device.onOnline(reconnect);
onLineBack(tryAgain);
