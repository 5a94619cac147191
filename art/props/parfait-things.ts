// What one makes parfaits with, and the boards and frames they are shown on.
import {
  all,
  at,
  box,
  dashed,
  deep,
  fade,
  flat,
  glow,
  heart,
  inside,
  light,
  type Mark,
  oval,
  type Path,
  type Picture,
  pierced,
  puffs,
  solid,
  square,
  star,
  tiles,
  times,
  wire,
} from '../draw/index.ts';

/**
 * Goes with STEEL_LINE: the scooper's shaft is drawn 30 wide in the line colour and then 16 wide
 * in this one, which leaves an outline of 7 on each side.
 */
const STEEL = '#cfd9ec';
const STEEL_LINE = '#7d87b0';

/** 100:231, its nozzle at the top. */
export const creamCan = (color = '#ff9db5'): Picture => ({
  width: 300,
  height: 693,
  marks: all(
    solid('M128 20H172L182 96H118Z', '#ffffff', { depth: 6, line: 8, lineColor: STEEL_LINE }),
    solid(box(96, 88, 108, 66, 22), color, { depth: 8, line: 9 }),
    solid(
      'M60 214Q66 150 120 146H180Q234 150 240 214V640Q240 676 204 676H96Q60 676 60 640Z',
      '#fffaf2',
      {
        depth: 15,
        line: 10,
        lineColor: deep(color, 0.6),
        on: all(
          flat(box(40, 300, 220, 400), color),
          flat(
            box(40, 300, 220, 400),
            tiles(64, 64, flat(oval(16, 16, 8) + oval(48, 48, 8), '#ffffff', undefined, 0, 0.5)),
          ),
          flat(puffs(150, 300, 120, 30, 10, 0.6), '#fffaf2'),
        ),
      },
    ),
    flat(oval(150, 470, 70), '#ffffff', deep(color, 0.3), 7),
    solid(`${puffs(150, 492, 42, 22, 6)}`, '#fff3df', { depth: 5, line: 5 }),
    solid(puffs(150, 464, 28, 18, 5), '#fff3df', { depth: 4, line: 5 }),
    flat(heart(150, 436, 15), '#ff5d86'),
    flat(box(82, 200, 17, 380, 8), '#ffffff', undefined, 0, 0.65),
  ),
});

/**
 * Drawn in its own coordinates, from 8 to 196 across; `scooper` moves and enlarges it together
 * with the rim. The top of the curve and the top of the rim's oval both lie at y 46, so the two
 * have to be changed together.
 */
const BOWL: Path = 'M8 78Q30 46 100 46T196 78Q192 128 136 142Q100 148 62 142Q12 126 8 78Z';

/** 14:9, the bowl at the left. */
export const scooper = (): Picture => ({
  width: 560,
  height: 360,
  marks: all(
    at(
      300,
      190,
      { rotate: 16 },
      wire('M-90 -18H60', STEEL_LINE, 30),
      wire('M-90 -18H60', STEEL, 16),
      solid(box(40, -48, 200, 62, 30), '#ff9db5', {
        depth: 9,
        line: 9,
        on: wire('M70 -36H210', '#ffffff', 9, 0.7),
      }),
    ),
    at(
      10,
      66,
      { scale: 1.06 },
      solid(BOWL, STEEL, { depth: 10, line: 9, lineColor: STEEL_LINE }),
      solid(oval(102, 76, 88, 30), '#eef3fb', { depth: 4, line: 7, lineColor: STEEL_LINE }),
      flat(oval(102, 82, 66, 18), '#b9c6e0'),
      wire('M30 104Q44 126 76 134', '#ffffff', 8, 0.85),
    ),
  ),
});

/** The shape of a scoop, 1:1: what a flavor's pattern is cut with, and the line round it. */
export const scoopShape = (): Picture => ({
  ...square(400),
  marks: flat(oval(200, 200, 184), '#ffffff'),
});
/**
 * The same oval as in `scoopShape`, so that the line covers the cut edge of the pattern. Half of
 * its width lies outside, up to 190.5 from the middle, which still fits the canvas of 400.
 */
export const scoopLine = (): Picture => ({
  ...square(400),
  marks: wire(oval(200, 200, 184), '#8a5a52', 13),
});

/**
 * Both halves use the same canvas and the same bowl, so they meet exactly when they are laid on
 * each other at the same place and size.
 */
const spoon = (front: boolean): Picture => {
  // Its middle is at y 66, half the canvas height, and that is where the front is cut.
  const bowl = oval(282, 66, 84, 50);
  // The front keeps only what lies below y 66, the near side of the bowl, and is clear above it.
  // The back holds the handle, the full bowl and its hollow; the bowl starts at x 198 and covers
  // the handle's end at 220.
  return {
    width: 380,
    height: 132,
    marks: front
      ? inside(
          box(0, 66, 380, 66),
          solid(bowl, '#ffe08a', { depth: 7, line: 7 }),
          wire('M226 96Q262 112 304 106', '#ffffff', 7, 0.8),
        )
      : all(
          solid(box(10, 52, 210, 28, 14), '#ffd36b', { depth: 5, line: 7 }),
          flat(heart(38, 68, 13), '#ffffff', deep('#ffd36b', 0.5), 4),
          solid(bowl, '#ffe9a8', { depth: 6, line: 7 }),
          flat(oval(282, 66, 64, 34), '#f3c85e'),
        ),
  };
};

/** 95:33: the scoop lies between the two halves. */
export const spoonBack = (): Picture => spoon(false);
/**
 * Has to be painted after the scoop, and `spoonBack` before it, or the scoop would lie in front of
 * the whole spoon.
 */
export const spoonFront = (): Picture => spoon(true);

