import type { Browser, Page } from 'playwright-core';
import { PHONE } from '../game.ts';
import { slowDown } from './measure.ts';

const PICTURE = '/content/foods/fruit-strawberry.webp';

/** So many pictures, moved as directly as a browser lets a script do it. */
export const openByHand = async (browser: Browser, address: string, count: number) => {
  const page = await browser.newPage({ viewport: PHONE });
  const body = `<!doctype html><body>${`<img src="${PICTURE}">`.repeat(count)}
    <style>img { position: absolute; left: 0; top: 0; width: 40px }</style>
    <script>
      const pictures = [...document.images];
      requestAnimationFrame(function frame(now) {
        pictures.forEach(({ style }, i) => {
          const x = 175 + 175 * Math.sin(now / 900 + i);
          const y = 400 + 400 * Math.cos(now / 1300 + i * i);
          style.transform = 'translate(' + x + 'px,' + y + 'px)';
        });
        requestAnimationFrame(frame);
      });
    </script>`;
  await page.route('**/by-hand', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto(`${address}/by-hand`);
  await slowDown(page);
  return page;
};

export const picturesOn = (page: Page) =>
  page.evaluate(
    () =>
      [...document.images].filter((image) => {
        const { width, height } = image.getBoundingClientRect();
        return width * height > 0 && image.checkVisibility({ visibilityProperty: true });
      }).length,
  );
