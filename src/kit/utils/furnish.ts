import type { PictureSource } from '../../platform/contract';
import { Pictures } from '../../platform/pictures';
import { pauseExecution } from './pauseExecution';

/** After that, what waits for its pictures shows itself without those that are still missing. */
const PATIENCE_MS = 8000;

/** Resolves when all of them are there or have failed. */
export const furnish = (
  sources: readonly (PictureSource | null | undefined)[],
  patience = PATIENCE_MS,
): Promise<void> => Promise.race([Pictures.preload(sources), pauseExecution(patience)]);
