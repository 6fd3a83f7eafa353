/*
 * Shows a note as a coloured card with its content, its sender and its time. The rich document is
 * turned into one string first, which feeds both the visible content and the label of the button
 * for the actions. A press on the card and that button run the same onPress, so the menu can be
 * reached by touch and by keyboard. The store is read only to find out whether the signed-in user
 * wrote the note.
 */
import { View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { ActionsKey } from '@/design/buttons/ActionsKey';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';
import { NoteParts } from '@/features/timeline/components/note/NoteParts';
import type { V2Note } from '@/features/timeline/state/notes';
import { useLocalization } from '@/i18n/useLocalization';
import { getNameString } from '@/model/names';
import { getLightStringFromDocument } from '@/model/richText';

/**
 * The writer can be absent, as in the test, so its fields are read with optional chaining.
 */
type Props = Pick<V2Note, 'createdAt' | 'content' | 'writtenBy'> & { onPress: () => void };

/** A note in a list of notes. */
export const PreviewNote = deepMemo(function PreviewNote({ createdAt, content, writtenBy, onPress }: Props) {
  const { key } = useTheme();
  const { t } = useLocalization();
  // Compares ids, not names. The result decides only whether the ellipsis is drawn; onPress is
  // attached in both cases.
  const isOwn = useAppSelector(getSignedInUserIds).id === writtenBy?.id;
  // Also names the actions button: a note "Call back" gives "More actions: Call back", which tells
  // the buttons of several notes apart.
  const text = getLightStringFromDocument(content);
  return (
    // No role: the text can contain links, and a button must not contain another control.
    <Press
      role="none"
      onPress={onPress}
      style={[$card, { backgroundColor: adaptable(key, colors.note.light, colors.note.note) }]}
    >
      <View style={$line}>
        <View style={$text}>
          <NoteParts.Content content={text} />
        </View>
        {isOwn && <icons.ellipsis size={20} color={colors.note.darkest} />}
      </View>
      <NoteParts.V2Sender
        sender={getNameString(t, writtenBy?.firstName, writtenBy?.lastName)}
        timestamp={new CorvalineDate(createdAt).formatSimple()}
      />
      <ActionsKey about={text} onPress={onPress} />
    </Press>
  );
});

const $card: ViewStyle = { padding: 16, gap: 12, borderRadius: borders.stack };
const $line: ViewStyle = { flexDirection: 'row', gap: 8 };
/**
 * Takes all the width that the ellipsis leaves, which keeps the icon at the right edge even beside
 * a short text.
 */
const $text: ViewStyle = { flex: 1 };
