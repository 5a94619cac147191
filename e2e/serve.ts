import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const freePort = (): Promise<number> =>
  new Promise((resolve) => {
    const probe = createServer().listen(0, '127.0.0.1', () => {
      const address = probe.address();
      const port = typeof address === 'object' && address ? address.port : 0;
      probe.close(() => resolve(port));
    });
  });

export interface Server {
  address: string;
  /** Like a power cut. The players stay. */
  kill(): Promise<void>;
  /** On the same port, with the same players. */
  start(): Promise<void>;
  /** Stops it and forgets its players. */
  remove(): Promise<void>;
}

const answers = (address: string): Promise<boolean> =>
  fetch(address).then(
    (answer) => answer.ok,
    () => false,
  );

/** The built game with players of its own, on a free port. */
export const serve = async (env: Record<string, string> = {}): Promise<Server> => {
  const port = await freePort();
  const address = `http://127.0.0.1:${port}`;
  const players = mkdtempSync(join(tmpdir(), 'players-'));
  let child: ChildProcess | undefined;

  const start = async () => {
    child = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
      cwd: join(import.meta.dirname, '..'),
      env: { ...process.env, PORT: String(port), DATA_DIR: players, ...env },
      stdio: ['ignore', 'ignore', 'inherit'],
    });
    while (!(await answers(address))) {
      if (child.exitCode !== null) throw new Error('The server did not start');
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  };

  const kill = async () => {
    const running = child;
    child = undefined;
    if (!running || running.exitCode !== null) return;
    const gone = new Promise((resolve) => running.once('exit', resolve));
    running.kill('SIGKILL');
    await gone;
  };

  const remove = async () => {
    await kill();
    rmSync(players, { recursive: true, force: true });
  };

  await start();
  return { address, kill, start, remove };
};
