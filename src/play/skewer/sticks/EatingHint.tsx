import { useImperativeHandle, useState } from 'react';
import type { ViewHandle } from '../../../engine/GameObject';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { FingerHint } from '../../../kit/widgets/FingerHint';
import type { Loop, Point } from '../../../platform/contract';
import type { SkewerShow } from './SkewerShow';

export interface EatingHintHandle extends ViewHandle {
  /** From a skewer that nobody eats. */
  show: (from: Point) => void;
  hide: () => void;
}

/** The finger leaves the face free. */
const BELOW_MOUTH = 0.07 * SCREEN_HEIGHT;

const wayTo = (x: number, y: number): Loop => ({
  duration: 2600,
  steps: [
    { at: 0, opacity: 0 },
    { at: 0.12, opacity: 1 },
    { at: 0.22, scaleX: 0.86, scaleY: 0.86, opacity: 1 },
    { at: 0.6, x, y, scaleX: 0.86, scaleY: 0.86, opacity: 1 },
    { at: 0.82, x, y, scaleX: 0.86, scaleY: 0.86, opacity: 1 },
    { at: 0.92, x, y, opacity: 0 },
    { at: 1, opacity: 0 },
  ],
});

/** Shows whoever hesitates how a skewer is eaten. */
export const EatingHint = ({ table }: { table: SkewerShow }) => {
  const [from, setFrom] = useState<Point | null>(null);
  useImperativeHandle(
    (handle: EatingHintHandle | null) => table.hint.setCmp(handle),
    () => ({ containerRef: null, show: setFrom, hide: () => setFrom(null) }),
  );
  const mouth = table.eaters[0]?.mouthPosition;
  if (!from || !mouth) return null;
  return <FingerHint at={from} move={wayTo(mouth.x - from.x, mouth.y + BELOW_MOUTH - from.y)} />;
};
