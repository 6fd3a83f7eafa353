import { useAppSelector } from '@/core/store/store';
import { useChatRoute } from '../../hooks/useChatRoute';
import { getIsReloading } from '../../state/selectors';
import { TimelineCells } from '../activity/TimelineCells';
import { ConversationHeader } from '../header/ConversationHeader';

/** It reads the store itself: the screen sets it only once, and need not render when the header changes. */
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
