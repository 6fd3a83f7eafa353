import { useAppSelector } from '@/core/store/store';
import { useDynamicHeader } from '@/design/headers/useDynamicHeader';
import { getIsConversationTemporary } from '@/features/inbox/state/selectors';
import { useChatRoute } from '../../hooks/useChatRoute';
import { useConversationAttachments } from '../../hooks/useConversationAttachments';
import { FirstMessages } from './FirstMessages';
import { TimelineHeader } from './TimelineHeader';
import { TimelineList } from './TimelineList';

const header = <TimelineHeader />;

/** The timeline of the open conversation. It also sets the header of the screen. */
export function Timeline() {
  const { conversationId = '' } = useChatRoute().params;
  const isTemporary = useAppSelector((state) => getIsConversationTemporary(state, conversationId));
  useDynamicHeader(header);
  // Load the files here and not in `TimelineList`, which would render with each step of the load.
  useConversationAttachments(isTemporary ? undefined : conversationId);
  if (!conversationId) return null;
  // A new conversation has no timeline on the platform yet.
  if (isTemporary) return <FirstMessages conversationId={conversationId} />;
  return <TimelineList key={conversationId} conversationId={conversationId} />;
}
