import { navigate } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { isChatInFront } from '@/features/timeline/actions/chatRoute';
import { replaceTemporaryParams } from '@/features/timeline/actions/replaceTemporaryParams';
import { getRealId, realIds } from '../state/composer';
import { composerMoved } from '../state/composers';
import { getComposer } from '../state/selectors';

/**
 * Adds a conversation that exists only on this phone to the inbox's table, where screens look for it. The table can
 * lose it, but the composer keeps what is needed to add it again. Returns false if there is no such conversation.
 */
export function provideNewConversation(place: string): boolean {
  const beginning = getComposer(store.getState(), place)?.beginning;
  if (!beginning) return false;
  // An earlier conversation with this customer can have begun with the same temporary id.
  realIds.delete(place);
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

/** Call when a first message has created the conversation: moves the open screen and the typed text to its real id. */
export function continueConversation(place: string, conversationId: string) {
  // They are the same if an earlier first message has already created the conversation.
  if (place !== conversationId) realIds.set(place, conversationId);
  store.dispatch(composerMoved({ from: place, to: conversationId }));
  replaceTemporaryParams(place, conversationId);
}

/** Opens the screen with this composer, unless it is the one that the user sees. */
export function openComposer(place: string, initialInputType?: ChatRouteParams['initialInputType']) {
  const conversationId = provideNewConversation(place) ? place : getRealId(place);
  if (!isChatInFront(conversationId)) navigate('Chat', { conversationId, initialInputType });
}
