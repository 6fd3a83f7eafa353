import type { BrowserContextOptions, Page } from 'playwright-core';
import { type Stage, signIn, startStage } from './stage';

export const WORKSPACE = 'Tannhof Möbel';

// `beginWith` sets these before each test. An import always sees the current values.
export let stage: Stage;
export let page: Page;

/** Gives each test of the file a new sandbox, and the page that `open` returns. */
export function beginWith(open: () => Promise<Page>) {
  beforeAll(async () => {
    stage = await startStage();
  });
  afterAll(() => stage.stop());
  beforeEach(async () => {
    stage.sandbox.control.reset();
    stage.errors.length = 0;
    page = await open();
  });
  afterEach(() => page.context().close());
}

/** Starts each test of the file with a new sandbox, signed in and with the inbox open. */
export const beginAtInbox = (options?: BrowserContextOptions) =>
  beginWith(async () => {
    const inbox = await stage.open('/', options);
    await signIn(inbox, 'Jana Petersen');
    await inbox.getByRole('button', { name: WORKSPACE }).click();
    await inbox.getByTestId('INBOX_TAB').waitFor();
    return inbox;
  });

/** Opens a conversation of the workspace by its address, and signs in. */
export async function openConversation(id: string) {
  const opened = await stage.open(`/inbox/${id}?workspaceId=${getWorkspace().id}`);
  await signIn(opened, 'Jana Petersen');
  return opened;
}

/** The workspace's data in the sandbox. */
export function getWorkspace() {
  const found = [...stage.sandbox.control.world.workspaces.values()].find(({ name }) => name === WORKSPACE);
  if (!found) throw new Error(`There is no workspace "${WORKSPACE}"`);
  return found;
}

/** Lets a customer write the files in an open chat, in this order. */
export async function sendFiles(names: string[]) {
  const chats = [...getWorkspace().conversations.values()].filter(({ type }) => type === 'WHATS_APP');
  const chat = chats.find(({ status }) => status === 'OPEN');
  if (!chat) throw new Error('There is no open chat');
  for (const name of names) {
    stage.sandbox.control.customerWrites({ conversationId: chat.id, files: [name] });
    // Files with the same time have no order.
    await new Promise((resolve) => setTimeout(resolve, 2));
  }
  return chat;
}
