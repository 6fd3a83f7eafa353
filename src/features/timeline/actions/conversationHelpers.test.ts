import { waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import * as navigation from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import type { InboxConversation } from '@/features/inbox/state/types';
import { getTranslator } from '@/i18n/getTranslator';
import { getConversationName } from '../logic/getConversationName';
import { confirmDeleteConversation, confirmMarkConversationAsTrash } from './confirmations';
import { getConversationDescription } from './conversationHelpers';

beginWithPlatform();

test.each<[string, InboxConversation['contact'], string, string]>([
  ['by its display name', { id: '1', displayName: 'Ada L.', email: 'ada@acme.test' }, 'Ada L.', 'ada@acme.test'],
  ['by its trimmed names', { id: '2', firstName: ' Ada ', displayName: '' }, 'Ada', ''],
  ['by its address, which is not repeated', { id: '3', email: 'ada@acme.test' }, 'ada@acme.test', ''],
  ['as unknown', { id: '4' }, 'Unbekannt', ''],
])('a contact is named %s', (name, contact, title, description) => {
  const conversation: InboxConversation = { id: name, type: 'MAIL', contact };
  store.dispatch(addNewConversation(conversation));
  expect(getConversationName(getTranslator(), conversation)).toBe(title);
  expect(getConversationDescription(name)).toBe(description);
  store.dispatch(addNewConversation({ id: name, type: 'SMS' }));
  expect(getConversationDescription(name)).toBe('');
});

test('a confirmed action first closes the conversation, and is undone when it is refused', async () => {
  const workspace = platform.control.world.workspaces.get(platform.workspaceIds[0]);
  const id = [...(workspace?.conversations.values() ?? [])].find(({ status }) => status === 'OPEN')?.id ?? '';
  await store.dispatch(getConversationDetails(id));
  const getStatus = () => getInboxConversationById(store.getState(), id)?.status;
  const leave = jest.spyOn(navigation, 'popToTop').mockImplementation(() => expect(getStatus()).toBe('OPEN'));
  const sheet = jest.spyOn(navigation, 'openBottomSheet').mockImplementation();
  const confirm = async () => {
    const [, params] = sheet.mock.lastCall ?? [];
    await (params as { onConfirmed: (closed: Promise<void>) => Promise<void> }).onConfirmed(Promise.resolve());
  };

  platform.control.fault({ request: 'PUT /v3/conversations/deleted', status: 503 });
  confirmDeleteConversation(id);
  await confirm();
  expect(getStatus()).toBeUndefined();
  // Without a clear answer the app has to ask the platform for the conversation.
  await waitFor(() => expect(getStatus()).toBe('OPEN'));

  confirmMarkConversationAsTrash(id);
  await confirm();
  expect(getStatus()).toBe('ARCHIVED');
  expect(leave).toHaveBeenCalledTimes(2);
});
