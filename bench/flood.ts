import { setTimeout as wait } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import type { Stage } from '../e2e/support/stage';
import type { WorkspaceData } from '../sandbox/data/world';
import { timeFrames } from './inPage';
import { slowDown, waitForPreloading } from './start';

/** The conversations of the workspace, and how many of them the app has loaded. */
const KNOWN = 20_000;
const PAGED_IN = 2000;
/** In ms. */
const DURATION = 10_000;
const PER_SECOND = 100;

function fill({ conversations, timelines }: WorkspaceData) {
  const records = [...conversations.values()];
  for (let index = 0; conversations.size < KNOWN; index += 1) {
    const record = records[index % records.length];
    if (!record) throw new Error('There are no conversations to copy');
    const id = `${record.id}-${index}`;
    conversations.set(id, { ...record, id });
    timelines.set(id, []);
  }
}

/**
 * The longest time between two frames, in ms, while a hundred customers' messages per second arrive in a long list.
 * Every other message belongs to a row that has been loaded.
 */
export async function measureFlood(page: Page, address: string, { sandbox }: Stage, workspace: WorkspaceData) {
  fill(workspace);
  await page.route('**/v6/conversations?*', async (route) => {
    const url = new URL(route.request().url());
    url.searchParams.set('size', `${PAGED_IN}`);
    await route.fulfill({ response: await route.fetch({ url: url.href }) });
  });
  await page.goto(address);
  await page.getByTestId('CONVERSATION_CELL').first().waitFor({ timeout: 60_000 });
  await waitForPreloading(page);
  await slowDown(page);

  const open = [...workspace.conversations.values()]
    .filter(({ status }) => status === 'OPEN')
    .sort((a, b) => (b.lastActivity.sentAt ?? '').localeCompare(a.lastActivity.sentAt ?? ''));
  // The rows still show the messages of earlier measurements.
  const news = `News ${Date.now()}`;
  const timing = page.evaluate(timeFrames, DURATION);
  const start = performance.now();
  let sent = 0;
  for (let passed = 0; passed < DURATION; passed = performance.now() - start) {
    for (; sent < (passed * PER_SECOND) / 1000; sent += 1) {
      const reach = sent % 2 ? PAGED_IN : open.length;
      // Steps of a large prime number spread the messages over all rows.
      const conversation = open[(sent * 7919) % reach];
      if (conversation) sandbox.control.customerWrites({ conversationId: conversation.id, text: `${news} ${sent}` });
    }
    await wait(5);
  }
  const longest = Math.max(...(await timing));
  // If no message arrived live, the short frames would say nothing.
  await page.getByTestId('CONVERSATION_CELL').filter({ hasText: news }).first().waitFor();
  await page.context().close();
  return longest;
}
