import { useEffect } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { isEqual } from '@/core/helpers/isEqual';
import { store, useAppSelector } from '@/core/store/store';
import { getNote } from '@/features/timeline/state/selectors';
import { addMentionTrigger } from '@/model/mentions';
import { beginNoteChange, getWritingPlace, saveEditedNote, saveNewNote } from '../actions/saveNote';
import { getEditPlace } from '../state/composer';
import { composerClosed, write } from '../state/composers';
import { getContent, getOriginal } from '../state/selectors';
import { useTypingEvent } from './useTypingEvent';

type Options = {
  conversationId: string;
  contactId?: string;
  /** The note to change. Without it, or when it is deleted meanwhile, the text becomes a new note. */
  noteId?: string;
};

/** The text of a note while it is written. Mentions in it are written as "@[name](id)". */
export function useNoteEditor({ conversationId, contactId, noteId }: Options) {
  const stored = useAppSelector((state) => getNote(state, conversationId, noteId), isEqual);
  const place = useAppSelector((state) => getWritingPlace(state, conversationId, noteId));
  const text = useAppSelector((state) => getContent(state, place).text);
  const original = useAppSelector((state) => getOriginal(state, place));
  const announceTyping = useTypingEvent(conversationId, 'NOTE');

  useEffect(() => {
    const note = getNote(store.getState(), conversationId, noteId);
    if (!note) return;
    const opening = new AbortController();
    void beginNoteChange(note, opening.signal);
    return () => {
      opening.abort();
      store.dispatch(composerClosed(getEditPlace(note.noteId)));
    };
  }, [conversationId, noteId]);

  /** True until the stored note's text has loaded with the ids of its mentions. */
  const isLoading = stored !== undefined && original === undefined;
  const content = isLoading ? text || stored.content : text;
  const setContent = (value: string) => store.dispatch(write({ id: place, text: value }));

  return {
    note: { content },
    isLoading,
    isChanged: !isLoading && content.trim() !== '' && content !== original,
    updateContent: (value: string) => {
      setContent(value);
      announceTyping(place);
    },
    /** Inserts an at sign. Not through `updateContent`, which would tell colleagues that the user is typing. */
    mention: () => setContent(addMentionTrigger(content)),
    /** Resolves with true if a new note was created. */
    save: async () => {
      haptic.medium();
      if (!stored) return saveNewNote({ conversationId, contactId });
      void saveEditedNote(content, stored);
      return false;
    },
  };
}
