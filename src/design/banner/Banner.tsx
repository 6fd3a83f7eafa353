/*
 * Lays out an icon in a disc beside a title and a description, inside a bordered row. The theme
 * decides the colours, and each style from the caller comes after the built-in one, so it can
 * replace single values and keep the rest.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { icons } from '../icons/icons';
import type { IconComponent, IconProps } from '../icons/types';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { adaptable } from '../theme/adaptable';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

type Props = {
  title: string;
  description: string;
  Icon?: IconComponent;
  /**
   * Spread after the default size and colour, so giving only `color` keeps the size of 21.
   */
  iconProps?: IconProps;
  /**
   * Styles the disc behind the icon, not the icon itself.
   */
  iconStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A notice with a border. It has no press handler: put it into a `Press` if needed. */
export const Banner = deepMemo(function Banner({
  title,
  description,
  Icon = icons.lightbulb,
  iconProps,
  iconStyle,
  titleStyle,
  descriptionStyle,
  containerStyle,
}: Props) {
  const { key } = useTheme();
  const { ink: titleColor, softLine } = useColours();
  // Built on each render because it depends on the theme, unlike the fixed layout in `$box`.
  // `containerStyle` follows it and can replace both colours, as `WarningBanner` does.
  const $colours = {
    backgroundColor: adaptable(key, colors.lunar.dark130, colors.greyscale.grey980),
    borderColor: softLine,
  };
  const descriptionColor = adaptable(key, colors.lunar.dark740, colors.lightmode.text.lightGrey);
  return (
    <View style={[$box, $colours, containerStyle]}>
      <View style={[$disc, iconStyle]}>
        <Icon
          width={21}
          height={21}
          color={adaptable(key, colors.darkmode.dark660, colors.greyscale.white)}
          {...iconProps}
        />
      </View>
      <View style={$texts}>
        <Text text={title} style={[text.bannerTitle, $title, { color: titleColor }, titleStyle]} />
        <Text text={description} style={[text.bannerDescription, { color: descriptionColor }, descriptionStyle]} />
      </View>
    </View>
  );
});

const $box: ViewStyle = { flexDirection: 'row', padding: 16, borderWidth: 1, borderRadius: borders.md };
/**
 * The radius is half the side, which makes the box a circle. A larger size given through
 * `iconStyle` needs a larger radius too.
 */
const $disc: ViewStyle = {
  width: 28,
  height: 28,
  borderRadius: 14,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: colors.common.dark,
};
/**
 * Takes the width that the disc leaves over, so long texts wrap inside the row instead of running
 * out of it.
 */
const $texts: ViewStyle = { flex: 1, marginLeft: 12 };
const $title: TextStyle = { marginRight: 5, marginBottom: 6 };
