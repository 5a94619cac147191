import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const isProgram = (path: string): boolean => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The setting CHROMIUM, or the first browser on the PATH. */
const findChromium = (): string => {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const places = folders.flatMap((folder: string) => NAMES.map((name) => join(folder, name)));
  const found = [process.env.CHROMIUM ?? '', ...places].find((path) => path && isProgram(path));
  if (found) return found;
  throw new Error(
    'No Chromium found. Install it ("sudo apt-get install chromium" on Debian), or name it: CHROMIUM=/path/to/chromium',
  );
};

const QUIET = [
  '--disable-quic',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--autoplay-policy=no-user-gesture-required',
];

export const launchChromium = (args: string[] = []): Promise<Browser> =>
  chromium.launch({ executablePath: findChromium(), args: [...QUIET, ...args] });
