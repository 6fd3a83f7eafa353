import { type ComponentRef, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { exitSearch } from '@/features/timeline/actions/exitSearch';
import { useChatRoute } from '@/features/timeline/hooks/useChatRoute';
import { selectDraftMessage } from '@/features/timeline/state/selectors';
import { useMessageToReplyStore } from '@/features/timeline/state/useMessageToReplyStore';
import { getNotePlace } from '../state/composers';
import { useNoteEditor } from './useNoteEditor';

type Field = ComponentRef<typeof TextInput>;

/** What the composers of a conversation need to write to colleagues as well as to the customer. */
export function useNoteMode(conversationId: string) {
  const { initialInputType } = useChatRoute().params;
  const conversation = useAppSelector((state) => getInboxConversationById(state, conversationId));
  const contactId = conversation?.contact?.id;
  const editor = useNoteEditor({ conversationId, contactId, keepsDraft: true });
  // Whoever has left a note unfinished, and no message, goes on with the note.
  const hasOnlyNote = useAppSelector(
    (state) =>
      selectDraftMessage(state, getNotePlace(conversationId)) !== '' &&
      selectDraftMessage(state, conversationId) === '',
  );
  const [isNote, setIsNote] = useState(initialInputType === 'NOTE' || hasOnlyNote);
  const messageField = useRef<Field>(null);
  const noteField = useRef<Field>(null);

  const switchTo = (next: boolean) => {
    setIsNote(next);
    if (next) useMessageToReplyStore.update(conversationId, '');
    // The field can take the focus once it shows.
    setTimeout(() => (next ? noteField : messageField).current?.focus());
  };

  return {
    isNote,
    switchTo,
    messageField,
    noteField,
    editor,
    contactId,
    /** A conversation that has not begun has nobody to note anything about. */
    canSwitch: !conversation?.temporary,
    startsWithFocus: initialInputType === 'NOTE',
    sendNote: () => {
      if (!editor.isChanged || !contactId) return;
      exitSearch(conversationId);
      editor.save();
    },
  };
}
