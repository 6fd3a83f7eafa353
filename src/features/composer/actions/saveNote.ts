import { randomUUID } from 'expo-crypto';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { getSignedInUser } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { ChatListRefs } from '@/features/timeline/state/ChatListRefs';
import { addNote, editNote } from '@/features/timeline/state/noteActions';
import { selectDraftMessage } from '@/features/timeline/state/selectors';
import { getTranslator } from '@/i18n/getTranslator';
import type { TimelineNote } from '@/model/timeline';
import { getNotePlace, setDraft } from '../state/composers';

/** The list first takes the new entry in. */
const BEFORE_SCROLL = 150;

type NewNote = { conversationId: string; contactId: string; content: string };

/** A new note as it is shown until the platform answers. */
export function getAddNotePayload({ id, ...note }: NewNote & { id: string }): TimelineNote {
  const user = getSignedInUser(store.getState());
  return {
    ...note,
    timelineType: 'NOTE',
    noteId: id,
    timestamp: new Date().toISOString(),
    reactions: [],
    writtenBy: {
      id: user?.id ?? '',
      globalId: user?.globalId ?? '',
      firstName: user?.firstName ?? '',
      lastName: user?.lastName ?? '',
      profilePictureUrl: user?.profilePicture,
    },
  };
}

/** Shows the note at once. When it is refused, its text is back where notes of the conversation are written. */
export async function saveNewNote(note: NewNote) {
  const { conversationId, content } = note;
  ChatListRefs.get(conversationId)?.prepareForLayoutAnimationRender();
  setTimeout(() => ChatListRefs.get(conversationId)?.scrollToOffset({ offset: 0, animated: true }), BEFORE_SCROLL);
  const lastActivityFallback = getInboxConversationById(store.getState(), conversationId)?.lastActivity;
  const outcome = await store.dispatch(
    addNote({ note: getAddNotePayload({ ...note, id: randomUUID() }), lastActivityFallback }),
  );
  if (!addNote.rejected.match(outcome)) return;
  const id = getNotePlace(conversationId);
  const typed = selectDraftMessage(store.getState(), id);
  store.dispatch(setDraft({ id, value: [content, typed].filter(Boolean).join('\n') }));
  ErrorMsg.show({ t: getTranslator(), error: outcome.payload });
}

/** `fallback`: the note as it is before. A refused change can be tried again, or is given up. */
export async function saveEditedNote(content: string, fallback: TimelineNote) {
  const outcome = await store.dispatch(editNote({ content, fallback }));
  if (editNote.rejected.match(outcome))
    ErrorMsg.showWithRetry(getTranslator(), outcome.payload, () => void saveEditedNote(content, fallback));
}
