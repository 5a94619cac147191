import { SCREEN_HEIGHT } from '../../kit/layout';
import { DeskTopPosition } from '../../play/room/StreamerRoom';
import { HOME_BUTTON_SIZE, HOME_BUTTONS_SPACING, labelHeight, linesOf } from './buttonSizes';

/** The start row begins here. */
export const FOOT = 0.81 * SCREEN_HEIGHT;

/**
 * Where the buttons with these labels stand: off the desk as long as they can, and above the start row in any
 * case. First they move together, then their pictures shrink; letters never do.
 */
export const planColumn = (top: number, labels: readonly string[]) => {
  const count = labels.length;
  const letters = labels.reduce((sum, label) => sum + labelHeight(linesOf(label)), 0);
  const spareAbove = (end: number) => end - top - letters - count * HOME_BUTTON_SIZE;
  const end = spareAbove(DeskTopPosition) < 0 ? FOOT : DeskTopPosition;
  return {
    gap: Math.max(0, Math.min(HOME_BUTTONS_SPACING, spareAbove(end) / (count - 1))),
    size: HOME_BUTTON_SIZE + Math.min(0, spareAbove(FOOT) / count),
  };
};
