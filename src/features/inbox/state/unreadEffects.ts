import { teachConversations } from '@/core/unread/unread';
import { readMessage } from '@/features/timeline/state/actions';
import {
  deleteConversations,
  toggleHighlight,
  updateConversationStatus,
  updateConversationsReadStatus,
} from './batchActions';

// What users do, as far as it changes what counts as unread. Of all else the platform tells at once.

const getIds = ({ ids }: { ids: string[] }) => ids;

teachConversations(readMessage, { getIds: ({ conversationId }) => [conversationId], apply: () => null });
// What counts as unread once more the platform has to tell.
teachConversations(updateConversationsReadStatus, {
  getIds,
  apply: (_, { status }) => (status === 'read' ? null : {}),
});
// Whoever puts a conversation away has read it.
teachConversations(updateConversationStatus, {
  getIds,
  apply: (_, { status }) => (status === 'OPEN' ? { status } : null),
});
teachConversations(deleteConversations, { getIds, apply: () => null });
teachConversations(toggleHighlight, { getIds: ({ id }) => [id], apply: (_, { highlighted }) => ({ highlighted }) });
