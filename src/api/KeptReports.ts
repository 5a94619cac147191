import { newKey } from '../platform/newKey';
import { Store } from '../platform/store';
import { Tabs } from '../platform/tabs';
import { BaseAPI } from './BaseAPI';
import { isRefusal } from './untilAnswered';

/** What the server is told when a game ends, or of what the player has paid for with an ad. */
export interface Report<Answer = unknown> {
  /** With the path of its area. */
  endPoint: string;
  body: object;
  /** Never there: it tells the compiler what the server answers. */
  readonly answer?: Answer;
}

interface KeptReport extends Report {
  idempotencyKey: string;
  /** Its card was open when it was written. */
  isOpen: boolean;
}

/** The report of a result that the player is still looking at. */
export interface OpenReport<Answer> {
  /** Another outcome takes the place of what was kept; null leaves nothing to tell. */
  change: (report: Report<Answer> | null) => void;
  /** Tells the server, until it has answered. Undefined when there is nothing to tell. */
  send: () => Promise<Answer | undefined>;
  /** Leaves it to whoever sends the kept reports next. */
  leave: () => void;
}

const KEPT = 'keptReports';

const readKept = async (): Promise<KeptReport[]> => {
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

  /**
   * Keeps a result from the moment its card opens: whoever closes the game now gets what `first`
   * says. While the card is open nothing but its own `send` tells the server, in any tab.
   */
  open<Answer>(first: Report<Answer> | null): OpenReport<Answer> {
    const idempotencyKey = newKey();
    const letGo = Tabs.hold(idempotencyKey);
    let newest = first;
    const keep = (isOpen: boolean) =>
      this.change((reports) => [
        ...reports.filter((report) => report.idempotencyKey !== idempotencyKey),
        ...(newest ? [{ ...newest, idempotencyKey, isOpen }] : []),
      ]);
    let kept = keep(true);
    const leave = () => {
      kept = keep(false);
      letGo();
    };
    return {
      change: (report) => {
        newest = report;
        kept = keep(true);
      },
      leave,
      send: async () => {
        leave();
        await kept;
        return newest ? this.send<Answer>({ ...newest, idempotencyKey }) : undefined;
      },
    };
  }

  /** For what the player has paid for already: it's done also when the game is closed before the answer. */
  async keep<Answer>(deed: Report<Answer>): Promise<Answer> {
    const kept = { ...deed, idempotencyKey: newKey() };
    await this.change((reports) => [...reports, { ...kept, isOpen: false }]);
    return this.send<Answer>(kept);
  }

  /** Another player is about to use this device. */
  async clear(): Promise<void> {
    await this.change(() => []);
  }

  /** What couldn't be sent when it happened. Never rejects. */
  async sendAll(): Promise<void> {
    for (const report of await this.change((reports) => reports)) {
      if (report.isOpen && (await Tabs.isHeld(report.idempotencyKey))) continue;
      try {
        await this.send(report, { isOnce: true });
      } catch (error) {
        console.warn((error as Error).message);
        // The others would only find the same dead line.
        if (!isRefusal(error)) return;
      }
    }
  }

  private async send<Answer>(
    { endPoint, body, idempotencyKey }: Omit<KeptReport, 'isOpen'>,
    { isOnce = false } = {},
  ): Promise<Answer> {
    const forget = () =>
      this.change((reports) =>
        reports.filter((report) => report.idempotencyKey !== idempotencyKey),
      );
    try {
      const answer = await this.post<Answer>({ endPoint, body, idempotencyKey, isOnce });
      await forget();
      return answer;
    } catch (error) {
      // What the server refuses today it refuses tomorrow.
      if (isRefusal(error)) await forget();
      throw error;
    }
  }

  private change(edit: (reports: KeptReport[]) => KeptReport[]): Promise<KeptReport[]> {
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
