import type { ConversationStatusValue } from '@/model/conversation';
import type { InboxConversation } from '../state/types';

/** The fields that a new status changes. Closing a conversation, or moving it to spam or to the trash, marks it as read. */
export const getStatusFacts = (status: ConversationStatusValue): Partial<InboxConversation> =>
  status === 'OPEN' || status === 'SNOOZED' ? { status } : { status, unreadCount: 0 };
