// The wheel of fortune that waits at the edge of home. Frame and wheel share one canvas, 25:24.
import {
  all,
  at,
  deep,
  fade,
  flat,
  glow,
  heart,
  light,
  type Mark,
  nth,
  oval,
  type Path,
  type Picture,
  shadow,
  solid,
  star,
  tidy,
  times,
  wire,
} from '../draw/index.ts';
import { UI } from './colors.ts';

const WHEEL = { width: 1000, height: 960 };
const MIDDLE = { x: 500, y: 480 };
const RADIUS = 392;
const COLORS = ['#ff9db5', '#ffe08a', '#a5e3cd', '#ffc59b', '#c9b8f7', '#a9d6ff'];

const rim = (turn: number, reach = RADIUS): string => {
  const angle = ((turn - 90) * Math.PI) / 180;
  return `${tidy(Math.cos(angle) * reach)} ${tidy(Math.sin(angle) * reach)}`;
};

const SECTION: Path = `M0 0L${rim(-30)}A${RADIUS} ${RADIUS} 0 0 1 ${rim(30)}Z`;

/** Section 1 lies under the pointer, the next ones follow anticlockwise; `prize` is drawn upright around 0, 0. */
export const wheel = (prize: (section: number) => Mark): Picture => ({
  ...WHEEL,
  marks: at(
    MIDDLE.x,
    MIDDLE.y,
    {},
    times(6, (i) => {
      const color = nth(COLORS, i);
      return at(
        0,
        0,
        { rotate: -60 * i },
        flat(SECTION, fade([light(color, 0.3), color])),
        wire(SECTION, '#ffffff', 9),
        at(0, -RADIUS * 0.62, {}, prize(i + 1)),
      );
    }),
    flat(oval(0, 0, RADIUS), glow(['#ffffff/.35', '#ffffff/0@.6', '#a8405a/.14'], 0.42, 0.36, 0.7)),
  ),
});

/** The ring with its bulbs, the hub and the pointer at the top; the wheel turns behind it. */
export const wheelFrame = (): Picture => {
  const ring = (reach: number) => oval(MIDDLE.x, MIDDLE.y, reach);
  const hoop = ring(452) + ring(RADIUS - 8);
  const line = deep(UI.strawberry, 0.6);
  return {
    ...WHEEL,
    marks: all(
      shadow(
        7,
        `<path fill-rule="evenodd" d="${hoop}" fill="${fade([light(UI.strawberry, 0.25), UI.strawberry])}"/>`,
      ),
      wire(ring(452), line, 12),
      wire(ring(RADIUS - 8), line, 12),
      wire(ring(436), '#ffffff', 7, 0.5),
      times(18, (i) =>
        at(
          MIDDLE.x,
          MIDDLE.y,
          { rotate: i * 20 + 10 },
          flat(oval(0, -418, 17), i % 2 ? '#fff6c9' : '#ffd34d', deep(UI.honey, 0.5), 5),
          flat(oval(-5, -424, 5), '#ffffff'),
        ),
      ),
      solid(ring(72), '#fffaf2', { depth: 10, line: 11, lineColor: line }),
      flat(heart(MIDDLE.x, MIDDLE.y + 4, 34), UI.strawberry, deep(UI.strawberry, 0.4), 5),
      shadow(
        6,
        solid(
          'M500 164C486 120 428 92 428 52C428 14 460 6 500 6S572 14 572 52C572 92 514 120 500 164Z',
          UI.honey,
          {
            depth: 9,
            line: 11,
            lineColor: deep(UI.honey, 0.7),
          },
        ),
      ),
      flat(star(500, 56, 30), '#ffffff'),
    ),
  };
};
