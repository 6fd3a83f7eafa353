/*
 * Draws the mention button and the send button for a note. Both act on the `mode` object that the
 * note's text field also uses, so a press here changes the text and focus there.
 */
import { withHaptic } from '@/core/helpers/withHaptic';
import { ControllerAction } from '@/design/composer/ControllerAction';
import { CONTROLLER_ICONS } from '@/design/composer/controllerIcons';
import { Send } from '@/design/composer/Send';
import { colors } from '@/design/theme/colors';
import { useControlLabels } from '@/i18n/controlLabels';
import { useLocalization } from '@/i18n/useLocalization';
import type { useNoteMode } from '../../hooks/useNoteMode';

/** The buttons below a note. Without `mode` they are disabled: the composer is still loading. */
export function NoteActions({ mode }: { mode?: ReturnType<typeof useNoteMode> }) {
  const { t } = useLocalization();
  const labels = useControlLabels();
  // The mention is started first, then the field gets the focus so that the user can type on at
  // once.
  const mention = withHaptic(() => {
    mode?.editor.mention();
    mode?.noteField.current?.focus();
  });
  // Used for both states of the send button, so its colour does not tell whether it is disabled.
  const ink = colors.note.darkest;
  return (
    <>
      <ControllerAction
        Icon={CONTROLLER_ICONS.mention}
        size={22}
        iconColor={ink}
        label={labels.mention}
        keepsFocus
        disabled={!mode}
        onPress={mention}
      />
      <Send
        disabled={!mode?.editor.isChanged}
        activeColor={ink}
        disabledColor={ink}
        label={t.notes.addNoteFooter()}
        onPress={mode?.sendNote}
        style={$send}
      />
    </>
  );
}

/**
 * Takes up the free space in the row and pushes the button to its end.
 */
const $send = { marginLeft: 'auto' } as const;
