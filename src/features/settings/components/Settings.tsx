/*
 * Draws a settings row from left to right: icon or picture, title, optional badge, optional value,
 * and a chevron for variants other than the default. The row keeps just one piece of state,
 * whether it is being pressed, which fades a highlight in and out behind the content. The fixed
 * sizes at the end depend on each other: the row's margins, its touch area and the overhang of the
 * highlight have to be changed together.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { Motion } from '@/design/motion/Motion';
import { ListMenuVariants } from '@/design/quickActions/ListMenuVariants';
import { Chip } from '@/design/shared/Chip';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import type { SettingsItem } from '../actions/getSettings';

/**
 * The fields of a row from `getSettings` can be passed as they are; the two extra ones are for
 * callers that show something other than a plain icon.
 */
type Props = SettingsItem & {
  /** Shown instead of the icon. */
  picture?: ReactNode;
  /**
   * Applied after the 20 by 20 box of the icon, so it can enlarge the box for a bigger picture.
   */
  iconStyle?: StyleProp<ViewStyle>;
};

/** One row of the settings. */
export const Settings = deepMemo(function Settings({
  title,
  Icon,
  picture,
  iconProps,
  variant = ListMenuVariants.DEFAULT,
  badge,
  value,
  testID,
  onPress,
  iconStyle,
}: Props) {
  const { key } = useTheme();
  const { hint: quiet, ink, softLine } = useColours();
  const [isPressed, setIsPressed] = useState(false);
  // The duration changes in the same render as the opacity, so it applies to the fade that is just
  // starting: 100 ms in, for a quick response, and 1000 ms out, so that even a short tap leaves a
  // visible trace.
  const $light = {
    backgroundColor: adaptable(key, colors.lunar.dark150, colors.greyscale.grey950),
    opacity: isPressed ? 1 : 0,
    transitionDuration: isPressed ? 100 : 1000,
  };
  const $badge = { backgroundColor: softLine };
  return (
    <Press
      feedback="shrink"
      activeScale={0.995}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      hitSlop={HALF_GAP}
      testID={testID}
      style={$row}
    >
      <Motion style={[$behind, $light]} />
      <View style={[$icon, iconStyle]}>{picture ?? (Icon && <Icon color={quiet} {...iconProps} />)}</View>
      <Text text={title} numberOfLines={1} style={[text.listItemMenu, $title, { color: ink }]} />
      {!!badge && <Chip title={badge} style={$badge} textStyle={{ color: quiet }} />}
      <View style={$rest}>{!!value && <Text text={value} numberOfLines={1} color={quiet} style={$value} />}</View>
      {variant !== ListMenuVariants.DEFAULT && (
        <icons.chevronRight size={20} color={adaptable(key, colors.lunar.dark500, colors.greyscale.grey710)} />
      )}
    </Press>
  );
});

const GAP = 6;
/** Half of the gap between two rows: a larger area would take presses from the next row. */
const HALF_GAP = { top: GAP / 2, bottom: GAP / 2, left: 8, right: 8 };

/**
 * React Native does not collapse margins, so two neighbours with 3 each stand 6 apart. With the
 * touch area reaching 3 beyond the row on both sides, each row takes presses over 3 + 38 + 3 = 44
 * in height, with no overlap.
 */
const $row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 38,
  marginVertical: GAP / 2,
  marginHorizontal: 16,
  gap: 8,
};
/**
 * Lies behind the content because it is rendered first. It reaches 8 beyond the row at each side,
 * just like the touch area, while icon and text stay in line with the margin of 16.
 */
const $behind = {
  position: 'absolute' as const,
  top: 0,
  bottom: 0,
  left: -8,
  right: -8,
  borderRadius: borders.base,
  transitionProperty: 'opacity' as const,
};
const $icon: ViewStyle = { width: 20, height: 20, marginRight: 4, alignItems: 'center', justifyContent: 'center' };
const $title: TextStyle = { flexShrink: 1 };
/**
 * Rendered even without a value, because its growth pushes the chevron to the right edge. It has
 * twice the shrink factor of the title, so a long value gives way more readily than the title
 * does.
 */
const $rest: ViewStyle = { flexGrow: 1, flexShrink: 2, alignItems: 'flex-end' };
const $value: TextStyle = { ...text.listItemMenu };
