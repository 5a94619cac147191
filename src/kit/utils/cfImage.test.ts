import { describe, expect, it } from 'vitest';
import { ASSET_HOST } from '../../platform/settings';
import { cfImage } from './cfImage';

const segment = (width: number) => `width=${width},fit=cover,quality=85,onerror=redirect,dpr=2`;

describe('cfImage', () => {
  it.each([
    [100, 50, 192],
    [320, 200, 320],
    [320.6, 10, 640],
    [-3, 0, 192],
    [2000, 10, 1536],
    [100, undefined, 1536],
  ])('asks for the next larger step of %s x %s', (width, height, step) => {
    expect(cfImage('https://a.example/b/c.png?v=2#top', { width, height })).toBe(
      `https://a.example/cdn-cgi/image/${segment(step)}/b/c.png?v=2`,
    );
  });

  it.each([
    ['a picture that is resized already', 'https://a.example:81/cdn-cgi/image/width=9/b.png'],
    ['a closing slash', 'https://a.example:81/b.png/'],
  ])('finds the plain address under %s', (_, address) => {
    expect(cfImage(address, { width: 1, height: 1 })).toBe(
      `https://a.example:81/cdn-cgi/image/${segment(192)}/b.png`,
    );
  });

  it.each([
    ['shipped.png'],
    ['file:///data/b.png'],
    ['https://a.example/folder/cdn-cgi/image/width=9/b.png'],
    ['https://'],
    [`${ASSET_HOST}/content/foods/plum.webp`],
  ])('leaves %s alone', (address) => {
    expect(cfImage(address, { width: 1, height: 1 })).toBe(address);
  });

  it('stops an animation only when asked to', () => {
    const gif = 'https://a.example/b.GIF';
    expect(cfImage(gif)).toContain('dpr=2,anim=true/');
    expect(cfImage(gif, { gif: 'thumb' })).toContain('dpr=2,anim=false/');
  });
});
