/*
 * Groups equal emoji into chips and adds a number from the second vote on. The counts are worked
 * out on each render from the flat list, in which an emoji appears once for each person.
 */
import { View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

/** The emoji under a message, each with the number of people who chose it. Read only, until members can react too. */
export function Reactions({ emojis }: { emojis: readonly string[] }) {
  const { key } = useTheme();
  // Comes after the hook, which has to run on every render. Without this return, an empty row
  // would still pull the content below it up by 6.
  if (emojis.length === 0) return null;
  const backgroundColor = adaptable(key, colors.lunar.dark150, colors.greyscale.grey910);
  const borderColor = adaptable(key, colors.lunar.dark60, colors.greyscale.white);
  const color = adaptable(key, colors.text.primary, colors.lightmode.text.darkGrey);
  return (
    <View style={$row}>
      {[...new Set(emojis)].map((emoji) => {
        // The Set gives each emoji once, in order of first appearance. The list A, B, A makes the
        // chips "A 2" and "B"; a single vote shows no number.
        const count = emojis.filter((other) => other === emoji).length;
        return (
          <View key={emoji} style={[$chip, { backgroundColor, borderColor }]}>
            <Text preset="Text xs" text={count > 1 ? `${emoji} ${count}` : emoji} color={color} />
          </View>
        );
      })}
    </View>
  );
}

/**
 * The negative top margin lifts the chips over the lower edge of what is above them.
 */
const $row: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', gap: 2, marginTop: -6, marginHorizontal: 8 };
const $chip: ViewStyle = { paddingHorizontal: 7, paddingVertical: 2, borderWidth: 2, borderRadius: borders.massive };
