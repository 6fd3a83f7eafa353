import { useAppSelector } from '@/core/store/store';
import { useDynamicHeader } from '@/design/headers/useDynamicHeader';
import { getIsConversationTemporary } from '@/features/inbox/state/selectors';
import { useChatRoute } from '../../hooks/useChatRoute';
import { useConversationAttachments } from '../../hooks/useConversationAttachments';
import { FirstMessages } from './FirstMessages';
import { TimelineHeader } from './TimelineHeader';
import { TimelineList } from './TimelineList';

const header = <TimelineHeader />;

/** The history of the conversation that the route names, and the header of the screen. */
export function Timeline() {
  const { conversationId = '' } = useChatRoute().params;
  const isTemporary = useAppSelector((state) => getIsConversationTemporary(state, conversationId));
  useDynamicHeader(header);
  // Here, because its progress would redraw the list for nothing.
  useConversationAttachments(isTemporary ? undefined : conversationId);
  if (!conversationId) return null;
  // A conversation that has only begun on this phone has no history.
  if (isTemporary) return <FirstMessages conversationId={conversationId} />;
  return <TimelineList key={conversationId} conversationId={conversationId} />;
}
