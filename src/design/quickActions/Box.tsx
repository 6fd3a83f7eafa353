import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Press } from '../buttons/Press';
import type { IconComponent, IconProps } from '../icons/types';
import { Text, type TextProps } from '../text/Text';
import { adaptable } from '../theme/adaptable';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

type Props = {
  title?: string;
  onPress?: () => void;
  Icon?: IconComponent;
  iconProps?: IconProps;
  iconStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  titleProps?: Partial<TextProps>;
};

/** A tile of a quick-action sheet. */
export const Box = deepMemo(function Box({
  title = ' ',
  onPress,
  Icon,
  iconProps,
  iconStyle,
  style,
  titleStyle,
  titleProps,
}: Props) {
  const { key } = useTheme();
  const { ink } = useColours();
  const iconSize = iconProps ? 18 : 20;
  return (
    <Press
      feedback="dim"
      onPress={onPress}
      style={[$box, { backgroundColor: adaptable(key, colors.lunar.dark150, colors.greyscale.grey950) }, style]}
    >
      {Icon && (
        <View style={[$icon, iconStyle]}>
          <Icon width={iconSize} height={iconSize} color={ink} {...iconProps} />
        </View>
      )}
      <Text
        text={title}
        preset="Body"
        weight="regular"
        numberOfLines={1}
        adjustsFontSizeToFit
        color={ink}
        style={titleStyle}
        {...titleProps}
      />
    </Press>
  );
});

const $box: ViewStyle = {
  minHeight: 72,
  flexGrow: 1,
  flexShrink: 1,
  alignItems: 'center',
  justifyContent: 'center',
  // A small padding, because four tiles have to fit side by side on narrow phones, in languages with long words.
  paddingHorizontal: 4,
  borderRadius: borders.base,
};
const $icon: ViewStyle = { width: 24, height: 24, marginBottom: 4, alignItems: 'center', justifyContent: 'center' };
