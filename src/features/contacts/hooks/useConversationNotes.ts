import { usePagedLoads } from '@/core/helpers/usePagedLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getNotes } from '@/features/timeline/state/noteActions';
import { getNotesHelpers } from '@/features/timeline/state/notes';

/** Loads the notes of a contact. The store keeps them by the id of the conversation from which they were opened. */
export function useConversationNotes(contactId: string, conversationId = '') {
  const { isLoading, isError, page } = useAppSelector((state) => getNotesHelpers(state, conversationId));
  const load = (number: number) => store.dispatch(getNotes({ id: conversationId, contactId, page: number }));
  const loads = usePagedLoads({
    key: contactId && conversationId && `${conversationId} ${contactId}`,
    isLoading,
    page,
    reload: () => load(0),
    loadPage: load,
  });
  return { isLoading, isError, ...loads };
}
