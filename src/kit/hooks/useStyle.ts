import { type DependencyList, useMemo } from 'react';

/** Keeps the first value until one of `deps` changes: for styles built round animated values. */
export const useStyle = <T>(value: T, deps: DependencyList = []): T =>
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller's list decides
  useMemo(() => value, deps);
