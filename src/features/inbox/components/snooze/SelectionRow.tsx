import type { TextStyle, ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';

type Props = { title: string; selection: string; onPress: () => void };

/** The row of a snooze option, with the resulting time. */
export const SelectionRow = deepMemo(function SelectionRow({ title, selection, onPress }: Props) {
  const { hint, ink } = useColours();
  return (
    <Press feedback="dim" onPress={onPress} style={$row}>
      <Text text={title} numberOfLines={1} color={ink} style={[text.chevronTitle, $title]} />
      <Text text={selection} numberOfLines={1} color={hint} style={[text.stacksheetEmptyScreenDescription, $time]} />
    </Press>
  );
});

const $row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'baseline',
  paddingVertical: 14,
  paddingHorizontal: 16,
  gap: 12,
};
const $title: TextStyle = { flex: 1 };
const $time: TextStyle = { fontVariant: ['tabular-nums'] };
