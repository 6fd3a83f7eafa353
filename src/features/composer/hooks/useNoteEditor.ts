import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { isEqual } from '@/core/helpers/isEqual';
import { throttle } from '@/core/helpers/throttle';
import { type Trigger, typingEventTypes, useTrigger } from '@/core/helpers/useTrigger';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store, useAppDispatch, useAppSelector } from '@/core/store/store';
import { selectMembers } from '@/core/store/team/selectors';
import type { TypingEvent } from '@/core/store/typing/typing';
import { getNote, selectDraftMessage } from '@/features/timeline/state/selectors';
import { addMentionTrigger, restoreMentions } from '@/model/mentions';
import { getDisplayName } from '@/model/names';
import { saveEditedNote, saveNewNote } from '../actions/saveNote';
import { deleteDraft, getNotePlace, setDraft } from '../state/composers';

const TYPING_INTERVAL = 2000;

type Options = {
  conversationId: string;
  contactId?: string;
  /** The note to change; a new one without it. */
  noteId?: string;
  /** Keeps the text of a new note on the device until it is sent. */
  keepsDraft?: boolean;
};

/** The text of a stored note as it is edited. */
function getEditedText(conversationId: string, noteId?: string) {
  const state = store.getState();
  const people = selectMembers(state).map(({ id, firstName, lastName }) => ({
    id,
    name: getDisplayName(firstName?.trim(), lastName?.trim()),
  }));
  return restoreMentions(getNote(state, conversationId, noteId)?.content ?? '', people);
}

/** A note being written. Its text names people as "@[name](id)". */
export function useNoteEditor({ conversationId, contactId, noteId, keepsDraft = false }: Options) {
  const dispatch = useAppDispatch();
  const { trigger } = useTrigger();
  const { id: userId } = useAppSelector(getSignedInUserIds);
  const stored = useAppSelector((state) => getNote(state, conversationId, noteId), isEqual);
  const draftId = getNotePlace(conversationId);
  const draft = useAppSelector((state) => (keepsDraft ? selectDraftMessage(state, draftId) : ''));
  const [first] = useState(() => getEditedText(conversationId, noteId));
  const [own, setOwn] = useState(first);
  const [announce] = useState(() =>
    throttle((send: Trigger, event: TypingEvent) => send(typingEventTypes.typing, event), TYPING_INTERVAL),
  );

  const content = keepsDraft ? draft : own;
  const setContent = (value: string) => {
    if (!keepsDraft) setOwn(value);
    else dispatch(value ? setDraft({ id: draftId, value }) : deleteDraft({ id: draftId }));
  };

  return {
    note: { content },
    isChanged: content.trim() !== '' && content !== first,
    updateContent: (text = '') => {
      if (userId) announce(trigger, { conversationId, userId, sentAt: new Date().toISOString(), type: 'NOTE' });
      setContent(text);
    },
    /** Without an announcement: nothing was typed. */
    mention: () => setContent(addMentionTrigger(content)),
    /** Empties a kept draft. */
    save: () => {
      haptic.medium();
      if (noteId) {
        if (stored) void saveEditedNote(content, stored);
        return;
      }
      if (keepsDraft) setContent('');
      void saveNewNote({ conversationId, contactId: contactId ?? '', content });
    },
  };
}
