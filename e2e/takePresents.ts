import type { Game } from './game.ts';

/** Two presents wait for a new player at Home, before anything else. */
export const takePresents = async ({ page, press }: Game): Promise<void> => {
  for (const _ of ['money', 'gems']) {
    await press('Get');
    await press(page.locator('button:enabled', { hasText: 'Confirm' }));
  }
};
