import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';

type Props = { initials?: string; size?: number; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

/** Hidden from screen readers, like the picture that it replaces: letters alone tell them nothing. */
export const Initials = deepMemo(function Initials({ initials = '', size = 20, style, textStyle }: Props) {
  return (
    <View aria-hidden style={[$circle, { width: size, height: size, borderRadius: size / 2 }, style]}>
      <Text
        text={initials}
        numberOfLines={1}
        // Two letters always fit, and measuring them would slow down long lists.
        adjustsFontSizeToFit={initials.length > 2}
        style={[text.initials, { color: colors.text.primary, fontSize: size / 2 }, textStyle]}
      />
    </View>
  );
});

const $circle: ViewStyle = {
  backgroundColor: colors.background.secondary,
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
};
