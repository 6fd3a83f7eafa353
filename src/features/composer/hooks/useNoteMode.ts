import { type ComponentRef, useEffect, useEffectEvent, useLayoutEffect, useReducer, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { store, useAppSelector } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { exitSearch } from '@/features/timeline/actions/exitSearch';
import { useChatRoute } from '@/features/timeline/hooks/useChatRoute';
import { openComposers } from '../actions/answerMessage';
import { getNotePlace } from '../state/composer';
import { write } from '../state/composers';
import { getContent, getMode } from '../state/selectors';
import { useNoteEditor } from './useNoteEditor';

type Field = ComponentRef<typeof TextInput>;

/** If only a note was left unfinished, the composer opens with it. */
function hasOnlyNote(conversationId: string) {
  const { text, files } = getContent(store.getState(), conversationId);
  return text === '' && files.length === 0 && getContent(store.getState(), getNotePlace(conversationId)).text !== '';
}

/**
 * Switches the composer of a conversation between a message to the customer and a note to colleagues. The route chooses
 * the first mode. After that only the user changes it: a switch while typing could send an internal text to the
 * customer.
 */
export function useNoteMode(conversationId: string, hasDraft = false) {
  const { initialInputType } = useChatRoute().params;
  const conversation = useAppSelector((state) => getInboxConversationById(state, conversationId));
  const contactId = conversation?.contact?.id;
  const editor = useNoteEditor({ conversationId, contactId });
  const isNote = useAppSelector((state) => getMode(state, conversationId)) === 'NOTE';
  const messageField = useRef<Field>(null);
  const noteField = useRef<Field>(null);

  // The first message of a new conversation can join an existing one with an unfinished note. Do not switch to that note:
  // the user goes on writing to the customer.
  const [openedId] = useState(conversationId);
  useLayoutEffect(() => {
    const startsWithNote = conversationId === openedId && hasOnlyNote(conversationId);
    store.dispatch(write({ id: conversationId, mode: initialInputType ?? (startsWithNote ? 'NOTE' : 'CONTENT') }));
  }, [conversationId, openedId, initialInputType]);

  const [switches, countSwitch] = useReducer((count: number) => count + 1, 0);
  const switchTo = (next: boolean) => {
    store.dispatch(write({ id: conversationId, ...(next ? { mode: 'NOTE', replyTo: '' } : { mode: 'CONTENT' }) }));
    countSwitch();
  };
  const focusField = useEffectEvent(() => (isNote ? noteField : messageField).current?.focus());
  // A hidden field cannot be focused. With a timer instead of this effect, keys pressed right after the switch got lost.
  useLayoutEffect(() => {
    if (switches > 0) focusField();
  }, [switches]);
  const goToMessage = useEffectEvent(() => switchTo(false));
  useEffect(() => {
    const composer = { conversationId, goToMessage: () => goToMessage() };
    openComposers.add(composer);
    return () => void openComposers.delete(composer);
  }, [conversationId]);

  return {
    isNote,
    switchTo,
    messageField,
    noteField,
    editor,
    contactId,
    /** A new conversation, which the platform does not know yet, takes no notes. */
    canSwitch: !conversation?.temporary,
    /** Not with a draft: people read it first, and a phone's keyboard would cover the conversation. */
    startsWithFocus: initialInputType === 'NOTE' && !hasDraft,
    sendNote: () => {
      if (!editor.isChanged) return;
      exitSearch(conversationId);
      void editor.save();
    },
  };
}
