import { Http, HttpError } from '../platform/http';

/** Before each further try, in ms. The last one stays. */
const PAUSES = [600, 1800, 5000, 10_000];

let reconnects = 0;
const pausing = new Set<() => void>();

const pause = (ms: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      pausing.delete(end);
      resolve();
    };
    const timer = setTimeout(end, ms);
    pausing.add(end);
  });

/** Whether the server has refused. Anything else may be the line's fault, and better next time. */
export const isRefusal = (error: unknown): boolean => {
  const { cause } = error as Error;
  return cause instanceof HttpError && cause.status < 500;
};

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

/** Gives up the requests that hang. All that is still unanswered goes out anew, at once. */
export const reconnect = (): void => {
  reconnects += 1;
  Http.giveUp();
  for (const end of pausing) end();
};
