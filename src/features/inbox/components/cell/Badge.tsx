import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';

type Props = { count?: number | string; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

/** How many messages are unread. Without an entrance: rows are used again, and scrolling would make the counts dance. */
export function Badge({ count = 0, style, textStyle }: Props) {
  const unread = Number(count);
  if (!(unread > 0)) return null;
  return (
    <View testID="BADGE" style={[$pill, style]}>
      <Text
        preset="Text xs"
        align="center"
        numberOfLines={1}
        text={unread > 9 ? '9+' : unread}
        color={colors.text.primary}
        style={textStyle}
      />
    </View>
  );
}

const $pill: ViewStyle = {
  width: 24,
  height: 20,
  borderRadius: 10,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: colors.lunar.alert,
};
