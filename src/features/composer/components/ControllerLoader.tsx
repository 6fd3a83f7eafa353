/*
 * Builds the placeholder from the same box, switch and action rows as the real composer, but with
 * an empty, read-only input and without handlers. The variant picks the placeholder text, the
 * colours and the row of actions, so a note looks like a note from the start.
 */
import { View, type ViewStyle } from 'react-native';
import { $actions, ComposerBox } from '@/design/composer/ComposerBox';
import { ComposerInput } from '@/design/composer/ComposerInput';
import { colors } from '@/design/theme/colors';
import { spacing } from '@/design/theme/spacing';
import { useLocalization } from '@/i18n/useLocalization';
import { MessageActions } from './MessageActions';
import { ModeSwitch } from './note/ModeSwitch';
import { NoteActions } from './note/NoteActions';

/** A placeholder of the composer's size while its draft loads, so that the layout does not jump. */
export function ControllerLoader({ variant }: { variant: 'CHAT' | 'NOTE' }) {
  const { t } = useLocalization();
  const { placeholder, placeholderNote } = t.conversation.controller;
  const isNote = variant === 'NOTE';
  return (
    <ComposerBox isNote={isNote}>
      <View aria-busy style={$inert}>
        <View style={$input}>
          <ComposerInput
            editable={false}
            value=""
            placeholder={isNote ? placeholderNote() : placeholder()}
            look={isNote ? { color: colors.note.darkest, hint: colors.note.darkest } : undefined}
          />
        </View>
        <View style={$actions}>
          <ModeSwitch isNote={isNote} />
          {isNote ? <NoteActions /> : <MessageActions isInert />}
        </View>
      </View>
    </ComposerBox>
  );
}

/**
 * The switch and the buttons have no handlers here, so touches must not reach them.
 */
const $inert: ViewStyle = { pointerEvents: 'none' };
/**
 * Has to equal the input padding in ConversationActionSheet, or the text shifts when the draft
 * arrives.
 */
const $input: ViewStyle = { paddingTop: spacing.xxs, paddingHorizontal: spacing.md };
