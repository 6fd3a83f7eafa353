/*
 * Draws a line of text that says who is typing, with small dots after it. The name is shortened
 * before it goes into the translated sentence, so a long name does not push out the words around
 * it.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { TypingDots } from '@/design/motion/TypingDots';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { shorten } from '@/model/names';
import { Message } from './Message';

type Props = { name: string; type: 'message' | 'note'; style: StyleProp<TextStyle> };

/** The most characters of the name that leave room for the rest of the text. */
const LENGTHS = { message: 25, note: 15 };

export function TypingUser({ name, type, style }: Props) {
  const { t } = useLocalization();
  const { hint } = useColours();
  // The style may be a nested list, so it is flattened to find the colour. Without one, the dots
  // take the hint colour.
  const color = StyleSheet.flatten(style)?.color ?? hint;
  return (
    <View style={$row}>
      <View style={$text}>
        <Message title={t.inbox.typingUsers.title(shorten(name, LENGTHS[type]), type)} style={style} />
      </View>
      <View style={$dots}>
        <TypingDots size={3} color={color} />
      </View>
    </View>
  );
}

const $row: ViewStyle = { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 2 };
/**
 * The text gives way when space is short.
 */
const $text: ViewStyle = { flexShrink: 1, marginRight: 2 };
const $dots: ViewStyle = { flexDirection: 'row', gap: 2, top: 4 };
