import { haptic } from '@/core/helpers/haptic';
import { type RootState, store } from '@/core/store/store';
import { changeBegun, closed, discarded, getContent, getEditPlace } from '@/features/composer/state/composers';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { setMessageToEdit } from '../state/helpers';
import { editTeamchatMessage } from '../state/messageActions';
import { getChatMessage, getMessageToEdit } from '../state/selectChats';
import { getThreadMessage } from '../state/selectThread';
import type { Place } from './sendUnsentChatMessage';

/** The message that the composer of this place is changing; none when it was deleted meanwhile. */
export function getEditedMessage(state: RootState, { chatId, threadId }: Place): TeamchatTimelineItem | undefined {
  const edited = getMessageToEdit(state);
  // There is one edit for the whole team chat, and chats can lie above each other.
  if (edited?.chatId !== chatId) return undefined;
  const message = getThreadMessage(state, threadId, edited.id) ?? getChatMessage(state, chatId, edited.id);
  return message?.type.startsWith('DELETED') ? undefined : message;
}

/** The composer goes back to what it held before. What was made of the message waits until it is edited again. */
export function leaveEdit() {
  const edited = getMessageToEdit(store.getState());
  if (!edited) return;
  store.dispatch(setMessageToEdit(null));
  store.dispatch(closed(getEditPlace(edited.id)));
}

export function beginEdit(message: TeamchatTimelineItem) {
  leaveEdit();
  store.dispatch(changeBegun({ id: getEditPlace(message.id), text: message.text || '' }));
  store.dispatch(setMessageToEdit(message));
}

export function discardEdit() {
  const edited = getMessageToEdit(store.getState());
  store.dispatch(setMessageToEdit(null));
  if (edited) store.dispatch(discarded(getEditPlace(edited.id)));
}

/** Saves the message that is being edited. If that fails it stays in the composer, as it was typed. */
export async function editMessage(place: Place) {
  const message = getEditedMessage(store.getState(), place);
  if (!message) return leaveEdit();
  const { id } = message;
  const getText = () => getContent(store.getState(), getEditPlace(id)).text;
  const text = getText();
  // In a thread the composer also changes the message that is answered, which belongs to the chat.
  const { chatId, threadId } = place;
  const timelineId = threadId && id !== threadId ? threadId : chatId;
  const { meta } = await store.dispatch(editTeamchatMessage({ chatId: timelineId, id, text }));
  if (meta.requestStatus === 'rejected') return haptic.error();
  // What was typed since is not saved yet.
  if (getText() !== text) return;
  if (getMessageToEdit(store.getState())?.id === id) discardEdit();
  else store.dispatch(discarded(getEditPlace(id)));
}
