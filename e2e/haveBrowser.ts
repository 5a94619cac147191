import { getBrowser } from '../scripts/browser.mjs';

/** Once, before the test files all ask for it. */
export default async () => {
  await getBrowser();
};
