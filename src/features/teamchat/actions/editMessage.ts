import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { setMessageToEdit } from '../state/helpers';
import { editTeamchatMessage } from '../state/messageActions';
import { getChatMessage, getMessageToEdit } from '../state/selectChats';
import { getThreadMessage } from '../state/selectThread';
import type { Place } from './sendUnsentChatMessage';

/** Saves the message that is being edited. If that fails it stays in the composer, as it was typed. */
export async function editMessage({ chatId, threadId }: Place) {
  const state = store.getState();
  const { id = '', text } = getMessageToEdit(state) ?? {};
  // In a thread the composer also changes the message that is answered, which belongs to the chat.
  const timelineId = threadId && id !== threadId ? threadId : chatId;
  const fallback = timelineId === threadId ? getThreadMessage(state, threadId, id) : getChatMessage(state, chatId, id);
  // Somebody has deleted it meanwhile.
  if (!fallback) return void store.dispatch(setMessageToEdit(null));
  const { meta } = await store.dispatch(editTeamchatMessage({ chatId: timelineId, id, text, fallback }));
  if (meta.requestStatus === 'rejected') haptic.error();
}
