import { useAppSelector } from '@/core/store/store';
import { useChatRoute } from '../../hooks/useChatRoute';
import { getIsReloading } from '../../state/selectors';
import { TimelineCells } from '../activity/TimelineCells';
import { ConversationHeader } from '../header/ConversationHeader';

/** It asks the store itself, so that the navigator gets it once and draws it without the screen. */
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
