import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { stopPictures } from './pictureRequests';

const picture = document.createElement('img');
const shown = () => picture.getAttribute('src');
let isBelow = false;
let arrive = () => {};
// Nothing is fetched here, and every picture would pass for whole.
Object.defineProperty(picture, 'complete', { get: () => !picture.hasAttribute('src') });

beforeEach(() => {
  vi.useFakeTimers();
  picture.src = '/bread.png';
  document.body.append(picture);
  const coming = () =>
    new Promise<void>((resolve) => {
      arrive = resolve;
    });
  vi.spyOn(HTMLImageElement.prototype, 'decode').mockImplementation(coming);
  vi.spyOn(Element.prototype, 'checkVisibility').mockImplementation(() => !isBelow);
});
afterEach(() => {
  picture.remove();
  vi.useRealTimers();
});

it('lets a press have the line, then brings what the page still lacks', async () => {
  const bring = stopPictures();
  await vi.advanceTimersByTimeAsync(1000);
  expect(shown()).toBeNull();
  bring();
  await vi.advanceTimersByTimeAsync(1000);
  arrive();
  await vi.advanceTimersByTimeAsync(0);
  expect(shown()).toBe('/bread.png');
});

it('brings it at once when the player comes back before its turn', async () => {
  const bring = stopPictures();
  isBelow = true;
  bring();
  await vi.advanceTimersByTimeAsync(1000);
  expect(shown()).toBeNull();
  isBelow = false;
  await vi.advanceTimersByTimeAsync(250);
  expect(shown()).toBe('/bread.png');
});
