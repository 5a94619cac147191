/** The browser in which the tests play: one that is installed, or else one that npm brings. */
import { accessSync, chmodSync, constants, mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { delimiter, join, resolve } from 'node:path';
import { run, when } from './steps.mjs';

const NAMES = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
];

const MAC = ['Google Chrome', 'Chromium', 'Microsoft Edge'].map(
  (name) => `/Applications/${name}.app/Contents/MacOS/${name}`,
);

const WINDOWS = ['Google/Chrome/Application/chrome.exe', 'Microsoft/Edge/Application/msedge.exe'];

const { env } = process;

/** Where browsers usually lie on each system. */
const usualPlaces = () => {
  if (process.platform === 'darwin') return MAC;
  if (process.platform === 'win32') {
    const folders = [env.PROGRAMFILES, env['PROGRAMFILES(X86)'], env.LOCALAPPDATA];
    return WINDOWS.flatMap((name) => folders.map((folder) => folder && join(folder, name)));
  }
  return (env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => NAMES.map((name) => join(folder, name)));
};

const isProgram = (path) => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const PACKAGE = '@sparticuz/chromium@143.0.4';
const FOLDER = resolve('.cache/browser');
const FETCHED = join(FOLDER, 'chromium.sh');

/** It unpacks where temporary files go, and its libraries only where it takes the machine for a bare one. */
const UNPACK = 'import("@sparticuz/chromium").then((browser) => browser.default.executablePath())';

const START = `#!/bin/sh
export LD_LIBRARY_PATH="${FOLDER}/al2023/lib"
[ -e /etc/fonts/fonts.conf ] || export FONTCONFIG_PATH="${FOLDER}/fonts"
exec "${FOLDER}/chromium" "$@"
`;

const fetchBrowser = async () => {
  rmSync(FOLDER, { recursive: true, force: true });
  mkdirSync(FOLDER, { recursive: true });
  const install = ['install', '--prefix', FOLDER, '--no-audit', '--no-fund', PACKAGE];
  const installed = await run('npm', install, { quiet: true, isStubborn: true });
  if (installed.code !== 0) return installed;
  const bare = { TMPDIR: FOLDER, AWS_LAMBDA_JS_RUNTIME: 'nodejs20.x' };
  const unpacked = await run('node', ['-e', UNPACK], { quiet: true, env: bare, cwd: FOLDER });
  writeFileSync(FETCHED, START);
  chmodSync(FETCHED, 0o755);
  return unpacked;
};

/** Its path. The setting CHROMIUM comes first, then what is installed. */
export const getBrowser = async () => {
  if (env.CHROMIUM) return env.CHROMIUM;
  const installed = usualPlaces().find((path) => path && isProgram(path));
  if (installed) return installed;
  if (process.platform !== 'linux' || process.arch !== 'x64') {
    throw new Error('No browser found. Install Chrome, or name one: CHROMIUM=/path/to/chromium');
  }
  await when(
    'fetching a browser for the tests',
    join(FOLDER, '.stamp'),
    PACKAGE + FOLDER,
    fetchBrowser,
  );
  return FETCHED;
};
