import { useEffect } from 'react';
import { Sound } from '../Sound';
import { useLatest } from './useLatest';

/** Fetches what the next screen must sound at once. The sounds of the first drawing count. */
export const useReadySounds = (addresses: readonly (string | null | undefined)[]): void => {
  const latest = useLatest(addresses);
  useEffect(() => {
    const sounds = [...new Set(latest.current)].flatMap((url) => (url ? [new Sound(url)] : []));
    return () => {
      for (const sound of sounds) sound.release();
    };
  }, [latest]);
};
