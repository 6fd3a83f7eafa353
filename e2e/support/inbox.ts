import type { BrowserContextOptions, Page } from 'playwright-core';
import { type Stage, signIn, startStage } from './stage';

export const WORKSPACE = 'Tannhof Möbel';

// `beginAtInbox` sets these before each test. An import always sees the current values.
export let stage: Stage;
export let page: Page;

/** Starts each test of the file with a new sandbox, signed in and with the inbox open. */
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

/** The workspace's data in the sandbox. */
export function getWorkspace() {
  const found = [...stage.sandbox.control.world.workspaces.values()].find(({ name }) => name === WORKSPACE);
  if (!found) throw new Error(`There is no workspace "${WORKSPACE}"`);
  return found;
}
