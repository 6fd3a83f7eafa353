/*
 * Builds the menu that opens when a note is pressed and carries out what is chosen there. Both
 * exported handlers look the note up in the store by its ids and hand it to `openActions`, which
 * opens one sheet with the quick selection and the entries from `getNoteQuickActions`. Editing
 * replaces that sheet with the note's form, while deleting goes through a second sheet, and only
 * its confirmation reaches `remove`.
 */
import { haptic } from '@/core/helpers/haptic';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet, replaceToBottomSheet } from '@/core/navigation/navigationService';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import { closeThen, getDivider } from '@/design/quickActions/menuEntries';
import { toStyledActions } from '@/design/quickActions/toStyledActions';
import type { QuickActionEntry } from '@/design/quickActions/types';
import { colors } from '@/design/theme/colors';
import { showFailure } from '@/design/toasts/showFailure';
import { getTranslator } from '@/i18n/getTranslator';
import { Modal } from '@/model/modal';
import { deleteNote } from '../state/noteActions';
import { getChatNote, timelineNoteToV2Note, type V2Note } from '../state/notes';
import { getNote } from '../state/selectors';

const ICON = { width: 22, height: 22 };

async function remove({ id, conversationId }: V2Note) {
  haptic.medium();
  // The dispatch of a thunk resolves even when the request was rejected, so a failure has to be
  // read from the outcome; a try/catch would not notice it.
  const outcome = await store.dispatch(deleteNote({ noteId: id, conversationId }));
  // The store shows the note again. Tell the user why.
  if (deleteNote.rejected.match(outcome)) showFailure(getTranslator().notes.deleteNote(), outcome.payload);
}

/** The menu of a note. Only its author can edit and delete it. */
function getNoteQuickActions(note: V2Note): QuickActionEntry[] {
  const t = getTranslator();
  const { id, conversationId, contactId, writtenBy } = note;
  const divider = getDivider();
  const ownId = getSignedInUserIds(store.getState()).id;
  // The check for a missing `ownId` is needed: without it a note that has no `writtenBy` would
  // pass as the user's own, since undefined equals undefined. The divider alone still gives the
  // sheet a valid list.
  if (!ownId || writtenBy?.id !== ownId) return [divider];

  const confirmDeletion = () => {
    const texts = t.contactProfile.notes.delete;
    openBottomSheet('Confirm', {
      titleProps: { text: texts.title() },
      descriptionProps: { text: texts.description() },
      buttonProps: { label: texts.delete() },
      onConfirmed: () => remove(note),
    });
  };
  const red = colors.lunar.alert;
  return toStyledActions([
    divider,
    {
      title: t.notes.editNote(),
      Icon: icons.pencil,
      iconProps: ICON,
      onPress: withHaptic(() =>
        replaceToBottomSheet('Modal', { modalType: Modal.Note, noteId: id, conversationId, contactId }),
      ),
    },
    {
      title: t.notes.deleteNote(),
      Icon: icons.trash2,
      iconProps: { ...ICON, color: red },
      titleStyle: { color: red },
      onPress: closeThen(confirmDeletion),
    },
    divider,
  ]);
}

const openActions = (note: V2Note) =>
  openBottomSheet('MessageQuickActions', {
    quickSelect: { conversationId: note.conversationId, messageId: note.id, variant: 'notes' },
    actions: getNoteQuickActions(note),
  });

export function onNotePreviewPress({ conversationId, id }: V2Note) {
  // The list also shows notes that are still being sent. The platform does not know them yet, so they have no menu.
  const note = getChatNote(store.getState(), conversationId, id);
  // Returns before the vibration, so that a press without a menu is not felt either.
  if (!note) return;
  haptic.medium();
  openActions(note);
}

/** Opens the menu of a note. Without a vibration: the long press has caused one already. */
export function onTimelineNotePress(conversationId: string, noteId: string) {
  // Both lookups use one snapshot of the state. If `getChatNote` finds nothing, the timeline's own
  // entry is converted instead.
  const state = store.getState();
  const entry = getNote(state, conversationId, noteId);
  const note = getChatNote(state, conversationId, noteId) ?? (entry && timelineNoteToV2Note(entry));
  if (note) openActions(note);
}
