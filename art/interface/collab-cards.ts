// Two streamers meet: the backdrop that slides by, the card of the guest, the badge of the shared show.
import {
  all,
  at,
  box,
  deep,
  fade,
  flat,
  heart,
  light,
  type Mark,
  nth,
  oval,
  type Picture,
  puffs,
  square,
  star,
  tiles,
  times,
  wire,
} from '../draw/index.ts';
import { clearFrame, pierced } from './clear-frame.ts';
import { UI } from './colors.ts';

/** Half as wide again as the screen: balloons and clouds over a candy sky. */
export const meetingSky = (): Picture => {
  const [width, height] = [1278, 1846];
  const balloon = (x: number, y: number, size: number, color: string): Mark =>
    at(
      x,
      y,
      { scale: size },
      wire('M0 96Q16 150 0 220', '#ffffff', 4, 0.8),
      flat(
        'M0 96C-70 60 -86 -20 -62 -62C-30 -108 30 -108 62 -62C86 -20 70 60 0 96Z',
        fade([light(color, 0.4), color]),
        deep(color, 0.3),
        5,
      ),
      flat(oval(-30, -40, 10, 20), '#ffffff', undefined, 0, 0.8),
    );
  const colors = ['#ff9db5', '#b9a4f5', '#8fdcc8', '#ffd36b'];
  return {
    width,
    height,
    marks: all(
      flat(box(0, 0, width, height), fade(['#b9d8ff', '#e6dcff', '#ffdfe9'])),
      flat(
        box(0, 0, width, height),
        tiles(
          213,
          213,
          flat(heart(53, 55, 15) + star(160, 162, 16), '#ffffff', undefined, 0, 0.55),
        ),
      ),
      times(9, (i) =>
        flat(
          puffs(60 + i * 155, 300 + ((i * 431) % 1300), 130, 50, 7, 0.6, i),
          '#ffffff',
          undefined,
          0,
          0.8,
        ),
      ),
      times(10, (i) =>
        balloon(90 + i * 125, 260 + ((i * 617) % 1250), 0.62 + (i % 3) * 0.16, nth(colors, i % 4)),
      ),
      times(10, (i) =>
        flat(puffs(-20 + i * 145, height - 20 - (i % 2) * 30, 150, 90, 7, 0.62, i), '#fffaf7'),
      ),
    ),
  };
};

/** 189:211: a clear round window, and a band below it for a word. */
export const smallLiveFrame = (): Picture => {
  const [width, height] = [378, 422];
  const [r, x, y] = [height * 0.4, height * 0.46, height * 0.46];
  return {
    width,
    height,
    marks: all(
      pierced(oval(x, y, r + 12), oval(x, y, r - 3), fade([light(UI.live, 0.3), UI.live])),
      wire(oval(x, y, r + 12), deep(UI.live, 0.55), 7),
      wire(oval(x, y, r - 3), '#ffffff', 7),
      flat(
        box(34, height * 0.72, width - 62, height * 0.23, 46),
        fade([light(UI.live, 0.2), UI.live]),
        '#ffffff',
        11,
      ),
    ),
  };
};

const disc = (color: string, sign: Mark): Picture => ({
  ...square(100),
  marks: all(flat(oval(50, 50, 43), color, '#ffffff', 7), at(50, 50, {}, sign)),
});

export const subscriberSign = (): Picture => disc(UI.strawberry, flat(heart(0, 3, 23), '#ffffff'));

export const viewerSign = (): Picture =>
  disc(
    '#8f7bf0',
    flat('M-27 0Q0 -30 27 0Q0 30 -27 0Z', '#ffffff') + flat(oval(0, 0, 9), '#8f7bf0'),
  );

/** 301:432, round the guest who was found. */
export const guestCard = (): Picture => clearFrame(602, 864, 0.95, '#b9a4f5');

/** 74:107, round the photo of the shared show: room for a name above, a plate for the viewers below. */
export const sharedPhoto = (): Picture => {
  const [width, height] = [740, 1070];
  return clearFrame(
    width,
    height,
    0.96,
    '#ff9db5',
    flat(
      box(width * 0.09, height * 0.9, width * 0.77, height * 0.07, 36),
      '#ffffff',
      '#ffb9cb',
      7,
      0.94,
    ),
  );
};
