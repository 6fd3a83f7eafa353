/*
 * Brings changes of contacts and of their lists from the channel into the store. Both handlers log
 * the event, prepare a layout animation and then change the store through `applyLive`.
 */
import { Logger } from '@/core/helpers/Logger';
import { setContact } from '@/features/contacts/state/actions';
import { setContactList } from '@/features/contacts/state/contacts';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { useEvent } from '../connection/useEvent';
import { applyLive } from '../liveQueue';
import type { ContactListsEvent, ContactUpdatedEvent, ListenerProps } from './types';

const contactsEventTypes = { list: 'v1:contact.lists.updated', updated: 'v1:contact.updated' } as const;

/** Listens to changes of contacts. */
export function useContacts({ channel }: ListenerProps) {
  useEvent<ContactListsEvent>(channel, contactsEventTypes.list, (event) => {
    Logger.info('PUSHER', contactsEventTypes.list, event);
    // Comes before the change, since an animation has to be prepared ahead of the render that it
    // animates.
    prepareLayoutAnimation();
    applyLive((dispatch) => dispatch(setContactList({ id: event.contactId, lists: event.contactLists })));
  });
  useEvent<ContactUpdatedEvent>(channel, contactsEventTypes.updated, (event) => {
    Logger.info('PUSHER', contactsEventTypes.updated, event);
    prepareLayoutAnimation();
    // The order of the spreads matters: with `firstName` 'Al' in `contact` and 'Zoe' in
    // `contactDetails`, the store gets 'Zoe'.
    applyLive((dispatch) => dispatch(setContact({ ...event.contact, ...event.contactDetails })));
  });
}
