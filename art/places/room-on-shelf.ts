// Rooms, cut so that they can be told apart on the small shelves of the shop.
import { at, box, inside, type Picture } from '../draw/index.ts';

/** The part of a picture from x, y on. */
const cut = ({ marks }: Picture, x: number, y: number, width: number, height: number): Picture => ({
  width,
  height,
  marks: at(-x, -y, {}, marks),
});

/** 2:3: the window and the floor. Most of the plain wall between them is left out. */
export const roomOnShelf = (room: Picture): Picture => {
  const above = cut(room, 30, 62, 330, 352);
  const below = cut(room, 30, 560, 330, 143);
  return {
    width: 330,
    height: above.height + below.height,
    marks:
      inside(box(0, 0, above.width, above.height), above.marks) +
      at(0, above.height, {}, inside(box(0, 0, below.width, below.height), below.marks)),
  };
};
