import { API_URL } from '../platform/settings';

interface RequestOptions {
  /** The path inside the area, with its leading slash. */
  endPoint: string;
  params?: object;
  body?: object;
}

/** One handler per server area derives from this and has one shared instance. */
export class BaseAPI {
  constructor(protected readonly URL: string) {}

  protected get<Answer>(options: RequestOptions) {
    return this.request<Answer>('GET', options);
  }

  protected post<Answer>(options: RequestOptions) {
    return this.request<Answer>('POST', options);
  }

  private async request<Answer>(
    method: 'GET' | 'POST',
    { endPoint, params, body }: RequestOptions,
  ) {
    const query = new URLSearchParams();
    for (const [key, value] of Object.entries(params ?? {})) {
      if (Array.isArray(value)) for (const item of value) query.append(`${key}[]`, String(item));
      else if (value != null) query.append(key, String(value));
    }
    const answer = await fetch(`${API_URL}${this.URL}${endPoint}?${query}`, {
      method,
      headers: {
        Authorization: `Bearer ${globalThis.localStorage?.getItem('uidToken')}`,
        'Content-Type': 'application/json',
      },
      body: method === 'POST' ? JSON.stringify(body ?? {}) : undefined,
    });
    if (!answer.ok) throw new Error(`API Error: ${answer.status}`);
    return (await answer.json()) as Answer;
  }
}
