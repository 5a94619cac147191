import { type Browser, chromium } from 'playwright-core';
import { getBrowser } from '../scripts/browser.mjs';

const QUIET = [
  '--disable-quic',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--autoplay-policy=no-user-gesture-required',
];

export const launchChromium = async (args: string[] = []): Promise<Browser> =>
  chromium.launch({
    executablePath: await getBrowser(),
    args: [...QUIET, ...args],
    timeout: 0,
  });
