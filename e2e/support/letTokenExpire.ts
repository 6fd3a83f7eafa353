import type { Page } from 'playwright-core';
import { sandbox } from './inbox';

/** Makes the token expire for both the platform and the app, as if the app had not been used for a day. */
export async function letTokenExpire(on: Page) {
  sandbox.control.expireTokens();
  await on.evaluate(() => {
    const credentials = JSON.parse(localStorage.getItem('corvaline.identity') ?? '');
    localStorage.setItem('corvaline.identity', JSON.stringify({ ...credentials, expiresAt: 0 }));
  });
}
