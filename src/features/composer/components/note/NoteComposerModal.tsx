/*
 * Shows a header with a title and a close button above the note editor, and passes the ids from
 * the route on to the editor. The text itself lives in the store, not in this component, which is
 * why closing the sheet alone does not lose it. The close button clears it there and then
 * dismisses the sheet.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import type { RouteParams } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import { RoundButton } from '@/design/composer/RoundButton';
import { icons } from '@/design/icons/icons';
import type { ModalContentProps } from '@/design/modals/types';
import { Text } from '@/design/text/Text';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { spacing } from '@/design/theme/spacing';
import { NoteParts } from '@/features/timeline/components/note/NoteParts';
import { useControlLabels } from '@/i18n/controlLabels';
import { useLocalization } from '@/i18n/useLocalization';
import { dropNoteDraft, getWritingPlace } from '../../actions/saveNote';
import { getNotePlace } from '../../state/composer';
import { contentDiscarded } from '../../state/composers';

/** The sheet to write or change a note outside the composer of its conversation. */
export default function NoteComposerModal({ dismiss }: ModalContentProps) {
  const { conversationId = '', contactId, noteId } = useRoute<RouteProp<RouteParams, 'Modal'>>().params;
  const { t } = useLocalization();
  const labels = useControlLabels();
  const apiClient = useWorkspaceApiClient();
  /** Only this button discards the text. It is kept when the sheet is closed in another way. */
  const discard = () => {
    // Read from the store at the moment of the press, so the component need not follow the state.
    // The place depends on `noteId`: the text may be that of a new note or of one being changed.
    const place = getWritingPlace(store.getState(), conversationId, noteId);
    // Clears only the composer at this place. Other texts of the same conversation stay.
    store.dispatch(contentDiscarded(place));
    // The conversation's note draft is dropped only if the discarded text was written in the
    // conversation's own note place. Otherwise, giving up a change to an existing note would also
    // delete the draft of a new one. Nothing waits for the request, so the sheet closes at once.
    if (place === getNotePlace(conversationId)) void dropNoteDraft(apiClient, conversationId);
    void dismiss?.();
  };
  return (
    <View style={$sheet}>
      <View style={$header}>
        <Text
          role="heading"
          preset="Body"
          weight="semiBold"
          text={t.inbox.composeNote.title()}
          color={colors.background.primary}
          style={$title}
        />
        <RoundButton label={labels.close} onPress={discard} style={$close}>
          <icons.x size={16} color={colors.note.darkest} />
        </RoundButton>
      </View>
      <NoteParts.Editor dismiss={dismiss} conversationId={conversationId} contactId={contactId} noteId={noteId} />
    </View>
  );
}

const $sheet: ViewStyle = {
  flex: 1,
  backgroundColor: colors.note.note,
  borderTopLeftRadius: borders.xl,
  borderTopRightRadius: borders.xl,
};
const $header: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 52,
  paddingHorizontal: spacing.md,
  borderBottomWidth: 1,
  borderBottomColor: colors.note.dark,
};
/** Centres the title: the margin is as wide as the button on the other side. */
const $title: TextStyle = { flex: 1, textAlign: 'center', marginLeft: 24 };
/**
 * As wide as the title's left margin. Change both together, or the title leaves the centre.
 */
const $close: ViewStyle = { width: 24, height: 24, backgroundColor: colors.note.dark };
