import { addConversationEffect } from '@/core/unread/unread';
import { readMessage } from '@/features/timeline/state/actions';
import {
  deleteConversations,
  getIds,
  toggleHighlight,
  updateConversationStatus,
  updateConversationsReadStatus,
} from './batchActions';
import { getConversationIds } from './snoozeActions';

// Actions of the user that change what counts as unread. They show at once, before the platform has answered.

addConversationEffect(readMessage, { getIds: getConversationIds, apply: () => null });
// After "mark as unread" only the platform knows the new count, so nothing is changed here.
addConversationEffect(updateConversationsReadStatus, {
  getIds,
  apply: (_, { status }) => (status === 'read' ? null : {}),
});
// Closing a conversation, or moving it to spam or to the trash, also marks it as read.
addConversationEffect(updateConversationStatus, {
  getIds,
  apply: (_, { status }) => (status === 'OPEN' ? { status } : null),
});
addConversationEffect(deleteConversations, { getIds, apply: () => null });
addConversationEffect(toggleHighlight, { getIds: ({ id }) => [id], apply: (_, { highlighted }) => ({ highlighted }) });
