import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getNotes } from '@/features/timeline/state/noteActions';
import { getNotesHelpers } from '@/features/timeline/state/notes';
import { isLastPage as isLast } from '@/model/paging';

/** Loads the notes of a contact. The store keeps them by the id of the conversation from which they were opened. */
export function useConversationNotes(contactId: string, conversationId = '') {
  const { isLoading, isError, page } = useAppSelector((state) => getNotesHelpers(state, conversationId));
  const load = (number: number) => store.dispatch(getNotes({ id: conversationId, contactId, page: number }));
  const { isRefreshing, refresh, retry, track } = useLoads(() => load(0), {
    key: contactId && conversationId && `${conversationId} ${contactId}`,
  });
  const isLastPage = isLast(page);
  return {
    isLoading,
    isError,
    isRefreshing,
    isLastPage,
    page,
    refresh: () => refresh(),
    retry,
    next: () => {
      if (contactId && conversationId && !isLoading && !isLastPage) void track(load(page.next || 1));
    },
  };
}
