import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import { FingerHint } from '../../../kit/widgets/FingerHint';
import type { Stand } from '../../../play/counter/Container';

const PRESSED = { scaleX: 0.86, scaleY: 0.86, opacity: 1 };

/** A finger carries the first food to the middle stick, for whoever doesn't know what to do. */
export const CarryHint = ({ stand }: { stand: Stand<unknown> | undefined }) => {
  const dish = stand?.containers.filter(({ state }) => state === 'open').at(-1);
  if (!stand || !dish) return null;
  const at = {
    x: stand.marginLeft + dish.left + dish.width / 2,
    y: SCREEN_HEIGHT - stand.marginBottom - dish.bottom - dish.height / 2,
  };
  const way = { x: SCREEN_WIDTH / 2 - at.x, y: 0.85 * SCREEN_HEIGHT - at.y };
  const move = {
    duration: 2400,
    steps: [
      { at: 0, opacity: 0 },
      { at: 0.15, ...PRESSED },
      { at: 0.25, ...PRESSED },
      { at: 0.7, ...way, ...PRESSED },
      { at: 0.85, ...way, opacity: 0 },
      { at: 1, opacity: 0 },
    ],
  };
  return <FingerHint at={at} move={move} />;
};
