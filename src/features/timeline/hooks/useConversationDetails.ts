import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { getIsFetchingConversationDetails } from '@/features/inbox/state/selectors';
import { isShouldNotFetchConversationDetails } from '../actions/isShouldNotFetchConversationDetails';

/** Loads the details of a conversation when its screen opens. */
export function useConversationDetails(conversationId = '') {
  const isLoading = useAppSelector((state) => getIsFetchingConversationDetails(state, conversationId));
  const { isRefreshing, refresh } = useLoads(
    () =>
      isShouldNotFetchConversationDetails(conversationId)
        ? undefined
        : store.dispatch(getConversationDetails(conversationId)),
    { key: conversationId },
  );
  return { isRefreshing, refresh, isLoading };
}
