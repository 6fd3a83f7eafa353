/*
 * Puts the first names of a list into chips on one row and counts the rest in a last chip. The
 * chips share the width by flex weights based on the length of their names, so nothing has to be
 * measured. An empty list renders nothing at all.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Chip } from '@/design/shared/Chip';
import { $presets } from '@/design/text/presets';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { weights } from '@/design/theme/typography';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';

const MAX_CONTACT_LIST_LABELS_TO_DISPLAY = 4;

export type ContactListLabelsProps = {
  /**
   * The id serves as the key. Without one, name and index are joined, so two equal names still
   * differ. The style is applied last and can override the chip's own.
   */
  lists: { id?: string; name: string; style?: StyleProp<ViewStyle> }[];
  /**
   * With 6 lists and a limit of 4, four names and "+2" are shown; with exactly 4 there is no
   * count.
   */
  limit?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Names as chips in one row. Long names are shortened first; "+2" says how many names are left out. */
export const ContactListLabels = deepMemo(function ContactListLabels({
  lists,
  limit = MAX_CONTACT_LIST_LABELS_TO_DISPLAY,
  containerStyle,
}: ContactListLabelsProps) {
  const { key } = useTheme();
  const { softLine } = useColours();
  // The count chip uses this as it is. Name chips add a shrink weight equal to their length, at
  // least 1: "Customers" gets 9 and "VIP" 3, so the longer one gives up more.
  const $chip: ViewStyle = {
    justifyContent: 'center',
    backgroundColor: softLine,
  };
  const $name: TextStyle = {
    ...$presets['Text xs'],
    fontWeight: weights.medium,
    paddingHorizontal: 8,
    color: adaptable(key, colors.text.primary, colors.lightmode.text.darkGrey),
  };
  // A single chip must not grow to the whole width.
  const flexGrow = lists.length > 1 ? 1 : 0;
  // Stands below the hooks, which must run in the same order on every render, even when the list
  // is empty.
  if (lists.length === 0) return null;
  return (
    <View style={[$row, containerStyle]}>
      {lists.slice(0, limit).map(({ id, name, style }, index) => (
        <Chip
          key={id ?? `${name}-${index}`}
          title={name}
          textStyle={$name}
          style={[$chip, { flexShrink: Math.max(1, name.length), flexGrow }, style]}
        />
      ))}
      {lists.length > limit && <Chip title={`+${lists.length - limit}`} textStyle={$name} style={$chip} />}
    </View>
  );
});

const $row: ViewStyle = { flexDirection: 'row', flex: 1, gap: 6 };
