import { navigate } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { getChatParams } from '@/features/timeline/actions/chatRoute';
import { replaceTemporaryParams } from '@/features/timeline/actions/replaceTemporaryParams';
import { moved } from '../state/composers';

/**
 * Puts a conversation that exists only on this phone where screens look for conversations. What is typed into it outlives
 * them there. False when nobody has begun it here.
 */
export function provideNewConversation(place: string): boolean {
  const beginning = store.getState().chatsDraft.entities[place]?.beginning;
  if (!beginning) return false;
  if (!getInboxConversationById(store.getState(), place))
    store.dispatch(
      addNewConversation({
        ...beginning,
        id: place,
        temporary: true,
        inbox: { id: beginning.inboxId, name: '' },
        status: 'OPEN',
        assignedUsers: [],
        labels: [],
        unreadCount: 0,
        lastActivity: { type: 'MESSAGE', sentAt: new Date().toISOString(), payload: '' },
      }),
    );
  return true;
}

/** It has begun with its first message: its screen, and what was typed there since, go on in it. */
export function continueConversation(place: string, conversationId: string) {
  store.dispatch(moved({ from: place, to: conversationId }));
  replaceTemporaryParams(place, conversationId);
}

/** Opens the composer in which something waits to be sent, unless it is open. */
export function openComposer(conversationId: string, initialInputType?: ChatRouteParams['initialInputType']) {
  provideNewConversation(conversationId);
  if (!getChatParams(conversationId)) navigate('Chat', { conversationId, initialInputType });
}
