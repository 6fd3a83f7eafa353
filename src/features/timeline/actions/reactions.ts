import { haptic } from '@/core/helpers/haptic';
import { getSignedInUser, getSignedInUserIds } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { BatchedOperation } from '@/model/batchedOperation';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { isChatMessage } from '../logic/isChatMessage';
import { getShownReactions, hasReacted } from '../logic/noteReactions';
import { reactToMessage, updateNoteReaction } from '../state/actions';
import { getChatMessage, getNote } from '../state/selectors';

/** Adds or removes the user's reaction to a message. */
export function toggleMessageReaction(emoji: string, conversationId: string, messageId: string) {
  const state = store.getState();
  const entry = getChatMessage(state, conversationId, messageId);
  const reactions = isChatMessage(entry) ? entry.reactions : undefined;
  const ownId = getSignedInUserIds(state).id;
  const isOwn = reactions?.some((one) => one.emoji === emoji && one.actor !== 'CONTACT' && one.user?.id === ownId);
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

export type NoteKey = { conversationId?: string; noteId?: string };

/**
 * Adds or removes the user's reaction. With `isOnlyNew` nothing happens if anybody has chosen the same emoji already.
 */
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

/** Adds a new emoji to a note. For one that is there already the user has to press it below the note. */
export const addNoteReaction = (note: NoteKey, emoji: string) => changeNoteReaction(note, emoji, true);

export function toggleNoteReaction(note: NoteKey, emoji: string) {
  haptic.medium();
  changeNoteReaction(note, emoji);
}
