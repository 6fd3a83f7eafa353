import {
  type AccessibilityState,
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Press } from '../buttons/Press';
import type { PressProps } from '../buttons/Press.types';
import type { IconComponent } from '../icons/types';
import { withAlpha } from '../theme/withAlpha';

type Props = Omit<PressProps, 'children' | 'style'> & {
  Icon?: IconComponent;
  /** Of the icon and the spinner, and, faint, of the disabled background. */
  color?: string;
  accent?: string;
  small?: boolean;
  loading?: boolean;
  accessibilityLabel?: string;
  accessibilityState?: AccessibilityState;
  /** A background here wins over every other. */
  style?: StyleProp<ViewStyle>;
};

/** The round button that floats over a list. Callers show and hide it by drawing it or not. */
export function FAB({
  Icon,
  color,
  accent = 'black',
  small = false,
  disabled = false,
  loading = false,
  accessibilityLabel = 'FAB',
  accessibilityState,
  style,
  testID,
  ...rest
}: Props) {
  const faint = disabled && color ? withAlpha(color, 0.12) : undefined;
  const backgroundColor = StyleSheet.flatten(style)?.backgroundColor ?? faint ?? accent;
  const size = small ? 40 : 56;
  return (
    <Press
      {...rest}
      feedback="shrink"
      label={accessibilityLabel}
      checked={accessibilityState?.checked}
      selected={accessibilityState?.selected}
      expanded={accessibilityState?.expanded}
      disabled={disabled}
      style={[$round, !disabled && $raised, style, { backgroundColor }]}
    >
      <View testID={testID} style={[$content, { width: size, height: size }]}>
        {loading ? (
          <ActivityIndicator size={18} color={color} />
        ) : (
          Icon && <Icon width={20} height={20} color={color} />
        )}
      </View>
    </Press>
  );
}

const $round: ViewStyle = { borderRadius: 28, alignItems: 'center', justifyContent: 'center' };
const $raised: ViewStyle = { boxShadow: '0px 3px 10px rgba(0, 0, 0, 0.3)' };
const $content: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  pointerEvents: 'none',
};
