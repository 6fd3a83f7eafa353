import { haptic } from '@/core/helpers/haptic';
import { getSignedInUser, getSignedInUserIds } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { BatchedOperation } from '@/model/batchedOperation';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { getShownReactions, hasReacted } from '../logic/noteReactions';
import { reactToMessage, updateNoteReaction } from '../state/actions';
import { getChatMessage, getNote } from '../state/selectors';

/** The user's reaction to a customer's message: sets it, or takes it back. */
export function toggleMessageReaction(emoji: string, conversationId: string, messageId: string) {
  const state = store.getState();
  const entry = getChatMessage(state, conversationId, messageId);
  const message = entry && 'payload' in entry ? entry : undefined;
  const ownId = getSignedInUserIds(state).id;
  const isOwn = message?.reactions?.some(
    (one) => one.emoji === emoji && one.actor !== 'CONTACT' && one.user?.id === ownId,
  );
  store.dispatch(
    reactToMessage({
      id: messageId,
      conversationId,
      emoji,
      operation: isOwn ? BatchedOperation.remove : BatchedOperation.add,
      sender: getSignedInUser(state),
    }),
  );
}

type NoteKey = { conversationId?: string; noteId?: string };

/** `isOnlyNew`: an emoji that is there already, whoever chose it, stays as it is. */
function changeNoteReaction({ conversationId, noteId }: NoteKey, emoji: string, isOnlyNew = false) {
  const state = store.getState();
  const note = getNote(state, conversationId, noteId);
  const { id: ownId } = getSignedInUserIds(state);
  if (!note || !ownId || !conversationId) return;
  if (isOnlyNew && getShownReactions(note.reactions).some(({ emojiUnicode }) => emojiUnicode === emoji)) return;
  prepareLayoutAnimation();
  const operation = hasReacted(note.reactions, emoji, ownId) ? 'remove' : 'add';
  store.dispatch(
    updateNoteReaction({ conversationId, noteId: note.noteId, reaction: emoji, operation, userId: ownId }),
  );
}

/** Puts a new emoji on a note. To join one that is there, its chip is pressed. */
export const addNoteReaction = (note: NoteKey, emoji: string) => changeNoteReaction(note, emoji, true);

export function toggleNoteReaction(note: NoteKey, emoji: string) {
  haptic.medium();
  changeNoteReaction(note, emoji);
}
