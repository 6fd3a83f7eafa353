import type { BrowserContextOptions, Page } from 'playwright-core';
import { type Stage, signIn, startStage } from './stage';

export const WORKSPACE = 'Tannhof Möbel';

// Whoever imports these always sees the ones of the running test.
export let stage: Stage;
export let page: Page;

/** Each test of the file begins with a fresh platform, signed in, at the inbox. */
export function beginAtInbox(options?: BrowserContextOptions) {
  beforeAll(async () => {
    stage = await startStage();
  });
  afterAll(() => stage.stop());
  beforeEach(async () => {
    stage.sandbox.control.reset();
    stage.errors.length = 0;
    page = await stage.open('/', options);
    await signIn(page, 'Jana Petersen');
    await page.getByRole('button', { name: WORKSPACE }).click();
    await page.getByTestId('INBOX_TAB').waitFor();
  });
  afterEach(() => page.context().close());
}

/** What the platform holds of the workspace. */
export function getWorkspace() {
  const found = [...stage.sandbox.control.world.workspaces.values()].find(({ name }) => name === WORKSPACE);
  if (!found) throw new Error(`There is no workspace "${WORKSPACE}"`);
  return found;
}
