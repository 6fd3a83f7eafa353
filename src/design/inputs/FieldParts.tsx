import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { dismissKeyboard } from '@/platform/keyboard';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { adaptable, adaptableAsWorklet } from '../theme/adaptable';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { typography } from '../theme/typography';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';
import { Category, type CategoryProps } from './Category';

export type FieldLabelProps = Pick<CategoryProps, 'title' | 'helper' | 'description' | 'origin'>;

/** The label of a field. A press on it closes the keyboard and does not focus the field. */
export function FieldLabel(props: FieldLabelProps) {
  if (!props.title) return null;
  return (
    <View onStartShouldSetResponder={() => true} onResponderRelease={dismissKeyboard}>
      <Category {...props} />
    </View>
  );
}

/** The field's border. The colour for an error has priority over that for the focus. */
export function useFieldBorder({ hasError, isFocused = false }: { hasError: boolean; isFocused?: boolean }) {
  const { key } = useTheme();
  return useAnimatedStyle(() => {
    const usual = isFocused
      ? adaptableAsWorklet(key, colors.lunar.dark420, colors.lightmode.text.blue)
      : adaptableAsWorklet(key, colors.lunar.dark230, colors.greyscale.grey870);
    return { borderColor: withTiming(hasError ? colors.lunar.alert : usual) };
  });
}

export function useFieldColors() {
  const { key } = useTheme();
  const { ink } = useColours();
  return {
    $fill: { backgroundColor: adaptable(key, colors.lunar.dark130, colors.common.transparent) },
    $ink: { color: ink },
    placeholderColor: adaptable(key, colors.lunar.dark420, colors.lightmode.text.disabled),
  };
}

type MessageProps = {
  error?: string;
  counter?: string;
  errorContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * The line below a field. It takes up its space even without an error, so that the form does not move when one appears.
 */
export function FieldMessage({ error = '', counter, errorContainerStyle }: MessageProps) {
  return (
    <View style={[$message, errorContainerStyle]}>
      <View style={$error} role={error ? 'alert' : undefined}>
        <Text text={error} style={[text.aboutScreenCategory, $medium, { color: colors.lunar.alert }]} />
      </View>
      {!!counter && <Category title={counter} titleStyle={[$medium, { color: colors.lunar.dark500 }]} />}
    </View>
  );
}

export const $box: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  width: '100%',
  // The height of a text with its borders, so that fields without a text input are as high as those with one.
  minHeight: 46,
  marginTop: 6,
  paddingHorizontal: 12,
  borderWidth: 1,
  borderRadius: borders.base,
};
export const $input: TextStyle = {
  ...text.input,
  flex: 1,
  minWidth: 0,
  minHeight: 44,
  paddingVertical: 12,
  paddingHorizontal: 0,
  outlineStyle: 'solid', // Otherwise the browser draws its own outline and ignores the width.
  outlineWidth: 0,
};
const $message: ViewStyle = { flexDirection: 'row', alignItems: 'center', minHeight: 16, marginTop: 4 };
const $error: ViewStyle = { flex: 1 };
const $medium: TextStyle = { fontWeight: typography.weights.medium };
