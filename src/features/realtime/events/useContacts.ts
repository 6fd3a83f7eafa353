import { setContact } from '@/features/contacts/state/actions';
import { setContactList } from '@/features/contacts/state/contacts';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { useEvent } from '../connection/useEvent';
import { applyLive } from '../liveQueue';
import { logEvent } from './logEvent';
import type { ContactListsEvent, ContactUpdatedEvent, ListenerProps } from './types';

const contactsEventTypes = { list: 'v1:contact.lists.updated', updated: 'v1:contact.updated' } as const;

/** Listens to changes of contacts. */
export function useContacts({ channel, enableLog = true }: ListenerProps) {
  useEvent<ContactListsEvent>(channel, contactsEventTypes.list, (event) => {
    logEvent(enableLog, contactsEventTypes.list, event);
    prepareLayoutAnimation();
    applyLive((dispatch) => dispatch(setContactList({ id: event.contactId, lists: event.contactLists })));
  });
  useEvent<ContactUpdatedEvent>(channel, contactsEventTypes.updated, (event) => {
    logEvent(enableLog, contactsEventTypes.updated, event);
    prepareLayoutAnimation();
    applyLive((dispatch) => dispatch(setContact({ ...event.contact, ...event.contactDetails })));
  });
}
