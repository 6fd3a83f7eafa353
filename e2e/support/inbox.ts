import type { BrowserContextOptions, Page } from 'playwright-core';
import { getNameOrAddress } from '../../sandbox/data/contacts';
import type { RunningSandbox, SandboxOptions } from '../../sandbox/startSandbox';
import type { SendMessageRequest } from '../../src/model/message';
import { type Stage, signIn, startStage } from './stage';

export const WORKSPACE = 'Tannhof Möbel';

// These are set before the tests. An import always sees the current values.
export let stage: Stage;
export let sandbox: RunningSandbox;
export let page: Page;

/** Gives each test of the file the initial demo data. Its pages are closed before the next test resets their data. */
export function beginAnew(options?: SandboxOptions) {
  beforeAll(async () => {
    stage = await startStage(options);
    sandbox = stage.sandbox;
  });
  afterAll(() => stage.stop());
  beforeEach(() => {
    sandbox.control.reset();
    stage.errors.length = 0;
  });
  afterEach(async () => {
    for (const context of stage.browser.contexts()) await context.close();
  });
}

/** Gives each test of the file the initial demo data and the page that `open` returns. */
export function beginWith(open: () => Promise<Page>) {
  beginAnew();
  beforeEach(async () => {
    page = await open();
  });
}

/** Signs in as this demo user and opens the inbox. */
export async function signInToInbox(opened: Page, person = 'Jana Petersen') {
  await signIn(opened, person);
  await opened.getByRole('button', { name: WORKSPACE }).click();
  await opened.getByTestId('INBOX_TAB').waitFor();
  return opened;
}

/** Opens the inbox on a new device. */
export const openInbox = async (person?: string, options?: BrowserContextOptions) =>
  signInToInbox(await stage.open('/', options), person);

/** Opens the inbox as `page`. For tests that first have to prepare data or faults. */
export async function enter(options?: BrowserContextOptions) {
  page = await openInbox(undefined, options);
}

/** Gives each test of the file the initial demo data and an open inbox. */
export const beginAtInbox = (options?: BrowserContextOptions) => beginWith(() => openInbox(undefined, options));

/** Opens a conversation of the workspace by its address, and signs in. */
export async function openConversation(id: string) {
  const opened = await stage.open(`/inbox/${id}?workspaceId=${getWorkspace().id}`);
  await signIn(opened, 'Jana Petersen');
  return opened;
}

/** The workspace's data in the sandbox. */
export function getWorkspace(wanted = WORKSPACE) {
  const found = [...sandbox.control.world.workspaces.values()].find(({ name }) => name === wanted);
  if (!found) throw new Error(`There is no workspace "${wanted}"`);
  return found;
}

/** The member of the workspace who is signed in, unless a test signs in somebody else. */
export function getMember() {
  const found = [...getWorkspace().members.values()].find(({ firstName }) => firstName === 'Jana');
  if (!found) throw new Error('Jana is no member of the workspace');
  return found;
}

/** The customer's name, as rows and headers show it. */
export function getCustomerName(contactId: string, { contacts } = getWorkspace()) {
  const contact = contacts.get(contactId);
  if (!contact) throw new Error(`There is no contact "${contactId}"`);
  return getNameOrAddress(contact);
}

/**
 * The open conversations, beginning with the newest message. Those whose latest activity is a note or the end of a
 * reminder come last.
 */
export const listOpen = () =>
  [...getWorkspace().conversations.values()]
    .filter(({ status }) => status === 'OPEN')
    .sort((a, b) => (b.lastActivity.sentAt ?? '').localeCompare(a.lastActivity.sentAt ?? ''));

/**
 * The open chats that accept any text at the moment, newest first. Those with the channel type "WHATS_APP_CLOUD_DIRECT"
 * also accept reactions and replies to single messages.
 */
export function listWritable(channelType?: string) {
  const { channels } = getWorkspace();
  const soon = new Date(Date.now() + 60_000).toISOString();
  return listOpen().filter(
    ({ type, openUntil, closedForAnswers, channelId }) =>
      type !== 'MAIL' &&
      !closedForAnswers &&
      (!openUntil || openUntil > soon) &&
      (!channelType || channels.get(channelId)?.channelConfigurationType === channelType),
  );
}

/** The messages that the app has sent to customers, without those that the sandbox was told to refuse. */
export const getSentMessages = () =>
  sandbox.control.received('POST /v4/messages').flatMap(({ body }) => (body ? [body as SendMessageRequest] : []));

/** Lets a customer write the files in an open chat, in this order. */
export function customerSendsFiles(names: string[]) {
  const chat = listOpen().find(({ type }) => type === 'WHATS_APP');
  if (!chat) throw new Error('There is no open chat');
  for (const name of names) sandbox.control.customerWrites({ conversationId: chat.id, files: [name] });
  return chat;
}
