import { HttpError } from '../platform/http';
import { newKey } from '../platform/newKey';
import { Store } from '../platform/store';
import { BaseAPI } from './BaseAPI';

interface Report {
  /** With the path of its area. */
  endPoint: string;
  body: object;
  idempotencyKey: string;
}

const KEPT = 'keptReports';

const readKept = async (): Promise<Report[]> => {
  try {
    const kept: unknown = JSON.parse((await Store.get(KEPT)) ?? '[]');
    return Array.isArray(kept) ? kept.filter((report) => report?.endPoint) : [];
  } catch {
    return [];
  }
};

/**
 * Results that the server has to hear of. They stay on the device until it has answered, also when
 * the game is closed before, and the server counts each of them once.
 */
class KeptReportsHandler extends BaseAPI {
  /** One change of the list after the other. */
  private changing: Promise<unknown> = Promise.resolve();

  constructor() {
    super('');
  }

  /** A function that sends the report. Call it again until it succeeds. */
  make<Answer>(endPoint: string, body: object): () => Promise<Answer> {
    const report = { endPoint, body, idempotencyKey: newKey() };
    const kept = this.change((reports) => [...reports, report]);
    return async () => {
      await kept;
      return this.send<Answer>(report);
    };
  }

  /** Another player is about to use this device. */
  async clear(): Promise<void> {
    await this.change(() => []);
  }

  /** What couldn't be sent when it happened. Never rejects. */
  async sendAll(): Promise<void> {
    for (const report of await this.change((reports) => reports)) {
      await this.send(report).catch(({ message }: Error) => console.warn(message));
    }
  }

  private async send<Answer>(report: Report): Promise<Answer> {
    const forget = () =>
      this.change((reports) =>
        reports.filter(({ idempotencyKey }) => idempotencyKey !== report.idempotencyKey),
      );
    try {
      const answer = await this.post<Answer>(report);
      await forget();
      return answer;
    } catch (error) {
      // What the server refuses today it refuses tomorrow.
      const { cause } = error as Error;
      if (cause instanceof HttpError && cause.status < 500) await forget();
      throw error;
    }
  }

  private change(edit: (reports: Report[]) => Report[]): Promise<Report[]> {
    const next = this.changing.then(async () => {
      const reports = edit(await readKept());
      await Store.set(KEPT, JSON.stringify(reports));
      return reports;
    });
    this.changing = next.catch(() => {});
    return next;
  }
}

export const KeptReports = new KeptReportsHandler();
