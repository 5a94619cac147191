import { Http } from '../platform/http';
import { API_URL } from '../platform/settings';
import { Store } from '../platform/store';

interface RequestOptions {
  /** The path inside the area, with its leading slash. */
  endPoint: string;
  params?: object;
  body?: object;
  /** A retry under the same key gets the first answer again, even after a restart of the game. */
  idempotencyKey?: string;
}

/** One handler per server area derives from this and has one shared instance. */
export class BaseAPI {
  /** `URL` is the area's prefix, such as "/user". */
  constructor(private readonly URL: string) {}

  protected get<Answer>(options: RequestOptions) {
    return this.request<Answer>('GET', options);
  }

  protected post<Answer>(options: RequestOptions) {
    return this.request<Answer>('POST', options);
  }

  private async request<Answer>(
    method: 'GET' | 'POST',
    { endPoint, params, body, idempotencyKey }: RequestOptions,
  ) {
    const headers: Record<string, string> = {
      Authorization: `Bearer ${await Store.get('uidToken')}`,
    };
    if (idempotencyKey) headers['Idempotency-Key'] = idempotencyKey;
    try {
      const url = API_URL + this.URL + endPoint;
      return await Http.request<Answer>({ method, url, headers, params, body });
    } catch (error) {
      const message = error instanceof Error ? error.message : error;
      throw new Error(`API Error: ${message}`, { cause: error });
    }
  }
}
