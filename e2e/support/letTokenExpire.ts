import type { Page } from 'playwright-core';
import type { Stage } from './stage';

/** Makes the token expire for both the platform and the app, as if the app had not been used for a day. */
export async function letTokenExpire({ sandbox }: Stage, page: Page) {
  sandbox.control.expireTokens();
  await page.evaluate(() => {
    const credentials = JSON.parse(localStorage.getItem('corvaline.identity') ?? '');
    localStorage.setItem('corvaline.identity', JSON.stringify({ ...credentials, expiresAt: 0 }));
  });
}
