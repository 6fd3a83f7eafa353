import { useEffect, useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { isEqual } from '@/core/helpers/isEqual';
import { throttle } from '@/core/helpers/throttle';
import { type Trigger, typingEventTypes, useTrigger } from '@/core/helpers/useTrigger';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store, useAppDispatch, useAppSelector } from '@/core/store/store';
import type { TypingEvent } from '@/core/store/typing/typing';
import { getNote } from '@/features/timeline/state/selectors';
import { addMentionTrigger } from '@/model/mentions';
import { beginNoteChange, getWritingPlace, saveEditedNote, saveNewNote } from '../actions/saveNote';
import { closed, getContent, getEditPlace, getOriginal, write } from '../state/composers';

const TYPING_INTERVAL = 2000;

type Options = {
  conversationId: string;
  contactId?: string;
  /** The note to change; a new one without it. One that is deleted meanwhile goes on as a new one. */
  noteId?: string;
};

/** A note being written. Its text names people as "@[name](id)". */
export function useNoteEditor({ conversationId, contactId, noteId }: Options) {
  const dispatch = useAppDispatch();
  const { trigger } = useTrigger();
  const { id: userId } = useAppSelector(getSignedInUserIds);
  const stored = useAppSelector((state) => getNote(state, conversationId, noteId), isEqual);
  const place = useAppSelector((state) => getWritingPlace(state, conversationId, noteId));
  const text = useAppSelector((state) => getContent(state, place).text);
  const original = useAppSelector((state) => getOriginal(state, place));
  const [announce] = useState(() =>
    throttle((send: Trigger, event: TypingEvent) => send(typingEventTypes.typing, event), TYPING_INTERVAL),
  );

  useEffect(() => {
    const note = getNote(store.getState(), conversationId, noteId);
    if (!note) return;
    const opening = new AbortController();
    void beginNoteChange(note, opening.signal);
    return () => {
      opening.abort();
      store.dispatch(closed(getEditPlace(note.noteId)));
    };
  }, [conversationId, noteId]);

  /** The text of a stored note is not known whole yet. */
  const isLoading = stored !== undefined && original === undefined;
  const content = isLoading ? text || stored.content : text;
  const setContent = (value: string) => dispatch(write({ id: place, text: value }));

  return {
    note: { content },
    isLoading,
    isChanged: !isLoading && content.trim() !== '' && content !== original,
    updateContent: (value = '') => {
      if (userId) announce(trigger, { conversationId, userId, sentAt: new Date().toISOString(), type: 'NOTE' });
      setContent(value);
    },
    /** Without an announcement: nothing was typed. */
    mention: () => setContent(addMentionTrigger(content)),
    /** True once it has become a new note. */
    save: async () => {
      haptic.medium();
      if (!stored) return saveNewNote({ conversationId, contactId: contactId ?? '' });
      void saveEditedNote(content, stored);
      return false;
    },
  };
}
