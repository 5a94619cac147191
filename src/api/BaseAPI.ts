import { Http } from '../platform/http';
import { newKey } from '../platform/newKey';
import { API_URL } from '../platform/settings';
import { Store } from '../platform/store';
import { untilAnswered } from '../platform/untilAnswered';

interface Question {
  /** The path inside the area, with its leading slash. */
  endPoint: string;
  params?: object;
}

interface Deed extends Question {
  body?: object;
  /** Only for a deed that has to be the same after a restart of the game. */
  idempotencyKey?: string;
  /** Of no use when it comes late: sent once, and without an answer it rejects. */
  isOnce?: boolean;
}

/**
 * One handler per server area derives from this and has one shared instance.
 *
 * A request that changes something is one deed of the player: each call is a new one, which the server
 * counts once. It is repeated until it is answered, however long that takes, so it rejects only when the
 * server refuses. Whoever watches meanwhile is shown that with `waitFor`.
 */
export class BaseAPI {
  /** `URL` is the area's prefix, such as "/user". */
  constructor(private readonly URL: string) {}

  /** Asks once, and rejects without an answer: `untilAnswered` asks again. */
  protected get<Answer>(question: Question): Promise<Answer> {
    return this.request<Answer>('GET', question);
  }

  protected post<Answer>({ idempotencyKey = newKey(), isOnce, ...deed }: Deed): Promise<Answer> {
    const send = () => this.request<Answer>('POST', deed, { 'Idempotency-Key': idempotencyKey });
    return isOnce ? send() : untilAnswered(send);
  }

  private async request<Answer>(
    method: 'GET' | 'POST',
    { endPoint, params, body }: Deed,
    headers: Record<string, string> = {},
  ): Promise<Answer> {
    const Authorization = `Bearer ${await Store.get('uidToken')}`;
    try {
      const url = API_URL + this.URL + endPoint;
      return await Http.request<Answer>({
        method,
        url,
        headers: { Authorization, ...headers },
        params,
        body,
      });
    } catch (error) {
      const message = error instanceof Error ? error.message : error;
      throw new Error(`API Error: ${message}`, { cause: error });
    }
  }
}
