import type { Off } from '../src/platform/contract';

const claims: Off[] = [];
let isWatching = false;

/** All screens share one line. From here on it is known who claims it. */
export const watchClaims = async () => {
  if (isWatching || typeof document === 'undefined') return;
  isWatching = true;
  const { Line } = await import('../src/platform/line');
  const claim = Line.claim.bind(Line);
  Line.claim = () => {
    const letGo = claim();
    claims.push(letGo);
    return letGo;
  };
};

/** What one test file still waits for would keep ads and music from the next. */
export const dropClaims = () => {
  for (const letGo of claims.splice(0)) letGo();
};
