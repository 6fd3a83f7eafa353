import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '@/platform/keyboard';
import { CorvalineButton } from '../buttons/CorvalineButton';
import { $presets } from '../text/presets';
import { adaptable } from '../theme/adaptable';
import { deepMemo } from '../theme/deepMemo';
import { STACK_SHEET_FLOATING_BUTTON_GRADIENT, STACK_SHEET_FLOATING_BUTTON_GRADIENT_LIGHT } from '../theme/gradients';
import { weights } from '../theme/typography';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

type Props = {
  title?: string;
  onPress?: () => void;
  isLoading?: boolean;
  /** Grey, until there is something to save. */
  isIdle?: boolean;
  /** "gradient" lets the list fade out behind the button. */
  variant?: 'default' | 'gradient';
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
};

/**
 * The save button over the lower end of a sheet. It stays above the keyboard, which is open during a search. It is never
 * disabled: the screen itself handles a press while something is missing.
 */
export const FloatingSave = deepMemo(function FloatingSave({
  title = '',
  onPress,
  isLoading = false,
  isIdle = false,
  variant = 'default',
  style,
  buttonStyle,
}: Props) {
  const { key } = useTheme();
  const { accent, faintest, line } = useColours();
  const { width, height } = useWindowDimensions();
  const margin = useSafeAreaInsets().bottom || 20;
  const keyboardHeight = useKeyboardHeight();
  const bottom = keyboardHeight > 0 ? keyboardHeight + 12 : margin;
  const $fade: ViewStyle = { left: 0, bottom: -margin, width, height: height * 0.2 };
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
        customContainerStyle={[{ height: 48, backgroundColor: isIdle ? line : accent }, buttonStyle]}
        customTextStyle={[$presets.Body, { fontWeight: weights.semiBold }, isIdle && { color: faintest }]}
      />
    </View>
  );
});

const $container: ViewStyle = { position: 'absolute', width: '100%', paddingHorizontal: 16, zIndex: 1000 };
const $behind: ViewStyle = { position: 'absolute', zIndex: -1000 };
