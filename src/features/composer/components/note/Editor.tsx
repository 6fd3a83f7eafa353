import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { type TextInput, View, type ViewStyle } from 'react-native';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { withHaptic } from '@/core/helpers/withHaptic';
import { RoundButton } from '@/design/composer/RoundButton';
import { Send } from '@/design/composer/Send';
import { icons } from '@/design/icons/icons';
import { useBottomSheetInputHandlers } from '@/design/sheet/useBottomSheetInputHandlers';
import { colors } from '@/design/theme/colors';
import { spacing } from '@/design/theme/spacing';
import { useColours } from '@/design/theme/useColours';
import { useControlLabels } from '@/i18n/controlLabels';
import { useLocalization } from '@/i18n/useLocalization';
import { dropNoteDraft } from '../../actions/saveNote';
import { tellNoFiles } from '../../actions/tellNoFiles';
import { useIncomingFiles } from '../../hooks/useIncomingFiles';
import { useNoteEditor } from '../../hooks/useNoteEditor';
import { NoteInput } from './NoteInput';

/** The height of the text field. */
const MAX_NOTE_EDITOR_INPUT_HEIGHT = 150;

/** In ms. The duration of the sheet's opening animation. */
const SLIDING_IN = 350;

type Props = {
  /** Closes the sheet around it. */
  dismiss?: () => void;
  conversationId: string;
  contactId?: string;
  /** The note to change. Without it a new one is written. */
  noteId?: string;
};

/** The editor in a sheet: writes a note outside its conversation, or changes one. */
export function Editor({ dismiss, conversationId, contactId, noteId }: Props) {
  const { accent } = useColours();
  const { t } = useLocalization();
  const labels = useControlLabels();
  const apiClient = useWorkspaceApiClient();
  const editor = useNoteEditor({ conversationId, contactId, noteId });
  const { note, isLoading, isChanged, updateContent, mention, save } = editor;
  /** The saved text, shown while the sheet closes: the composer itself is empty by then. */
  const [saved, setSaved] = useState<string>();
  const { area } = useIncomingFiles(tellNoFiles.inNote);
  const { handleOnFocus, handleOnBlur } = useBottomSheetInputHandlers();
  const field = useRef<ComponentRef<typeof TextInput>>(null);

  // Only a new note is written at once; one to change is read first. Focus after the animation: the browser would scroll
  // the page to a field that is still below the screen.
  useEffect(() => {
    if (noteId) return;
    const timer = setTimeout(() => field.current?.focus(), SLIDING_IN);
    return () => clearTimeout(timer);
  }, [noteId]);

  const startMention = withHaptic(() => {
    mention();
    field.current?.focus();
  });
  const send = async () => {
    if (!isChanged || saved !== undefined) return;
    setSaved(note.content);
    const saving = save();
    dismiss?.();
    if (await saving) await dropNoteDraft(apiClient, conversationId);
  };
  return (
    <View ref={area} style={$editor}>
      <View style={$place}>
        <NoteInput
          ref={field}
          value={saved ?? note.content}
          editable={!isLoading}
          onChangeText={updateContent}
          onFocus={handleOnFocus}
          onBlur={handleOnBlur}
          placeholder={t.inbox.composeNote.placeholder()}
          // A longer text would cover the buttons.
          maxHeight={MAX_NOTE_EDITOR_INPUT_HEIGHT - spacing.xs}
          isInSheet
        />
      </View>
      <View style={$actions}>
        <RoundButton label={labels.mention} keepsFocus disabled={isLoading} onPress={startMention} style={$clear}>
          <icons.atSign size={20} color={colors.note.darkest} />
        </RoundButton>
        <Send disabled={!isChanged} activeColor={accent} disabledColor={colors.note.darkest} onPress={send} />
      </View>
    </View>
  );
}

const $editor: ViewStyle = { flex: 1, backgroundColor: colors.note.note };
const $place: ViewStyle = {
  height: MAX_NOTE_EDITOR_INPUT_HEIGHT,
  paddingHorizontal: spacing.md,
  paddingTop: spacing.xs,
};
const $actions: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: spacing.md,
};
const $clear: ViewStyle = { backgroundColor: 'transparent' };
