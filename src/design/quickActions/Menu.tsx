/*
 * Renders a pressable row and derives its accessibility role from the same props that decide its
 * content. `Menu` keeps the press handlers and the style for itself and hands the rest to both
 * `getRowRole` and `MenuRowContent`, so the announced state and the drawn check box come from one
 * `checkbox` object. The role helper and the row's style are exported, and `QuickAction` builds
 * its own row on them.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Press } from '../buttons/Press';
import { adaptable } from '../theme/adaptable';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';
import { ListMenuVariants } from './ListMenuVariants';
import { MenuRowContent, type MenuRowContentProps } from './MenuRowContent';

export type MenuProps = MenuRowContentProps & {
  onPress?: () => void;
  onPressIn?: () => void;
  onPressOut?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A row of lists, menus and pickers. */
export const Menu = deepMemo(function Menu({ onPress, onPressIn, onPressOut, style, ...content }: MenuProps) {
  const { key } = useTheme();
  const { ink } = useColours();
  const backgroundColor = adaptable(key, colors.lunar.dark130, colors.greyscale.grey980);
  // The caller's `style` comes last, so it can override the row's measures and its background.
  return (
    <Press
      feedback="dim"
      onPress={onPress}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      {...getRowRole(content)}
      style={[$row, { backgroundColor }, style]}
    >
      <MenuRowContent
        {...content}
        iconSize={20}
        iconGap={10}
        iconColor={ink}
        chevronColor={adaptable(key, colors.lunar.dark500, colors.greyscale.grey710)}
      />
    </Press>
  );
});

/** For screen readers the row itself is the check box or, if only one can be chosen, the radio button. */
export const getRowRole = ({ variant, checkbox }: Pick<MenuRowContentProps, 'variant' | 'checkbox'>) =>
  variant === ListMenuVariants.SELECT || checkbox
    ? ({ role: checkbox?.variant === 'circle' ? 'radio' : 'checkbox', checked: !!checkbox?.checked } as const)
    : ({ role: 'button' } as const);

/**
 * `QuickAction` puts this on an inner view, so a change of height or margin affects both kinds of
 * row.
 */
export const $row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 44,
  marginTop: 8,
  paddingHorizontal: 12,
  borderRadius: borders.base,
};
