import { type ComponentType, useState } from 'react';
import { type ColorValue, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { Press } from '../buttons/Press';
import { icons } from '../icons/icons';
import type { IconComponent, IconProps } from '../icons/types';
import { Animations } from '../motion/Animations';
import { Count } from '../quickActions/Count';
import { Text, type TextProps } from '../text/Text';
import { adaptable } from '../theme/adaptable';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

export type DrawerItem = {
  Icon?: IconComponent;
  title?: string;
  /** "expandable-custom" passes the new state and "expandable-single" always true. "expandable" does not call it. */
  onPress?: (isExpanded?: boolean) => void;
  count?: number;
  /**
   * "expandable" opens and closes by itself. "expandable-custom" is open at first and also calls `onPress`.
   * "expandable-single" only calls `onPress`, and the parent component sets `expanded`.
   */
  variant?: 'default' | 'expandable' | 'expandable-custom' | 'expandable-single';
  expanded?: boolean;
  options?: DrawerItem[];
  identifier?: string;
  iconProps?: IconProps;
  textProps?: Partial<TextProps>;
  chevronProps?: IconProps;
};

export type DrawerProps = DrawerItem & {
  style?: StyleProp<ViewStyle>;
  underlayColor?: ColorValue;
  testID?: string;
  isSelected?: boolean;
  /** The component for the rows inside this one. Pass your own to show which row is selected. */
  Row?: ComponentType<DrawerItem>;
};

/** A row of a drawer or a list of folders. It can contain further rows. */
export const Drawer = deepMemo(function Drawer({
  Icon,
  title = ' ',
  onPress,
  count = 0,
  variant = 'default',
  expanded = false,
  options = [],
  iconProps,
  textProps,
  chevronProps,
  style,
  underlayColor,
  testID,
  isSelected = false,
  Row = Drawer,
}: DrawerProps) {
  const { key } = useTheme();
  const { card, ink } = useColours();
  const [isOpen, setIsOpen] = useState(variant === 'expandable-custom');
  const isExpandable = variant !== 'default';
  const isShown = variant === 'expandable-single' ? expanded : isOpen;
  const pressedColor = underlayColor ?? adaptable(key, colors.lunar.dark150, colors.greyscale.grey950);

  const press = () => {
    if (!isExpandable) return onPress?.();
    haptic.medium();
    if (variant === 'expandable-single') return onPress?.(true);
    setIsOpen(!isOpen);
    if (variant === 'expandable-custom') onPress?.(!isOpen);
  };

  return (
    <>
      <Press
        feedback="dim"
        onPress={press}
        testID={testID}
        selected={isSelected || undefined}
        expanded={isExpandable ? isShown : undefined}
        style={[$row, { backgroundColor: isSelected ? pressedColor : card }, style]}
      >
        {Icon && (
          <View style={$icon}>
            <Icon {...(iconProps ?? { width: 20, height: 20 })} />
          </View>
        )}
        <Text
          text={title}
          preset="Body mb"
          weight="regular"
          numberOfLines={1}
          color={ink}
          {...textProps}
          style={[$title, textProps?.style]}
        />
        <Count count={count} />
        {isExpandable && (
          <Animations.Rotation isActive={!isShown}>
            <icons.chevronDown
              width={16}
              height={16}
              color={adaptable(key, colors.lunar.dark740, colors.greyscale.grey710)}
              {...chevronProps}
            />
          </Animations.Rotation>
        )}
      </Press>
      {isShown && options.length > 0 && (
        <View style={$options}>
          {options.map((option) => (
            <Row key={option.identifier ?? option.title} {...option} />
          ))}
        </View>
      )}
    </>
  );
});

const ICON_SIZE = 20;
const ICON_GAP = 10;
const $row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: ICON_GAP,
  height: 34,
  marginHorizontal: 8,
  paddingHorizontal: 8,
  borderRadius: borders.base,
};
const $icon: ViewStyle = { minWidth: ICON_SIZE, alignItems: 'center', justifyContent: 'center' };
const $title: TextStyle = { flex: 1 };
const $options: ViewStyle = { paddingLeft: ICON_SIZE + ICON_GAP };
