import { type DependencyList, useEffect, useState } from 'react';

/**
 * Runs a task when the screen first shows and whenever `deps` change. A function that the task
 * resolves with is its clean-up; a task still running when its screen closes is never cleaned up,
 * so it has to look for itself whether the screen is still there.
 */
export const useAsync = (
  task: () => Promise<unknown>,
  deps: DependencyList = [],
  onError?: (error: unknown) => void,
): [error: unknown, clearError: () => void] => {
  const [error, setError] = useState<unknown>();

  useEffect(() => {
    let cleanUp: unknown;
    task().then(
      (result) => {
        cleanUp = result;
      },
      (reason: unknown) => {
        console.error(reason);
        setError(reason);
        onError?.(reason);
      },
    );
    return () => {
      if (typeof cleanUp === 'function') cleanUp();
    };
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller's list decides
  }, deps);

  return [error, () => setError(undefined)];
};
