/*
 * Checks that a contact's new name reaches a conversation that is already in the store. The test
 * loads the conversation, binds `useContacts` to a fake channel, and plays the events of the demo
 * platform to the bound listeners. It then reads the name back through the inbox selector.
 */
import { renderHook } from '@testing-library/react';
import type { Channel } from 'pusher-js';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import '@/features/contacts/state/contacts';
import { getConversationDetails } from '@/features/inbox/state/actions';
import '@/features/inbox/state/inbox';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { tellContact } from '../../../../sandbox/data/changes/contactChanges';
import { useContacts } from './useContacts';

beginWithPlatform();

test('a contact whom a colleague renames has the new name in an open conversation', async () => {
  const { workspace } = platform;
  const [conversation] = workspace.conversations.values();
  const [me] = workspace.members.values();
  const contact = workspace.contacts.get(conversation?.contactId ?? '');
  if (!conversation || !contact || !me) throw new Error('The demo data has changed');
  // Load before the change, or the old name would never be in the store and the test would prove
  // nothing about events.
  await store.dispatch(getConversationDetails(conversation.id));

  const channel = { bind: jest.fn(), unbind: jest.fn() };
  renderHook(() => useContacts({ channel: channel as unknown as Channel }));
  // Each recorded `bind` call starts with the event's name and its listener, so the calls serve as
  // entries of the map.
  const listeners = new Map<string, (payload: unknown) => Promise<void>>(channel.bind.mock.calls as never);
  contact.firstName = 'Zoe';
  // A payload can be a function of the member who receives it. Events without a listener in this
  // hook are skipped.
  for (const { event, payload } of tellContact(workspace, contact).events)
    await listeners.get(event)?.(typeof payload === 'function' ? payload(me) : payload);
  expect(getInboxConversationById(store.getState(), conversation.id)?.contact?.firstName).toBe('Zoe');
});