/** 1675:671, the café's table. */
export const cafeTable = (cloth = '#ffc9d6'): Picture => {
  const [width, height] = [1675, 671];
  // The cloth is 1435 wide at the top and 1755 at the bottom, so its sides slant as if the table
  // ran away from the viewer. Colour and pattern repeat the same outline, and a change to one must
  // be made to the other.
  return {
    width,
    height,
    marks: all(
      solid(box(-20, 40, width + 40, height, 60), '#fffaf4', { depth: 10, line: 8 }),
      flat(
        `M120 70H${width - 120}L${width + 40} ${height + 20}H-40Z`,
        fade([light(cloth, 0.4), cloth]),
      ),
      flat(
        `M120 70H${width - 120}L${width + 40} ${height + 20}H-40Z`,
        tiles(140, 140, flat(heart(35, 38, 15) + star(105, 108, 16), '#ffffff', undefined, 0, 0.6)),
      ),
      dashed(`M136 96H${width - 136}`, '#ffffff', 8, '26 20', 0.9),
      flat(oval(width / 2, 300, 420, 120), '#ffffff', undefined, 0, 0.55),
    ),
  };
};

/** A board that frames a finished work: its middle is free. */
export const showBoard = (width: number, height: number, color: string): Picture => {
  // One hundredth of the width. Margins, corners, dots and lines are all counted in it, so the
  // border keeps its proportions at any size and only the free middle grows with the height.
  const unit = width / 100;
  const frame = box(4 * unit, 4 * unit, 92 * unit, height - 8 * unit, 12 * unit);
  // The margin of 10 units is the same on all four sides. On 1018 by 1857 the paper is 814.4 wide
  // and 1653.4 high. The height must be more than a fifth of the width, or nothing is left for the
  // paper.
  const paper = box(10 * unit, 10 * unit, 80 * unit, height - 20 * unit, 8 * unit);
  // The glow comes after the dots and softens them in the middle. The stitches follow the frame's
  // own outline, and the two hearts go on last, over the paper's upper corners.
  return {
    width,
    height,
    marks: all(
      solid(frame, color, { depth: 1.6 * unit, line: 1.1 * unit }),
      flat(paper, fade(['#fffdf8', '#fff3e6']), deep(color, 0.3), 0.8 * unit),
      flat(
        paper,
        tiles(
          12 * unit,
          12 * unit,
          flat(oval(3 * unit, 3 * unit, unit) + oval(9 * unit, 9 * unit, unit), light(color, 0.7)),
        ),
      ),
      flat(
        oval(width / 2, height / 2, 42 * unit),
        glow(['#fffbe0/.95', '#fffbe0/0'], 0.5, 0.5, 0.5),
      ),
      dashed(frame, '#ffffff', 0.9 * unit, `${2.6 * unit} ${2.2 * unit}`, 0.8),
      [
        [11, 11],
        [89, 11],
      ]
        .map(([x = 0, y = 0]) =>
          flat(heart(x * unit, y * unit, 4.6 * unit), '#ff5d86', '#ffffff', 1.1 * unit),
        )
        .join(''),
    ),
  };
};

/** 1018:1857, a page of recipes with a band for its title from 4.5 to 10 % of the height. */
export const recipePlate = (): Picture => {
  const [width, height] = [1018, 1857];
  const board = showBoard(width, height, '#ffb3c6');
  // Runs from x 210 to 808 and from y 78 to about 193, with equal margins left and right. The y
  // values are shares of the height, while the side margins are fixed.
  const band = solid(box(210, height * 0.042, width - 420, height * 0.062, 44), '#ff7fa6', {
    depth: 10,
    line: 10,
    on: wire(`M250 ${height * 0.052}H${width - 250}`, '#ffffff', 8, 0.6),
  });
  // The marks are joined as text, and what comes later lies on top, so the band covers the frame
  // and the paper's upper edge.
  return { width, height, marks: board.marks + band };
};

/** 1024:1073, clear from 28 to 72 % across and 14 to 66 % down: the photo lies behind it. */
export const photoWall = (wall = '#ffd3df', frame = '#ffffff'): Picture => {
  const [width, height] = [1024, 1073];
  // In numbers from about 292 to 732 across and 156 to 703 down. The frame's strokes lie astride
  // this edge, so the wider one reaches 20 into the opening and covers the cut.
  const hole = box(width * 0.285, height * 0.145, width * 0.43, height * 0.51, 26);
  const sheet = `M0 0H${width}V${height}H0Z`;
  // Every layer of the wall goes through here and so leaves the same opening. Paint laid on the
  // plain sheet would hide the photo.
  const pane = (paint: string): Mark => pierced(sheet + hole, paint);
  // The seven ornaments stand on the upper edge of the hole, stars for even numbers and hearts for
  // odd, with the colours repeating every three. The ledge begins at 80 % of the height, about
  // 858, well below the hole.
  return {
    width,
    height,
    marks: all(
      pane(fade([light(wall, 0.4), wall])),
      pane(
        tiles(128, 128, flat(heart(32, 34, 11) + star(96, 98, 12), '#ffffff', undefined, 0, 0.6)),
      ),
      wire(hole, deep(wall, 0.4), 40),
      wire(hole, frame, 28),
      times(7, (i) =>
        flat(
          i % 2 ? heart(300 + i * 71, height * 0.145, 15) : star(300 + i * 71, height * 0.145, 16),
          ['#ff7fa6', '#ffd34d', '#8fdcc8'][i % 3] ?? '#ff7fa6',
          '#ffffff',
          5,
        ),
      ),
      flat(box(0, height * 0.8, width, height * 0.2), fade(['#fff6ee', '#ffe6da'])),
      flat(box(0, height * 0.8, width, 10), deep(wall, 0.3)),
    ),
  };
};
