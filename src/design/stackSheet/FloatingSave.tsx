import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, type TextStyle, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '@/platform/keyboard';
import { CorvalineButton } from '../buttons/CorvalineButton';
import { $presets } from '../text/presets';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';
import { STACK_SHEET_FLOATING_BUTTON_GRADIENT, STACK_SHEET_FLOATING_BUTTON_GRADIENT_LIGHT } from '../theme/gradients';
import { weights } from '../theme/typography';
import { useTheme } from '../theme/useTheme';

type Props = {
  title?: string;
  onPress?: () => void;
  isLoading?: boolean;
  /** "gradient" lets the list fade out behind the button. */
  variant?: 'default' | 'gradient';
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

/**
 * The save button over the lower end of a sheet. It stays above the keyboard, which is open during a search. It is
 * never disabled: if something is missing, the screen says so after the press.
 */
export const FloatingSave = deepMemo(function FloatingSave({
  title = '',
  onPress,
  isLoading = false,
  variant = 'default',
  style,
  buttonStyle,
  titleStyle,
}: Props) {
  const { key } = useTheme();
  const { width, height } = useWindowDimensions();
  const rest = useSafeAreaInsets().bottom || 20;
  const keyboardHeight = useKeyboardHeight();
  const bottom = keyboardHeight > 0 ? keyboardHeight + 12 : rest;
  const accent = { backgroundColor: adaptable(key, colors.primary.blue480, colors.primary.primary560) };
  const $fade: ViewStyle = { left: 0, bottom: -rest, width, height: height * 0.2 };
  return (
    <View pointerEvents="box-none" style={[$container, { bottom }, style]}>
      {variant === 'gradient' && (
        <LinearGradient
          colors={adaptable(key, STACK_SHEET_FLOATING_BUTTON_GRADIENT, STACK_SHEET_FLOATING_BUTTON_GRADIENT_LIGHT)}
          locations={[0, 0.5]}
          pointerEvents="none"
          style={[$behind, $fade]}
        />
      )}
      <CorvalineButton
        label={title}
        onPressed={onPress}
        isLoading={isLoading}
        customContainerStyle={[{ height: 48 }, accent, buttonStyle]}
        customTextStyle={[$presets.Body, { fontWeight: weights.semiBold }, titleStyle]}
      />
    </View>
  );
});

const $container: ViewStyle = { position: 'absolute', width: '100%', paddingHorizontal: 16, zIndex: 1000 };
const $behind: ViewStyle = { position: 'absolute', zIndex: -1000 };
