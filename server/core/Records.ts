import { mkdir, open, readdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

/** Some editors begin a file with a mark that JSON doesn't know. */
const parsed = <Value extends object>(text: string): Value | undefined => {
  try {
    const value: unknown = JSON.parse(text.replace(/^\uFEFF/, ''));
    const isRecord = typeof value === 'object' && value !== null && !Array.isArray(value);
    return isRecord ? (value as Value) : undefined;
  } catch {
    return undefined;
  }
};

/**
 * JSON records on disk, by names such as "players/12". A new version is written whole beside the
 * old one and then takes its place, so a crash at any moment leaves one of the two. The folder "copies"
 * holds the latest version once more, for the day on which somebody edits a record and damages it.
 */
export class Records {
  private readonly last = new Map<string, Promise<unknown>>();

  constructor(private readonly folder: string) {}

  /** Undefined when there is none, or nothing of it can be read. One that isn't sound gives way to its copy. */
  async read<Value extends object>(
    name: string,
    isSound: (value: Value) => boolean = () => true,
  ): Promise<Value | undefined> {
    const text = await this.textIn(this.file(name));
    if (text === undefined) return undefined;
    const value = parsed<Value>(text);
    if (value && isSound(value)) return value;
    const copy = parsed<Value>((await this.textIn(this.copy(name))) ?? '');
    const isCopyUsed = copy && (!value || isSound(copy));
    const found = isCopyUsed ? 'its last good version is used' : 'it has no good copy';
    console.error(`The saved record ${name} is damaged: ${found}.`);
    return isCopyUsed ? copy : value;
  }

  async write(name: string, value: object): Promise<void> {
    const file = this.file(name);
    const next = `${file}.next`;
    const text = JSON.stringify(value);
    for (const each of [file, this.copy(name)]) await mkdir(dirname(each), { recursive: true });
    await writeFile(this.copy(name), text);
    const handle = await open(next, 'w');
    try {
      await handle.writeFile(text);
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

  private async textIn(file: string): Promise<string | undefined> {
    try {
      return await readFile(file, 'utf8');
    } catch (error) {
      // A player whose record can't be read for a moment must not be taken for a stranger.
      if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error;
      return undefined;
    }
  }

  private file(name: string) {
    return join(this.folder, `${name}.json`);
  }

  private copy(name: string) {
    return join(this.folder, 'copies', `${name}.json`);
  }
}
