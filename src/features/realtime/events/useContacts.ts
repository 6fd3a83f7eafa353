import type { Channel } from 'pusher-js';
import { sleep } from '@/core/helpers/sleep';
import { useAppDispatch } from '@/core/store/store';
import { setContact, setContactList } from '@/features/contacts/state/contacts';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { useEvent } from '../connection/useEvent';
import { logEvent } from './logEvent';
import type { ContactListsEvent, ContactUpdatedEvent } from './types';

export const contactsEventTypes = { list: 'v1:contact.lists.updated', updated: 'v1:contact.updated' } as const;

const WAIT = 100;

/** Contacts that somebody changes elsewhere. */
export function useContacts({ channel, enableLog = true }: { channel?: Channel; enableLog?: boolean }) {
  const dispatch = useAppDispatch();

  useEvent<ContactListsEvent>(channel, contactsEventTypes.list, (event) =>
    dispatch(async (send) => {
      await sleep(WAIT);
      prepareLayoutAnimation();
      send(setContactList({ id: event.contactId, lists: event.contactLists }));
      logEvent(enableLog, contactsEventTypes.list, event);
    }),
  );
  useEvent<ContactUpdatedEvent>(channel, contactsEventTypes.updated, (event) =>
    dispatch(async (send) => {
      await sleep(WAIT);
      prepareLayoutAnimation();
      send(setContact({ ...event.contact, ...event.contactDetails }));
      logEvent(enableLog, contactsEventTypes.updated, event);
    }),
  );
}
