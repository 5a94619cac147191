// The camp before the fire is lit, 1024:1073, and with its first glow. The pit lies at the middle, 37 % down.
import { all, at, type Picture } from '../draw/index.ts';
import { flames, PIT, pitBack, pitFront, pitLit } from '../props/grill.ts';
import { halo } from './blocks/look.ts';
import { campGround } from './camp-site.ts';

export const matchCamp = (lit: boolean): Picture => {
  const [width, height] = [1024, 1073];
  const ground = campGround();
  const scale = 0.62;
  const pit = all(lit ? pitLit() + flames(2) : pitBack(), pitFront());
  return {
    width,
    height,
    marks: all(
      at(-28, -250, {}, ground.marks),
      at(width / 2 - PIT.x * scale, height * 0.4 - PIT.y * scale, { scale }, pit),
      lit ? halo(width / 2, height * 0.4, 620, '#ffb86b', 0.4) : '',
    ),
  };
};
