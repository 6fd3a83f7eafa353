/*
 * Draws a conversation as a row of fixed height: the channel icon, then the name above a line with
 * the message and the time. It only displays the strings it is given, so texts and times must
 * arrive already formatted. A missing name or message is replaced by a space, which keeps its line
 * in place, while a missing time is left out.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Channel } from '@/design/shared/Channel';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';

/**
 * Everything is optional, so a row can be drawn before its data is complete.
 */
type Props = { type?: string; name?: string; message?: string; time?: string; onPress?: () => void };

/** A conversation in short: its channel, a name, the last words and when they were said. */
export const ConversationRow = deepMemo(function ConversationRow({ type, name, message, time, onPress }: Props) {
  const { key } = useTheme();
  const faint = adaptable(key, colors.lunar.dark740, colors.lightmode.text.grey);
  return (
    <Press feedback="dim" onPress={onPress} testID="CONVERSATION_ROW" style={$row}>
      <Channel type={type} size={32} />
      <View style={$texts}>
        <Text
          preset="Body mb"
          weight="medium"
          numberOfLines={1}
          text={name || ' '}
          color={adaptable(key, colors.text.primary, colors.lightmode.text.black)}
        />
        <View style={$line}>
          <Text numberOfLines={1} text={message || ' '} color={faint} style={[text.searchCellMessage, $message]} />
          {!!time && <Text numberOfLines={1} text={time} color={faint} style={text.searchTimestamp} />}
        </View>
      </View>
    </Press>
  );
});

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', height: 56, gap: 12, borderRadius: borders.base };
/**
 * Takes the width beside the icon. Without it the texts would have no bounded width to be cut at.
 */
const $texts: ViewStyle = { flex: 1, gap: 2 };
const $line: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12 };
/**
 * Fills what the time leaves over, so a long message is cut and the time stands at the right edge.
 */
const $message: TextStyle = { flex: 1 };
