import { navigate } from '@/core/navigation/navigationService';
import { type Actor, getActor } from '@/core/session/Actor';
import { store } from '@/core/store/store';
import { openThread } from '@/features/teamchat/actions/openThread';
import { isChatInFront } from '@/features/timeline/actions/chatRoute';
import { getRealId, type Target } from '../state/composer';
import { write } from '../state/composers';
import { getMode } from '../state/selectors';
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
 * What the alert about an unsent message or note offers: a function that leads back to its text. `undefined` if the user
 * sees that text already, and for a conversation of another workspace, which cannot be opened.
 */
export function getWayBack(target: Extract<Target, { conversationId: string }>, { workspaceId }: Actor) {
  const id = getRealId(target.conversationId);
  // The composer can also show the other field: a note can be written in a sheet above it.
  const isNote = getMode(store.getState(), id) === 'NOTE';
  const isShown = isChatInFront(id) && isNote === (target.type === 'NOTE');
  return isShown || getActor().workspaceId !== workspaceId ? undefined : () => openTarget(target);
}
