import { createHash, randomBytes } from 'node:crypto';
import { isSound, newPlayer, type Player, restored, tokenFor } from './player';
import type { Records } from './Records';

/** How many requests of a player are known again. Reports have a list of their own, and wait longer. */
const KEPT = { answers: 30, reports: 100 };

interface Request {
  /** Tells it from all others of this player. Without one it is never known again. */
  key?: string;
  isReport?: boolean;
  /** Answers a repeated request. Else it gets its first answer, which is kept for that. */
  again?: (player: Player) => object | Promise<object>;
}

/** The saved players. A login token is the player's number and a secret: "12.9f3a…". */
export class Players {
  private lastUid: Promise<number> | undefined;

  constructor(private readonly records: Records) {}

  /** A sign-up that is sent again with the same key finds the account of the first one. */
  async signUp(key: string | undefined, prepare: (player: Player) => void): Promise<string> {
    if (!key) return this.create(prepare);
    const name = `signUps/${createHash('sha256').update(key).digest('hex')}`;
    return this.records.alone(name, async () => {
      const first = await this.records.read<{ token: string }>(name);
      if (first && (await this.find(first.token))) return first.token;
      const token = await this.create(prepare);
      await this.records.write(name, { token });
      return token;
    });
  }

  async find(token: string): Promise<Player | undefined> {
    const [uid, secret] = token.split('.');
    if (!uid || !secret || !/^\d{1,15}$/.test(uid)) return undefined;
    const saved = await this.records.read<Player>(`players/${uid}`, isSound);
    return saved?.secret === secret ? restored(newPlayer(Number(uid), secret), saved) : undefined;
  }

  /**
   * Runs `work` on the player and saves what it changed, one request of a player after the other.
   * When `work` fails nothing is saved. A request that was answered before changes nothing more.
   */
  async change(
    token: string,
    { key, isReport, again }: Request,
    work: (player: Player) => object | Promise<object>,
  ): Promise<object | undefined> {
    const name = `players/${token.split('.')[0]}`;
    return this.records.alone(name, async () => {
      const player = await this.find(token);
      if (!player) return undefined;
      const known = [...player.reports, ...player.answers].find((answered) => answered.key === key);
      if (known) return again ? again(player) : (known.answer ?? {});
      const before = JSON.stringify(player);
      const answer = await work(player);
      if (key) {
        const list = isReport ? 'reports' : 'answers';
        const answered = again ? { key } : { key, answer };
        player[list] = [...player[list], answered].slice(-KEPT[list]);
      }
      if (JSON.stringify(player) !== before) await this.records.write(name, player);
      return answer;
    });
  }

  private async create(prepare: (player: Player) => void): Promise<string> {
    this.lastUid = (this.lastUid ?? this.highestUid()).then((last) => last + 1);
    const uid = await this.lastUid;
    const player = newPlayer(uid, randomBytes(24).toString('hex'));
    prepare(player);
    await this.records.write(`players/${uid}`, player);
    return tokenFor(player);
  }

  private async highestUid(): Promise<number> {
    const uids = (await this.records.names('players')).map(Number).filter(Number.isSafeInteger);
    return Math.max(1000, ...uids);
  }
}
