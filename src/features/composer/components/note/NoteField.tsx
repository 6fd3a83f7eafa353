import type { ViewStyle } from 'react-native';
import { Hideable } from '@/design/shared/Hideable';
import { spacing } from '@/design/theme/spacing';
import { useLocalization } from '@/i18n/useLocalization';
import type { useNoteMode } from '../../hooks/useNoteMode';
import { NoteInput } from './NoteInput';

/** The text field of a note in the conversation's composer. */
export function NoteField({ mode }: { mode: ReturnType<typeof useNoteMode> }) {
  const { t } = useLocalization();
  const { editor, contactId, isNote, noteField, sendNote, startsWithFocus } = mode;
  return (
    <Hideable isShown={isNote}>
      <NoteInput
        ref={noteField}
        value={editor.note.content}
        onChangeText={editor.updateContent}
        onEnter={sendNote}
        contactId={contactId}
        placeholder={t.conversation.controller.placeholderNote()}
        autoFocus={startsWithFocus}
        style={$input}
        suggestionsStyle={$suggestions}
      />
    </Hideable>
  );
}

const $input: ViewStyle = { paddingTop: spacing.xxs, paddingHorizontal: spacing.md };
const $suggestions: ViewStyle = { left: spacing.sm, right: spacing.sm, marginBottom: spacing.xs };
