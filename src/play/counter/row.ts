import { SCREEN_WIDTH } from '../../kit/layout';
import type { Stand } from './Container';

type Row = readonly Stand<unknown>[];

/** Of all stands together, in layout units. */
export const lengthOf = (stands: Row) =>
  stands.reduce((sum, { marginLeft, width }) => sum + marginLeft + width, 0);

/** How far the row has to be scrolled until this stand is in the middle of the screen. */
export const offsetOfStand = (stands: Row, standId: number): number => {
  const at = stands.findIndex(({ id }) => id === standId);
  const stand = stands[at];
  if (!stand) return 0;
  const left = lengthOf(stands.slice(0, at)) + stand.marginLeft;
  return Math.max(0, left + stand.width / 2 - SCREEN_WIDTH / 2);
};

/** How far the row has to be scrolled until this container is in the middle of the screen. */
export const offsetOf = (stands: Row, containerId: number): number => {
  const at = stands.findIndex(({ containers }) => containers.some(({ id }) => id === containerId));
  const stand = stands[at];
  const container = stand?.containers.find(({ id }) => id === containerId);
  if (!stand || !container) return 0;
  const left = lengthOf(stands.slice(0, at)) + stand.marginLeft + container.left;
  return Math.max(0, left + container.width / 2 - SCREEN_WIDTH / 2);
};
