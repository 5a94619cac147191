import { along } from '../../../engine/along';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { Placement, Size } from '../../../platform/contract';
import type { Pouring } from './Pouring';

export const BODY_HEIGHT = 0.2 * SCREEN_HEIGHT;

const size = (height: number, ratio: number): Size => ({ width: height * ratio, height });

const CUP = size(0.4 * SCREEN_HEIGHT, 4 / 7);
const FAUCET = size(0.25 * SCREEN_HEIGHT, 3 / 4);
const STREAM = size(0.5 * SCREEN_HEIGHT, 2 / 9);

/** Where the drink ends in the cup's picture, and where its surface lies in the drink's own. */
export const FLOOR = 0.87;
const SURFACE = 0.24;
/** How far below the surface the stream goes. */
const DIVE = 0.21;

/** The cup waits below the tap, bumps against it, and leaves towards the player. */
const HEIGHTS = [0.12, 0.0825, 0.045, 0.0075, -0.03, 0];
const CUP_TOP = 0.55 * SCREEN_HEIGHT - CUP.height / 2;

const middle = ({ width }: Size, inside = SCREEN_WIDTH) => (inside - width) / 2;

/** Its head goes on behind the machine's lower edge. */
export const faucetBox = {
  left: middle(FAUCET),
  top: BODY_HEIGHT - 0.025 * SCREEN_HEIGHT,
  ...FAUCET,
};

/** Also down to where the cup waits. */
export const touchBox = {
  left: middle(CUP),
  top: CUP_TOP,
  width: CUP.width,
  height: CUP.height + 0.12 * SCREEN_HEIGHT,
};

/** Everything that moves while a drink is poured. Drink and stream lie in the cup. */
export const placesOf = ({ lifted, filled, shown }: Pouring) => {
  const scale = (1 - 0.1 * lifted) * (1 + 0.1 * shown);
  const y = (along(HEIGHTS, lifted) + 0.15 * shown) * SCREEN_HEIGHT;
  const top = (1 - filled) * (FLOOR - SURFACE) * CUP.height;
  const streamEnd = Math.min(FLOOR * CUP.height, top + (SURFACE + DIVE) * CUP.height);
  return {
    cup: { left: middle(CUP), top: CUP_TOP + y, ...CUP, scaleX: scale, scaleY: scale },
    drink: { left: 0, top, ...CUP },
    stream: { left: middle(STREAM, CUP.width), top: streamEnd - STREAM.height, ...STREAM },
    lever: { ...faucetBox, top: faucetBox.top - 0.01 * SCREEN_HEIGHT * lifted },
  } satisfies Record<string, Placement>;
};
