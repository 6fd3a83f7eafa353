/*
 * Puts a note's author and its ready-made time text side by side at the end of a full-width line,
 * both in the same colour.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';

type Props = {
  sender: string;
  /** The time as text. */
  timestamp: string;
};

/** The author and the time of a note, on one line. */
export const V2Sender = deepMemo(function V2Sender({ sender, timestamp }: Props) {
  const color = colors.note.darkest;
  return (
    <View style={$line}>
      <Text preset="Text xs" weight="semiBold" numberOfLines={1} text={sender} color={color} style={$name} />
      <Text preset="Text xs" text={timestamp} color={color} />
    </View>
  );
});

const $line: ViewStyle = { flexDirection: 'row', justifyContent: 'flex-end', width: '100%', gap: 6 };
/**
 * Only the name shrinks, so a long one is cut to its single line while the time stays whole.
 */
const $name: TextStyle = { flexShrink: 1 };
