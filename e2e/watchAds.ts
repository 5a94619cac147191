import type { Page } from 'playwright-core';

/** Every ad is watched to its end and closed, as players do who want what it brings. */
export const watchAds = async (page: Page): Promise<void> => {
  const watch = () => {
    setInterval(() => {
      for (const cross of document.querySelectorAll<HTMLElement>('[aria-label="Close"]')) {
        const corner = cross.parentElement;
        const card = corner?.parentElement;
        const isAd = card && getComputedStyle(card).zIndex === '90000';
        if (isAd && !corner.textContent) cross.click();
      }
    }, 500);
  };
  await page.addInitScript(watch);
  await page.evaluate(watch);
};
