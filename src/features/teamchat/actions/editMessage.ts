import { ErrorMsg } from '@/core/api/ErrorMsg';
import { haptic } from '@/core/helpers/haptic';
import { type RootState, store } from '@/core/store/store';
import { getEditPlace } from '@/features/composer/state/composer';
import { composerClosed, contentDiscarded, editBegun } from '@/features/composer/state/composers';
import { getContent } from '@/features/composer/state/selectors';
import { getTranslator } from '@/i18n/getTranslator';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { setMessageToEdit } from '../state/helpers';
import { editTeamchatMessage } from '../state/messageActions';
import { getChatMessage, getMessageToEdit } from '../state/selectChats';
import { getThreadMessage } from '../state/selectThread';
import type { Place } from '../state/types';

/** The message that is being edited in this composer. `undefined` if it was deleted meanwhile. */
export function getEditedMessage(state: RootState, { chatId, threadId }: Place): TeamchatTimelineItem | undefined {
  const edited = getMessageToEdit(state);
  // Only one message is edited at a time. Another open chat, below this one, may be the one that edits it.
  if (edited?.chatId !== chatId) return undefined;
  // A thread can also be opened while another message of its chat is edited. Its composer must not show that edit.
  const isReply = threadId !== undefined && edited.id !== threadId;
  const message = isReply ? getThreadMessage(state, threadId, edited.id) : getChatMessage(state, chatId, edited.id);
  return message?.type.startsWith('DELETED') ? undefined : message;
}

/** Ends the editing. The composer shows the new message again, and the edited text is kept for the next time. */
export function leaveEdit() {
  const edited = getMessageToEdit(store.getState());
  if (!edited) return;
  store.dispatch(setMessageToEdit(null));
  store.dispatch(composerClosed(getEditPlace(edited.id)));
}

export function beginEdit(message: TeamchatTimelineItem) {
  leaveEdit();
  store.dispatch(editBegun({ id: getEditPlace(message.id), text: message.text || '' }));
  store.dispatch(setMessageToEdit(message));
}

export function discardEdit() {
  const edited = getMessageToEdit(store.getState());
  store.dispatch(setMessageToEdit(null));
  if (edited) store.dispatch(contentDiscarded(getEditPlace(edited.id)));
}

const getText = (id: string) => getContent(store.getState(), getEditPlace(id)).text;

async function save(edit: { chatId: string; id: string; text: string }) {
  const { id, text } = edit;
  const outcome = await store.dispatch(editTeamchatMessage(edit));
  const isOpen = getMessageToEdit(store.getState())?.id === id;
  if (editTeamchatMessage.rejected.match(outcome)) {
    if (isOpen) haptic.error();
    // No composer shows the text any more, so nothing else tells that it was not saved.
    else ErrorMsg.showUnsaved(getTranslator(), outcome.payload, () => void save(edit));
    return;
  }
  // Do not end the editing if the text was changed again during the save.
  if (getText(id) !== text) return;
  if (isOpen) discardEdit();
  else store.dispatch(contentDiscarded(getEditPlace(id)));
}

/** Saves the message that is being edited. If that fails the typed text stays in the composer. */
export async function editMessage(place: Place) {
  const message = getEditedMessage(store.getState(), place);
  if (!message) return leaveEdit();
  const { id } = message;
  // The thread's first message can be edited there too, but it belongs to the timeline of the chat.
  const { chatId, threadId } = place;
  await save({ chatId: threadId && id !== threadId ? threadId : chatId, id, text: getText(id) });
}
