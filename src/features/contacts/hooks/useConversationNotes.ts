import { usePagedLoads } from '@/core/helpers/usePagedLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getNotes } from '@/features/timeline/state/noteActions';
import { getNotesHelpers, getNotesReach } from '@/features/timeline/state/notes';
import type { PageRequest } from '@/model/paging';

const PAGE_SIZE = 10;

/** Loads the notes of a contact. The store keeps them by the id of the conversation from which they were opened. */
export function useConversationNotes(contactId: string, conversationId: string) {
  const { page, ...helpers } = useAppSelector((state) => getNotesHelpers(state, conversationId));
  const load = (request: Partial<PageRequest>) =>
    store.dispatch(getNotes({ id: conversationId, contactId, ...request }));
  const loads = usePagedLoads({
    key: contactId && `${conversationId} ${contactId}`,
    page,
    getReach: () => getNotesReach(store.getState(), conversationId),
    pageSize: PAGE_SIZE,
    reload: () => load({ page: 0 }),
    loadPage: load,
    isQuiet: true,
  });
  return { ...helpers, ...loads };
}
