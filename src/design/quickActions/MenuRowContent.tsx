/*
 * Lays out the inside of a menu row as a fragment, so the parent must supply the horizontal flex
 * container. The icon comes first, then the title, which takes the free width and thereby pushes
 * chip, count, check box or chevron to the end. `Menu` and `QuickAction` both use it and differ in
 * the sizes and colours they pass in.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { icons } from '../icons/icons';
import type { IconComponent, IconProps } from '../icons/types';
import { Checkbox, type CheckboxProps } from '../shared/Checkbox';
import { Chip, type ChipProps } from '../shared/Chip';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { useColours } from '../theme/useColours';
import { Count } from './Count';
import { type ListMenuVariant, ListMenuVariants } from './ListMenuVariants';

export type MenuRowContentProps = {
  title?: string;
  Icon?: IconComponent;
  /** Override the row's own size and colour. */
  iconProps?: IconProps;
  /** `color` is used for the icon. */
  iconStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
  chip?: ChipProps;
  /** Shown as a badge, except for 0. */
  count?: number;
  variant?: ListMenuVariant;
  /**
   * Drawn only with the variant SELECT, while `getRowRole` also reads it with other variants.
   */
  checkbox?: CheckboxProps;
};

type Props = MenuRowContentProps & { iconSize: number; iconGap: number; iconColor: string; chevronColor: string };

/** The content of a menu row, from the icon to the check box or arrow. */
export function MenuRowContent({
  title = ' ',
  Icon,
  iconProps,
  iconStyle,
  titleStyle,
  chip,
  count = 0,
  variant = ListMenuVariants.DEFAULT,
  checkbox,
  iconSize,
  iconGap,
  iconColor,
  chevronColor,
}: Props) {
  const titleColor = useColours().ink;
  // Splits the colour from the rest, which styles the view around the icon. For example, `{ color:
  // 'red', marginRight: 6 }` gives a red icon and replaces `iconGap` by 6. Without a style,
  // `iconColor` applies.
  const { color = iconColor, ...$slot } = StyleSheet.flatten(iconStyle) ?? {};
  return (
    <>
      {Icon && (
        <View style={[$icon, { marginRight: iconGap }, $slot]}>
          <Icon width={iconSize} height={iconSize} color={color} {...iconProps} />
        </View>
      )}
      <Text text={title} numberOfLines={1} style={[text.listItemMenu, $title, { color: titleColor }, titleStyle]} />
      {chip && (
        <View style={$mark}>
          <Chip {...chip} />
        </View>
      )}
      {count > 0 && (
        <View style={$mark}>
          <Count count={count} />
        </View>
      )}
      {variant === ListMenuVariants.SELECT && (
        <View style={$end}>
          <Checkbox {...checkbox} />
        </View>
      )}
      {variant === ListMenuVariants.SUBMENU && Icon && (
        <View style={$chevron}>
          <icons.chevronRight width={21} height={21} color={chevronColor} />
        </View>
      )}
    </>
  );
}

/**
 * The slot stays 20 wide even for the 22-point icon of `QuickAction`, which extends 1 point beyond
 * it on each side. So titles there start 20 + 8 = 28 points after the padding, and in `Menu` 20 +
 * 10 = 30.
 */
const $icon: ViewStyle = { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' };
const $title: TextStyle = { flex: 1, marginRight: 5 };
const $mark: ViewStyle = { marginRight: 4 };
const $chevron: ViewStyle = {
  width: 20,
  height: 20,
  marginLeft: 'auto',
  alignItems: 'center',
  justifyContent: 'center',
};
const $end: ViewStyle = { marginLeft: 'auto' };
