/*
 * Runs the dialog against the test platform, with real navigation and the real store. The tests
 * cover beginning a conversation, continuing one, and answers that arrive late or fail. Order
 * matters in most of them: faults are set before the requests they concern, and delays keep a
 * request open while the test does something else.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { goBack, navigationRef } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';
import '@/core/store/account/account';
import { store } from '@/core/store/store';
import { useNoteMode } from '@/features/composer/hooks/useNoteMode';
import { getNotePlace } from '@/features/composer/state/composer';
import { write } from '@/features/composer/state/composers';
import { fetchInboxes } from '@/features/inbox/state/actions';
import '@/features/inbox/state/inboxes';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { useChatRoute } from '@/features/timeline/hooks/useChatRoute';
import { alertQueue } from '@/platform/alert';
import { answerAlert } from '../../../../../test/answerAlert';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { fetchMessageChannels, fetchUserConversations } from '../../state/messageChannelActions';
import { getUserConversations } from '../../state/messageChannels';
import CreateConversationDialog from './CreateConversationDialog';

beginAnew();
// The dialog reads the inboxes from the store and chooses its first page by their number, so they
// have to be loaded before it opens.
beforeEach(() => store.dispatch(fetchInboxes()));

/**
 * Shows nothing but the input mode, which is enough to tell whether a text would go to colleagues
 * or to the customer.
 */
function Chat() {
  const { isNote } = useNoteMode(useChatRoute().params.conversationId ?? '');
  return isNote ? 'To colleagues' : 'To the customer';
}

/**
 * Sorts the contacts that have a phone number: `known` have a conversation, `fresh` is the first
 * without one. If all have one, `fresh` is simply the first contact, so a test has to remove its
 * conversations itself.
 */
function getPeople() {
  const { workspace } = platform;
  const conversations = [...workspace.conversations.values()];
  const has = ({ id }: { id: string }) => conversations.some(({ contactId }) => contactId === id);
  const contacts = [...workspace.contacts.values()].filter(({ handles }) => handles.some(({ phone }) => phone));
  return { workspace, known: contacts.filter(has), fresh: contacts.find((one) => !has(one)) ?? contacts[0] };
}

test('a new conversation uses a channel of the chosen inbox', async () => {
  const { workspace, fresh } = getPeople();
  // Leaves the contact without conversations, so that the dialog skips the list of existing ones.
  // Deleting from a Map during its iteration is allowed.
  for (const [id, { contactId }] of workspace.conversations)
    if (contactId === fresh?.id) workspace.conversations.delete(id);
  const channel = [...workspace.channels.values()].findLast(({ type }) => type === 'WHATS_APP');
  const { open, routes } = renderRoutes({ Modal: CreateConversationDialog, Chat });
  await open('Modal', { modalType: 'CREATE_CONVERSATION', contactId: fresh?.id });

  // The contact is still loading.
  expect(screen.queryByText('Unknown')).toBeNull();
  await screen.findByText('Start conversation via:');
  // The button belongs to the page of existing conversations. Its absence shows that the dialog
  // began with the choice of an inbox.
  expect(screen.queryByRole('button', { name: 'New conversation' })).toBeNull();
  fireEvent.click(screen.getByText(workspace.inboxes.get(channel?.inboxId ?? '')?.name ?? ''));
  const row = await screen.findByText(channel?.name ?? '');
  // Belongs to the same list as `row` and serves as the second, competing press.
  const other = screen.getByText('Liefer-SMS');
  expect(screen.queryByText('Haus Hamburg WhatsApp')).toBeNull();
  // Both presses come before the dialog has closed. Only the first one counts.
  act(() => {
    row.click();
    other.click();
  });
  // `Modal` is gone from the routes: the chat replaces the dialog, so going back does not lead to
  // it again.
  expect(routes()).toEqual(['Main', 'Chat']);
  const { conversationId = '' } = (navigationRef.getCurrentRoute()?.params ?? {}) as ChatRouteParams;
  // The channel has to be that of `row`. If the press on `other` had counted as well, another
  // channel could stand here.
  expect(getInboxConversationById(store.getState(), conversationId)).toMatchObject({
    temporary: true,
    type: 'WHATS_APP',
    contact: { id: fresh?.id },
    messageChannelConfiguration: { id: channel?.id },
    inboxId: channel?.inboxId,
  });
});

test('a conversation is continued with the customer, though a note was left unfinished in it', async () => {
  const { workspace, known } = getPeople();
  // Every conversation gets an unfinished note, so it does not matter which row is pressed below.
  for (const id of workspace.conversations.keys()) store.dispatch(write({ id: getNotePlace(id), text: 'Call back' }));
  const { open } = renderRoutes({ Modal: CreateConversationDialog, Chat });
  await open('Modal', { modalType: 'CREATE_CONVERSATION', contactId: known[0]?.id });
  await screen.findByText('Continue conversation');
  fireEvent.click(screen.getAllByText(/^via /)[0] as HTMLElement);
  await screen.findByText('To the customer');
});

test('a late answer never shows the conversations of another contact', async () => {
  // Needs at least two contacts with both a phone number and a conversation; the cast does not
  // check that.
  const [first, second] = getPeople().known.map(({ id }) => id) as [string, string];
  // Delay the first request, so that its answer arrives after that of the second one.
  platform.control.fault({ request: `GET /v3/contacts/${first}/conversations`, delay: 150 });
  // Not awaited, so that both requests are under way at once. The answer for `first` comes last
  // and must not replace what was loaded for `second`.
  const late = store.dispatch(fetchUserConversations(first));
  const own = await store.dispatch(fetchUserConversations(second)).unwrap();
  await late;
  expect(own.length).toBeGreaterThan(0);
  expect(getUserConversations(store.getState())).toEqual(own);

  await store.dispatch(fetchMessageChannels(first));
  // Makes loading fail for the dialog, although the store already holds conversations and channels
  // from the requests above.
  platform.control.fault({ request: `GET /v5/contacts/${first}*`, status: 500, times: 5 });
  await renderRoutes({ Modal: CreateConversationDialog }).open('Modal', {
    modalType: 'CREATE_CONVERSATION',
    contactId: first,
  });
  await screen.findByRole('alert');
  // After a failed load the dialog renders no pages, so conversations left in the store stay
  // hidden, whoever they belong to.
  expect(screen.queryByText('Continue conversation')).toBeNull();
});

test('a retry that fails after the dialog was closed shows no alert over other screens', async () => {
  const request = `GET /v5/contacts/${getPeople().known[2]?.id}*`;
  platform.control.fault({ request, status: 409 });
  // The second fault is for the retry. Its delay leaves time to close the dialog before the answer
  // arrives.
  platform.control.fault({ request, status: 409, delay: 100 });
  const { open } = renderRoutes({ Modal: CreateConversationDialog });
  await open('Modal', { modalType: 'CREATE_CONVERSATION', contactId: getPeople().known[2]?.id });
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  // The alert of the first failure has to be answered, or it would still be open at the final
  // check.
  await answerAlert('first');
  await act(async () => goBack());

  // Two answers with 409 prove that the retry was sent and failed; without this the last check
  // could pass too early.
  await waitFor(() => expect(platform.control.received(request).map(({ status }) => status)).toEqual([409, 409]));
  // When this later request is answered, the failure of the retry has been handled.
  await act(async () => void (await store.dispatch(fetchMessageChannels())));
  expect(alertQueue.getCurrent()).toBeUndefined();
});
