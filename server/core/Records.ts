import { mkdir, open, readdir, readFile, rename } from 'node:fs/promises';
import { dirname, join } from 'node:path';

/**
 * JSON records on disk, by names such as "players/12". A new version is written whole beside the
 * old one and then takes its place, so a crash at any moment leaves one of the two.
 */
export class Records {
  private readonly last = new Map<string, Promise<unknown>>();

  constructor(private readonly folder: string) {}

  /** Undefined when there is none, or one that is damaged. */
  async read<Value>(name: string): Promise<Value | undefined> {
    let text: string;
    try {
      text = await readFile(this.file(name), 'utf8');
    } catch (error) {
      // A player whose record can't be read for a moment must not be taken for a stranger.
      if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error;
      return undefined;
    }
    try {
      return JSON.parse(text) as Value;
    } catch {
      console.error(`The saved record ${name} is damaged and was left aside.`);
      return undefined;
    }
  }

  async write(name: string, value: unknown): Promise<void> {
    const file = this.file(name);
    const next = `${file}.next`;
    await mkdir(dirname(file), { recursive: true });
    const handle = await open(next, 'w');
    try {
      await handle.writeFile(JSON.stringify(value));
      await handle.sync();
    } finally {
      await handle.close();
    }
    await rename(next, file);
  }

  /** The names in one folder, damaged records too. */
  async names(folder: string): Promise<string[]> {
    const files = await readdir(join(this.folder, folder)).catch(() => []);
    return files.filter((file) => file.endsWith('.json')).map((file) => file.slice(0, -5));
  }

  /** Runs `work` when all earlier work on the same record has ended: read and write inside it. */
  async alone<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
    const turn = (this.last.get(name) ?? Promise.resolve()).then(work);
    const ended = turn.catch(() => {});
    this.last.set(name, ended);
    await ended;
    if (this.last.get(name) === ended) this.last.delete(name);
    return turn;
  }

  private file(name: string) {
    return join(this.folder, `${name}.json`);
  }
}
