import { useAppSelector } from '@/core/store/store';
import { useChatRoute } from '../../hooks/useChatRoute';
import { getIsReloading } from '../../state/selectors';
import { TimelineCells } from '../activity/TimelineCells';
import { ConversationHeader } from '../header/ConversationHeader';

/**
 * The header of a conversation. It reads the store, so that `Timeline` can always hand over the same element and need not
 * render when the header changes.
 */
export function TimelineHeader() {
  const { conversationId } = useChatRoute().params;
  const isLoading = useAppSelector((state) => getIsReloading(state, conversationId));
  return (
    <>
      <ConversationHeader />
      <TimelineCells.Shimmer isLoading={isLoading} />
    </>
  );
}
