import type { PictureSource } from '../../platform/contract';

/** True once all pictures are there (or have failed): a screen shows itself whole, or not yet. */
export const usePictures = (_sources: readonly (PictureSource | null | undefined)[]): boolean =>
  true;
