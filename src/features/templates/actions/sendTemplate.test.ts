/*
 * Tests the sending of templates against a simulated platform that refuses, delays or loses
 * requests. The tests start sending without awaiting it, step in while it runs, and then compare
 * the store, the unsent values and the alerts. They check that filled-in values survive a failure,
 * that a lost answer does not lead to a second message, and that one user's values do not reach
 * the next.
 */
import { waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { sleep } from '@/core/helpers/sleep';
import { navigationRef } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';
import { actIn, getActor } from '@/core/session/Actor';
import { getUserProfile } from '@/core/store/account/actions';
import '@/core/store/account/account';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { openComposer } from '@/features/composer/actions/newConversation';
import { checkInterrupted } from '@/features/composer/actions/outbox';
import { type Beginning, getNewPlace } from '@/features/composer/state/composer';
import { conversationBegun, setDraft } from '@/features/composer/state/composers';
import { selectDraftMessage } from '@/features/composer/state/selectors';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { getChatMessages, getChatMessagesWithDateDividers } from '@/features/timeline/state/selectors';
import type { SendMessageRequest } from '@/model/message';
import { alertQueue } from '@/platform/alert';
import { identity } from '@/platform/identity';
import { answerAlert } from '../../../../test/answerAlert';
import { renderScreens } from '../../../../test/renderScreens';
import { toTemplateForm } from '../logic/templateForm';
import { getUnsentKey, unsentTemplates } from '../state/unsentTemplates';
import { insertTemplate } from './insertTemplate';
import { sendTemplate } from './sendTemplate';

// The app waits for seconds before it asks again whether a message has arrived.
jest.mock('@/core/helpers/sleep', () => ({ sleep: jest.fn(() => new Promise((resolve) => setTimeout(resolve, 20))) }));
// The phones' version: the browser's needs locks, which the test environment lacks.
jest.mock('@/platform/otherTabs', () => jest.requireActual('@/platform/otherTabs.ts'));

beginAnew();
// The screens must be mounted, because the first test reads the current route from
// `navigationRef`.
beforeEach(async () => {
  await store.dispatch(getUserProfile());
  renderScreens();
});

test('a template can be the first message of a conversation, and nothing is lost when it is refused', async () => {
  const { workspace } = platform;
  const channel = [...workspace.channels.values()].find(({ type }) => type === 'WHATS_APP');
  const contact = [...workspace.contacts.values()].find(({ handles }) => handles.some((h) => h.type === 'PHONE'));
  const template = [...workspace.templates.values()].find(({ header }) => header?.type === 'IMAGE');
  if (!channel || !contact || !template) throw new Error('The demo data lack what this test needs');
  const phone = contact.handles.find(({ type }) => type === 'PHONE');
  const beginning: Beginning = {
    type: 'WHATS_APP',
    inboxId: channel.inboxId,
    contact: { id: contact.id },
    messageChannelConfiguration: { id: channel.id },
  };
  // The platform does not know this conversation yet. `id` is a local place, which gives way to a
  // real id once the template has been sent.
  const id = getNewPlace(beginning);
  store.dispatch(conversationBegun({ id, beginning }));
  openComposer(id);
  const known = toTemplateForm(template);
  const media = { id: 'own', name: 'own.png', type: 'image/png', uri: 'data:image/png;base64,AAAA' };
  const form = {
    ...known,
    media,
    variables: Object.fromEntries(Object.keys(known.variables).map((key) => [key, 'x'])),
  };

  const getShown = () =>
    getChatMessagesWithDateDividers(store.getState(), id).messages.filter((entry) => 'payload' in entry);
  // The header's image is uploaded before the message is posted, so this attempt fails without a
  // post.
  platform.control.fault({ request: 'POST /v1/files', status: 503 });
  const refused = sendTemplate(id, template, form);
  // Checked before the sending is awaited: the message has to show at once, with the local file as
  // its header.
  expect(getShown()).toEqual([expect.objectContaining({ headerAttachment: expect.objectContaining({ id: 'own' }) })]);
  expect(await refused).toBe(false);
  expect(getShown()).toEqual([]);
  expect(unsentTemplates.get(getUnsentKey(id, template.id))).toEqual(form);
  // Answers the alert of the refused attempt before the second one begins.
  await answerAlert('first');

  // The answer is lost, but the platform has sent the template. It must not be sent twice.
  platform.control.fault({ request: 'POST /v4/messages', status: 504, after: true });
  const sending = sendTemplate(id, template, form);
  // The draft is stored under the local id while the sending runs, and must be found under the
  // real id afterwards.
  store.dispatch(setDraft({ id, value: 'Typed meanwhile' }));
  expect(await sending).toBe(true);
  const { conversationId } = (navigationRef.getCurrentRoute()?.params ?? {}) as ChatRouteParams;
  expect(conversationId).not.toBe(id);
  expect(selectDraftMessage(store.getState(), conversationId)).toBe('Typed meanwhile');
  // From a list of templates that was opened before the conversation got its real id.
  insertTemplate(id, template, form);
  // The old id must lead to the real conversation's draft, and the template's text must start on a
  // new line below the typed text.
  expect(selectDraftMessage(store.getState(), conversationId)).toMatch(/^Typed meanwhile\n./);
  const sent = getChatMessages(store.getState(), conversationId);
  expect(sent.filter((entry) => 'headerAttachment' in entry && entry.headerAttachment)).toHaveLength(1);
  expect(unsentTemplates.get(getUnsentKey(id, template.id))).toBeUndefined();
  // `toMatchObject` also compares the length of arrays. The single entry therefore shows that the
  // refused attempt posted nothing and that the lost answer caused no second post.
  const posted = platform.control.received('POST /v4/messages').map(({ body }) => body as SendMessageRequest);
  expect(posted).toMatchObject([
    {
      receiver: { type: 'CHANNEL_AND_CONTACT_HANDLE', channelId: channel.id, contactHandleId: phone?.id },
      payload: { templateId: template.id, headerFileId: expect.any(String) },
    },
  ]);
});

/**
 * Prepares a WhatsApp conversation that the platform already has, with its details loaded into the
 * store, and a form with the template's initial values.
 */
async function openTemplate() {
  const { workspace } = platform;
  const conversation = [...workspace.conversations.values()].find(({ type }) => type === 'WHATS_APP');
  const template = [...workspace.templates.values()].find(({ type }) => type === 'WHATS_APP');
  if (!conversation || !template) throw new Error('The demo data lack what this test needs');
  const { id } = conversation;
  await store.dispatch(getConversationDetails(id)).unwrap();
  return { id, template, form: toTemplateForm(template) };
}

// With `later`, the first sending ends while the other workspace is open. With `at once`, it is
// still paused when the first workspace is opened again, so its own check and `checkInterrupted`
// overlap.
test.each(['later', 'at once'])(
  'the values of a lost template are kept if the workspace is left while the app asks for it, and opened again %s',
  async (moment) => {
    const { id, template, form } = await openTemplate();
    const pause = Promise.withResolvers<void>();
    // The first wait lasts until the test resolves `pause`; later calls use the short delay again.
    // Clearing the earlier calls is needed, as otherwise the `waitFor` below could pass before
    // this sending has reached its wait.
    jest.mocked(sleep).mockClear().mockReturnValueOnce(pause.promise);
    platform.control.fault({ request: 'POST /v4/messages', drop: true });
    const sending = sendTemplate(id, template, form);
    await waitFor(() => expect(sleep).toHaveBeenCalled());

    const { workspaceId } = getActor();
    actIn('another');
    await store.dispatch(reset());
    if (moment === 'later') {
      pause.resolve();
      await sending;
    }
    actIn(workspaceId);
    await store.dispatch(getUserProfile());
    const check = checkInterrupted();
    // Enough for a whole check beside the first one.
    await new Promise((resolve) => setTimeout(resolve, 500));
    // With `later` the promise is already resolved, and resolving it again does nothing.
    pause.resolve();
    await check;
    expect(await sending).toBe(false);
    expect(unsentTemplates.get(getUnsentKey(id, template.id))).toEqual(form);
    expect((await answerAlert('first')).title).toBe('Message was not sent.');
    // No second alert may follow, although two checks could each have found the same lost message.
    expect(alertQueue.getCurrent()).toBeUndefined();
  },
);

// Runs three rounds with the same template: newer values are typed, the store is reset, or the
// identity is cleared while the request is under way.
test('the values of a refused template are kept, also in another workspace, but not over newer ones or for the next user', async () => {
  const { id, template, form } = await openTemplate();
  const sendUntilRefused = async (meanwhile: () => Promise<unknown>) => {
    // The delay leaves time for `meanwhile` to run between the arrival of the request and its
    // refusal.
    platform.control.fault({ request: 'POST /v4/messages', status: 409, delay: 100 });
    // Counts from zero in each round, so that posts of earlier rounds do not satisfy the `waitFor`
    // below.
    const count = platform.startCounting();
    const sending = sendTemplate(id, template, form);
    await waitFor(() => expect(count('POST /v4/messages')).toBe(1));
    await meanwhile();
    expect(await sending).toBe(false);
    return unsentTemplates.get(getUnsentKey(id, template.id));
  };
  const newer = { ...form, variables: { typed: 'meanwhile' } };
  const typeNewer = async () => unsentTemplates.set(getUnsentKey(id, template.id), newer);
  // `toBe` demands the very object that was set, so the refused form must not have replaced it.
  expect(await sendUntilRefused(typeNewer)).toBe(newer);
  expect(await sendUntilRefused(() => store.dispatch(reset()))).toEqual(form);

  // The reset in the round before emptied the store, so the profile and the conversation are
  // loaded again.
  await store.dispatch(getUserProfile());
  await store.dispatch(getConversationDetails(id)).unwrap();
  // After the identity is cleared the refused values must not be stored, as the next user could
  // see them.
  expect(await sendUntilRefused(() => identity.clear())).toBeUndefined();
});
