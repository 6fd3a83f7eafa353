import { type ComponentRef, type Ref, useState } from 'react';
import {
  Platform,
  TextInput,
  type TextInputKeyPressEvent,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { hasHardwareKeyboard } from '@/platform/hardwareKeyboard';
import { $presets } from '../text/presets';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { MEDIUM_HIT_SLOP } from '../theme/constants';
import { weights } from '../theme/typography';
import { useTheme } from '../theme/useTheme';
import { MAX_INPUT_HEIGHT } from './MAX_INPUT_HEIGHT';

type Props = Omit<TextInputProps, 'multiline' | 'style'> & {
  ref?: Ref<ComponentRef<typeof TextInput>>;
  /** Enter on a hardware keyboard. With Shift it breaks the line. */
  onEnter?: () => void;
};

/** The text field of a composer. It grows with its text, then scrolls. */
export function ComposerInput({ onEnter, placeholder, ...rest }: Props) {
  const { key } = useTheme();
  const [height, setHeight] = useState<number>();
  // A browser's window also shrinks for the keyboard.
  const maxHeight = Math.min(MAX_INPUT_HEIGHT, useWindowDimensions().height * 0.3);

  const sendByKey = (event: TextInputKeyPressEvent) => {
    const { key: pressed, shiftKey, isComposing, keyCode } = event.nativeEvent as Partial<KeyboardEvent>;
    // Enter also accepts a proposed word; some browsers then say so by the code alone.
    if (pressed !== 'Enter' || shiftKey || isComposing || keyCode === 229 || !hasHardwareKeyboard()) return;
    event.preventDefault();
    onEnter?.();
  };

  return (
    <Animated.View style={[$frame, height !== undefined && [$glide, { height }]]}>
      <TextInput
        {...rest}
        allowFontScaling={false}
        multiline
        // Android would keep the field at one line.
        rows={Platform.OS === 'web' ? 1 : undefined}
        placeholder={placeholder}
        aria-label={placeholder}
        placeholderTextColor={adaptable(key, colors.lunar.dark500, colors.lightmode.text.grey)}
        selectionColor={colors.common.primary}
        keyboardAppearance={adaptable(key, 'dark', 'light')}
        hitSlop={MEDIUM_HIT_SLOP}
        onKeyPress={onEnter && sendByKey}
        onLayout={(event) => setHeight(event.nativeEvent.layout.height)}
        style={[
          $input,
          height !== undefined && $atEnd,
          { maxHeight, color: adaptable(key, colors.text.primary, colors.lightmode.text.black) },
        ]}
      />
    </Animated.View>
  );
}

const $frame: ViewStyle = { overflow: 'hidden' };
const $glide = { transitionProperty: 'height', transitionDuration: 120 } as const;
/** The line that is being written shows at once; those above follow while the frame grows. */
const $atEnd: ViewStyle = { position: 'absolute', bottom: 0, left: 0, right: 0 };
const $input = {
  ...$presets['Body mb'],
  fontWeight: weights.regular,
  padding: 0,
  paddingVertical: 6,
  textAlignVertical: 'top',
  fieldSizing: 'content',
  resize: 'none',
} as TextStyle;
