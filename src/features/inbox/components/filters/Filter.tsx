import type { ComponentProps } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import type { IconComponent, IconProps } from '@/design/icons/types';
import { type ListMenuVariant, ListMenuVariants } from '@/design/quickActions/ListMenuVariants';
import { getRowRole } from '@/design/quickActions/Menu';
import { Checkbox, type CheckboxProps } from '@/design/shared/Checkbox';
import { Text } from '@/design/text/Text';
import { BIG_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';

type TextProps = Partial<ComponentProps<typeof Text>>;

type Props = {
  title?: string;
  /** A summary of the choice, shown at the end of the row. */
  selection?: string;
  variant?: ListMenuVariant;
  checkbox?: CheckboxProps;
  Icon?: IconComponent;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  titleProps?: TextProps;
  selectionProps?: TextProps;
  iconProps?: IconProps;
  iconStyle?: StyleProp<ViewStyle>;
};

/** A row of the filters. */
export function Filter({
  title = ' ',
  selection,
  variant = ListMenuVariants.DEFAULT,
  checkbox,
  Icon,
  onPress,
  style,
  titleProps,
  selectionProps,
  iconProps,
  iconStyle,
}: Props) {
  const { faint, ink } = useColours();
  const round = { variant: 'circle', size: 16, ...checkbox } as const;
  const isSelect = variant === ListMenuVariants.SELECT;
  return (
    <Press
      feedback="dim"
      onPress={onPress}
      hitSlop={$reach}
      {...(isSelect && getRowRole({ checkbox: round }))}
      style={[$row, style]}
    >
      {Icon && (
        <View style={iconStyle}>
          <Icon size={20} color={faint} {...iconProps} />
        </View>
      )}
      <Text preset="Body mb" weight="regular" numberOfLines={1} text={title} color={ink} {...titleProps} />
      <View style={$end}>
        {Boolean(selection) && (
          <Text
            preset="Text sm"
            weight="regular"
            numberOfLines={1}
            text={selection}
            color={faint}
            {...selectionProps}
            style={[$selection, selectionProps?.style]}
          />
        )}
        {isSelect && <Checkbox {...round} isHidden style={[$round, round.checked && $ticked, checkbox?.style]} />}
        {variant === ListMenuVariants.SUBMENU && <icons.chevronRight size={20} color={faint} />}
      </View>
    </Press>
  );
}

const $reach = { ...BIG_HIT_SLOP, top: 3, bottom: 3 };
const $row: ViewStyle = { height: 38, flexDirection: 'row', alignItems: 'center', gap: 10 };
const $end: ViewStyle = { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 };
const $selection: TextStyle = { flexShrink: 1 };
const $round: ViewStyle = { pointerEvents: 'none', borderRadius: 8 };
const $ticked: ViewStyle = { borderWidth: 0 };
