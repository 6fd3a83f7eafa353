/*
 * Picks the form of a note by the type of its conversation and gives it its callbacks; the drawing
 * itself is left to the chosen variant.
 */
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { getInboxConversationType } from '@/features/inbox/state/selectors';
import { onTimelineNotePress } from '../../actions/noteQuickActions';
import { getShownReactions } from '../../logic/noteReactions';
import { NoteVariants } from '../note/NoteVariants';
import type { NoteProps } from '../note/types';
import { rowMemo } from './rowMemo';

/** An internal note, which the customer never sees. */
export const Note = rowMemo(function Note(note: NoteProps) {
  const { content, conversationId, noteId } = note;
  const { type } = useAppSelector((state) => getInboxConversationType(state, conversationId));
  // Every type other than MAIL gets the timeline form.
  const Form = type === 'MAIL' ? NoteVariants.Mail : NoteVariants.Timeline;
  // The props after the spread replace the note's own. A callback stays undefined when it would
  // have nothing to work on: no content to select, or no conversation to act in.
  return (
    <Form
      {...note}
      reactions={getShownReactions(note.reactions)}
      openText={content ? () => openBottomSheet('SelectText', { text: content }) : undefined}
      openActions={conversationId ? () => onTimelineNotePress(conversationId, noteId) : undefined}
    />
  );
});
