import { navigate } from '@/core/navigation/navigationService';
import { type Actor, getActor } from '@/core/session/Actor';
import { store } from '@/core/store/store';
import { openThread } from '@/features/teamchat/actions/openThread';
import { isChatInFront } from '@/features/timeline/actions/chatRoute';
import { getRealId, type Target } from '../state/composer';
import { write } from '../state/composers';
import { openComposer } from './newConversation';

/** Opens the screen in which the message was written. Only a first message needs `place`, the id of its composer. */
export function openTarget(target: Target, place?: string) {
  switch (target.type) {
    case 'FIRST':
      // Without a composer the message was sent or discarded meanwhile.
      return place ? openComposer(place) : undefined;
    // The conversation can be open already, with its composer in the other mode.
    case 'MESSAGE':
      store.dispatch(write({ id: getRealId(target.conversationId), mode: 'CONTENT' }));
      return openComposer(target.conversationId);
    case 'NOTE':
      store.dispatch(write({ id: getRealId(target.conversationId), mode: 'NOTE' }));
      return openComposer(target.conversationId, 'NOTE');
    case 'CHAT':
      return navigate('TeamchatChat', { id: target.chatId });
    case 'THREAD':
      // Open the chat below its thread too: closing the thread has to lead back to it.
      navigate('TeamchatChat', { id: target.chatId });
      return openThread(target.chatId, target.threadId);
  }
}

/**
 * What the alert about an unsent message offers: `open`, if the user has left the conversation or opened another one above
 * it. Without this button the alert would seem to be about the customer on screen. A conversation of another workspace
 * cannot be opened.
 */
export const getWayBack = (conversationId: string, { workspaceId }: Actor, open: () => void) =>
  isChatInFront(getRealId(conversationId)) || getActor().workspaceId !== workspaceId ? undefined : open;
