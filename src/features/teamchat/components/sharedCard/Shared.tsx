import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Channel } from '@/design/shared/Channel';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { borders } from '@/design/theme/borders';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { SharedFile, type SharedFileProps } from './SharedFile';

export type SharedProps = {
  /** The name of the customer. In the preview before sharing a message, the name of its author. */
  title?: string;
  timestamp?: string;
  content?: string;
  /** The channel of the conversation. */
  type?: string;
  attachment?: SharedFileProps['attachment'];
  onPress?: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The card of a customer's message or conversation that was shared in the team chat. */
export const Shared = deepMemo(function Shared({
  title = '',
  timestamp = '',
  content = '',
  type,
  attachment,
  onPress,
  onLongPress,
  style,
}: SharedProps) {
  const { accent, ink, line: borderColor, softInk: quiet } = useColours();
  return (
    <Press
      feedback="shrink"
      activeScale={0.995}
      // The card in the preview is not pressable.
      disabled={!onPress}
      // Not a button: the card can contain one, and a button must not contain another.
      role={onPress ? 'link' : 'none'}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[$card, style]}
    >
      <View style={[$bar, { backgroundColor: accent }]} />
      <View style={[$box, { borderColor }]}>
        <Channel type={type} size={28} />
        <View style={$column}>
          <View style={$line}>
            <Text text={title} numberOfLines={2} style={[text.sharedMessageTitle, $title]} color={ink} />
            <Text text={timestamp} style={[text.sharedMessageTimestamp, $time]} color={quiet} />
          </View>
          {!!content && <Text preset="Text sm" weight="regular" text={content} color={quiet} />}
          {attachment && (
            <SharedFile
              attachment={attachment}
              onPress={onPress}
              onLongPress={onLongPress}
              style={{ marginTop: content ? 18 : 10 }}
            />
          )}
        </View>
      </View>
    </Press>
  );
});

const $card: ViewStyle = { flexDirection: 'row', gap: 12 };
const $bar: ViewStyle = { width: 4, marginVertical: 4, borderRadius: 2 };
const $box: ViewStyle = {
  flex: 1,
  flexDirection: 'row',
  gap: 10,
  padding: 12,
  borderWidth: 1,
  borderRadius: borders.stack,
};
const $column: ViewStyle = { flex: 1, minWidth: 0 };
const $line: ViewStyle = { flexDirection: 'row', gap: 5 };
const $title: TextStyle = { flex: 1 };
const $time: TextStyle = { marginTop: 2 };
