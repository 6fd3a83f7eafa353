import { randomUUID } from 'expo-crypto';
import { replace } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import { addNewConversation } from '@/features/inbox/state/inbox';
import type { InboxConversation } from '@/features/inbox/state/types';

type Start = Required<Pick<InboxConversation, 'contact' | 'messageChannelConfiguration' | 'inboxId'>> &
  Pick<InboxConversation, 'type'>;

/** Opens a conversation that exists only on this phone until its first message is sent, in place of the present screen. */
export function beginConversation(start: Start, params: Omit<ChatRouteParams, 'conversationId'>) {
  const id = randomUUID();
  store.dispatch(
    addNewConversation({
      ...start,
      id,
      temporary: true,
      inbox: { id: start.inboxId, name: '' },
      status: 'OPEN',
      assignedUsers: [],
      labels: [],
      unreadCount: 0,
      lastActivity: { type: 'MESSAGE', sentAt: new Date().toISOString(), payload: '' },
    }),
  );
  replace('Chat', { ...params, conversationId: id, isFromCreateConversation: true });
}
