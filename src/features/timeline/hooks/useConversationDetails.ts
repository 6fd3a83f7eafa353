import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { isNewPlace } from '@/features/composer/state/composer';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { getIsFetchingConversationDetails } from '@/features/inbox/state/selectors';

/** Loads the details of a conversation when its screen opens. */
export function useConversationDetails(conversationId = '') {
  const { hasFailed, retry } = useLoads(
    () => store.dispatch(getConversationDetails(conversationId)),
    // A new conversation exists only on this phone until its first message is sent.
    { key: isNewPlace(conversationId) ? '' : conversationId },
  );
  const isLoading = useAppSelector((state) => getIsFetchingConversationDetails(state, conversationId));
  return { isLoading, hasFailed, retry };
}
