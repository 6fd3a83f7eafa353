/*
 * Connects the note's text field to the shared `mode` object and shows it only while the composer
 * is in note mode.
 */
import { View, type ViewStyle } from 'react-native';
import { Hideable } from '@/design/shared/Hideable';
import { spacing } from '@/design/theme/spacing';
import { useLocalization } from '@/i18n/useLocalization';
import type { useNoteMode } from '../../hooks/useNoteMode';
import { NoteInput } from './NoteInput';

/** The text field of a note in the conversation's composer. */
export function NoteField({ mode }: { mode: ReturnType<typeof useNoteMode> }) {
  const { t } = useLocalization();
  // `noteField` is the ref through which the mention button returns the focus, so it must stay on
  // this input. `sendNote` is the same function that the send button calls.
  const { editor, contactId, isNote, noteField, sendNote, startsWithFocus } = mode;
  return (
    <Hideable isShown={isNote}>
      <View style={$input}>
        <NoteInput
          ref={noteField}
          value={editor.note.content}
          onChangeText={editor.updateContent}
          onEnter={sendNote}
          contactId={contactId}
          placeholder={t.conversation.controller.placeholderNote()}
          autoFocus={startsWithFocus}
        />
      </View>
    </Hideable>
  );
}

const $input: ViewStyle = { paddingTop: spacing.xxs, paddingHorizontal: spacing.md };
