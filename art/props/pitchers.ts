// For the kitchen's other looks: a jar of sugar that pours from its mouth, and a jug with a lip at its upper left.
import {
  all,
  box,
  deep,
  fade,
  flat,
  heart,
  inside,
  light,
  type Mark,
  oval,
  type Path,
  type Picture,
  scatter,
  shine,
  solid,
  square,
  star,
  times,
  wire,
} from '../draw/index.ts';

/**
 * Its mouth spans x 60 to 156, so the middle is at 108. The lid, the rim of the open jar and the
 * heart on the label are all centred there and have to move with it.
 */
const JAR: Path = 'M60 58H156Q172 64 174 84V166Q174 190 150 190H66Q42 190 42 166V84Q44 64 60 58Z';

/** 1:1. The game tips it over to the right. */
export const sugarJar = (open: boolean, color: string): Picture => {
  const glass = '#dff1ff';
  // The two numbers from `scatter` are stretched over the lower part of the jar: from 0 to 1 they
  // put the left upper corner of a cube between 48 and 164 across and 100 and 184 down.
  const grains: Mark = times(26, (i) => {
    const [across, down] = scatter(i);
    // Every third one, from 0 to 24, is a star: nine stars among seventeen cubes. The colour below
    // uses the same test, so shape and colour stay matched.
    const d =
      i % 3
        ? box(48 + across * 116, 100 + down * 84, 8, 8, 2.5)
        : star(52 + across * 112, 104 + down * 80, 7);
    return flat(d, i % 3 ? '#f3dcec' : '#ffe9a8');
  });
  // Grains and gleam are painted on the glass, and the label comes after them so that no grain
  // shows over it. Only the last part depends on `open`: an empty rim, or the lid in the given
  // colour.
  return {
    ...square(200),
    marks: all(
      solid(JAR, glass, {
        depth: 6,
        line: 5,
        lineColor: deep('#8fb4dc', 0.5),
        on: all(
          flat(box(36, 92, 150, 110), fade(['#ffffff', '#fbeef6'])),
          grains,
          flat(box(54, 74, 12, 96, 6), '#ffffff', undefined, 0, 0.85),
        ),
      }),
      solid(box(64, 112, 88, 48, 14), '#ffffff', {
        depth: 3,
        line: 4,
        lineColor: deep(color, 0.2),
        on: flat(heart(108, 136, 15), color),
      }),
      open
        ? solid(oval(108, 52, 50, 13), '#ffffff', {
            depth: 3,
            line: 5,
            lineColor: deep('#8fb4dc', 0.5),
          })
        : solid(box(52, 22, 112, 40, 13), color, {
            depth: 6,
            line: 5,
            on: wire('M60 46H156', '#ffffff', 4, 0.7),
          }),
    ),
  };
};

/**
 * Used twice in `jug`, as the painted body and as the clip for the lighter collar, which would
 * otherwise stick out beyond the sides.
 */
const BODY: Path =
  'M62 22Q84 40 128 30Q146 30 148 44L158 160Q158 190 130 190H82Q54 190 54 160L64 70Q62 44 46 30Q44 20 62 22Z';

/** 1:1. The game tips it over to the left, beyond the level. */
export const jug = (ready: boolean): Picture => {
  // Until it is ready the jug is grey and has no gleam. Outline, collar and heart are derived from
  // this colour and change along with it.
  const color = ready ? '#8fcdf5' : '#cfc6c8';
  const line = deep(color, 0.65);
  // The handle comes first, and its ends at 146, 66 and 154, 142 lie inside the body, which hides
  // them. Its two strokes, 21 and 11 wide, leave an outline of 5, the same as the body's.
  return {
    ...square(200),
    marks: all(
      wire('M146 66C192 60 192 142 154 142', line, 21),
      wire('M146 66C192 60 192 142 154 142', color, 11),
      solid(BODY, color, {
        depth: 8,
        line: 5,
        lineColor: line,
        on: all(
          flat('M40 130Q104 150 170 130V200H40Z', '#ffffff', undefined, 0, 0.85),
          inside(BODY, flat('M46 20H150V46Q104 58 62 44Z', light(color, 0.5))),
        ),
      }),
      flat(heart(106, 98, 15), '#ffffff', deep(color, 0.3), 3),
      ready ? shine(78, 74, 10, 5, -62) : '',
    ),
  };
};

/** A flash at the gas knob, 1:1, in two sizes. */
export const flashlet = (large: boolean): Picture => ({
  ...square(100),
  marks:
    flat(star(50, 50, large ? 46 : 30, 8, 0.5), '#ffe27a', '#ffffff', 6) +
    flat(oval(50, 50, large ? 14 : 9), '#ffffff'),
});

/** A bow with a charm round the stick's bare end, 335:428. */
export const stickBow = (ribbon: string): Picture => {
  // `side` is -1 or 1 and mirrors each x about 168: the outer end lies at 22 on the left and at
  // 314 on the right. Other values would stretch the loop instead of turning it over.
  const loop = (side: number): Mark =>
    solid(
      `M168 132C${168 + side * 34} 40 ${168 + side * 150} 34 ${168 + side * 146} 122C${168 + side * 140} 196 ${168 + side * 50} 184 168 132Z`,
      ribbon,
      {
        depth: 12,
        line: 10,
        on: wire(
          `M${168 + side * 36} 128Q${168 + side * 80} 112 ${168 + side * 108} 118`,
          deep(ribbon, 0.3),
          8,
          0.5,
        ),
      },
    );
  // The tails go behind the loops, and the knot covers the point where both loops start. The
  // string ends at 262, below the star's upper tip at 250, so the star, painted later, hides its
  // end.
  return {
    width: 335,
    height: 428,
    marks: all(
      solid('M150 140L92 300L134 282L156 318L176 150Z', ribbon, { depth: 10, line: 10 }),
      solid('M186 140L244 300L202 282L180 318L160 150Z', ribbon, { depth: 10, line: 10 }),
      loop(-1),
      loop(1),
      solid(oval(168, 134, 34, 30), ribbon, { depth: 8, line: 10 }),
      wire('M168 166V262', '#e0b25a', 8),
      solid(star(168, 322, 72), '#ffd34d', { depth: 12, line: 10 }),
      flat(heart(168, 324, 20), '#ffffff'),
    ),
  };
};
