import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { type RunningSandbox, type SandboxOptions, startSandbox } from '../../sandbox/startSandbox';
import { serveBuild } from './serveBuild';

const PHONE = { width: 390, height: 844 };
const QUIET = ['--disable-quic', '--disable-background-networking', '--disable-component-update', '--disable-sync'];

export type Stage = {
  sandbox: RunningSandbox;
  /**
   * Opens the app on a screen of a phone's size, without a signed-in user. Errors in the page are added to `errors`.
   */
  open: (path?: string, options?: BrowserContextOptions) => Promise<Page>;
  errors: string[];
  browser: Browser;
  stop: () => Promise<void>;
};

/** Starts a sandbox, a server for the built app and a browser, for the tests of one file. */
export async function startStage(options: SandboxOptions = {}): Promise<Stage> {
  const folder = process.env.CORVALINE_WEB_BUILD ?? 'dist';
  const sandbox = await startSandbox(options);
  const app = await serveBuild(folder, { CORVALINE_PLATFORM_ORIGIN: sandbox.origin, GIPHY_API_KEY: 'samples' });
  const browser: Browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
    args: QUIET,
  });
  const errors: string[] = [];

  return {
    sandbox,
    errors,
    browser,
    async open(path = '/', more = {}) {
      const context = await browser.newContext({
        viewport: PHONE,
        locale: 'en-US',
        timezoneId: 'Europe/Berlin',
        ...more,
      });
      const page = await context.newPage();
      page.on('pageerror', (error) => errors.push(String(error)));
      page.on('console', (message) => {
        if (message.type() === 'error') errors.push(message.text());
      });
      await page.goto(app.origin + path);
      return page;
    },
    async stop() {
      await browser.close();
      app.stop();
      await sandbox.stop();
    },
  };
}

/** Signs in as the demo user with this name. */
export async function signIn(page: Page, person: string) {
  const popup = page.waitForEvent('popup');
  await page.getByTestId('ONBOARDING_LOGIN_BUTTON').click();
  await (await popup).getByRole('button', { name: person }).click();
}
