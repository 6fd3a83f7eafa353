import { type ComponentRef, type Ref, useRef, useState } from 'react';
import {
  type ColorValue,
  Platform,
  type StyleProp,
  Text,
  TextInput,
  type TextInputKeyPressEvent,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { moveCaretToEnd } from '@/platform/caret';
import { hasHardwareKeyboard } from '@/platform/hardwareKeyboard';
import { onShownLayout } from '../shared/onShownLayout';
import { $presets } from '../text/presets';
import { SCREEN_HEIGHT } from '../text/screen';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { MEDIUM_HIT_SLOP } from '../theme/constants';
import { weights } from '../theme/typography';
import { LIGHT_COLOURS, useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

/** A longer text scrolls inside the field, so that the conversation stays visible. */
const MAX_INPUT_HEIGHT = 0.25 * SCREEN_HEIGHT;

type Props = Omit<TextInputProps, 'multiline' | 'style'> & {
  ref?: Ref<ComponentRef<typeof TextInput>>;
  /** Called for Enter on a hardware keyboard. Shift and Enter start a new line. */
  onEnter?: () => void;
  /** Returns true if it has handled the key. */
  onKey?: (key: string) => boolean;
  /** Colours for a background that is the same in both themes. */
  look?: { color: ColorValue; hint: ColorValue };
  /** The value divided into parts, of which some are highlighted. */
  pieces?: { text: string; isMarked: boolean }[];
  /** By default a quarter of the screen. */
  maxHeight?: number;
};

/** The text field of a composer. It grows with its text up to a limit and then scrolls. */
export function ComposerInput({
  onEnter,
  onKey,
  look,
  pieces,
  placeholder,
  value,
  maxHeight: limit = MAX_INPUT_HEIGHT,
  ...rest
}: Props) {
  const { key } = useTheme();
  const themed = useColours();
  const [height, setHeight] = useState<number>();
  const [scrolled, setScrolled] = useState(0);
  const leftWith = useRef('');
  // Depends on the current window height, because the keyboard makes a browser window smaller.
  const maxHeight = Math.min(limit, useWindowDimensions().height * 0.3);

  const pressKey = (event: TextInputKeyPressEvent) => {
    const { key: pressed, shiftKey, isComposing, keyCode } = event.nativeEvent as Partial<KeyboardEvent>;
    // With an input method, Enter accepts the suggested word. Some browsers report that only by the key code 229.
    if (!pressed || isComposing || keyCode === 229) return;
    // Suggestions leave the Shift combinations alone: with Tab back to the previous field, with Enter a new line.
    if (!shiftKey && onKey?.(pressed)) return event.preventDefault();
    if (pressed !== 'Enter' || shiftKey || !onEnter || !hasHardwareKeyboard()) return;
    event.preventDefault();
    onEnter();
  };

  const color = look?.color ?? themed.ink;
  // A field with `look` has a light background in both themes.
  const { accent } = look ? LIGHT_COLOURS : themed;
  const isBrowser = Platform.OS === 'web';
  // A browser's text field cannot style parts of its text, so there the highlights are drawn behind it.
  const inside = isBrowser ? undefined : pieces;
  const behind = isBrowser && pieces?.some(({ isMarked }) => isMarked) ? pieces : undefined;

  return (
    <Animated.View style={[$frame, height !== undefined && [$glide, { height }]]}>
      {behind && (
        <View aria-hidden style={[$marks, { maxHeight }]}>
          <Text style={[$input, { color: 'transparent', transform: [{ translateY: -scrolled }] }]}>
            <Pieces pieces={behind} style={look ? $mark : [$underlined, { textDecorationColor: accent }]} />
            {/* Unlike the field, `Text` does not show an empty last line. */}
            {value?.endsWith('\n') && '\u200b'}
          </Text>
        </View>
      )}
      <TextInput
        {...rest}
        // Also without highlights: one that is added later needs the present position.
        {...(isBrowser && pieces && { onScroll: toScrollHandler(setScrolled) })}
        value={inside ? undefined : value}
        allowFontScaling={false}
        multiline
        // On Android `rows` would limit the field to one line.
        rows={isBrowser ? 1 : undefined}
        placeholder={placeholder}
        aria-label={rest['aria-label'] ?? placeholder}
        placeholderTextColor={look?.hint ?? themed.faint}
        selectionColor={look?.hint ?? colors.common.primary}
        keyboardAppearance={adaptable(key, 'dark', 'light')}
        hitSlop={MEDIUM_HIT_SLOP}
        // Not on phones, where a key cannot be kept from typing: Enter would choose a suggestion and break the line too.
        onKeyPress={isBrowser && (onEnter || onKey) ? pressKey : undefined}
        onFocus={(event) => {
          // If a menu or a draft has changed the text, continue at its end. A press into the text still sets the caret.
          if (value !== leftWith.current) moveCaretToEnd(event.currentTarget);
          rest.onFocus?.(event);
        }}
        onBlur={(event) => {
          leftWith.current = value ?? '';
          rest.onBlur?.(event);
        }}
        onLayout={onShownLayout((layout) => setHeight(layout.height))}
        style={[$input, height !== undefined && $atEnd, { maxHeight, color }]}
      >
        {inside && <Pieces pieces={inside} style={{ color: accent }} />}
      </TextInput>
    </Animated.View>
  );
}

const Pieces = ({ pieces, style }: { pieces: NonNullable<Props['pieces']>; style: StyleProp<TextStyle> }) =>
  pieces.map(({ text, isMarked }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have nothing but their place
    <Text key={index} style={isMarked && style}>
      {text}
    </Text>
  ));

const toScrollHandler = (report: (top: number) => void) => (event: unknown) =>
  report((event as { currentTarget: { scrollTop: number } }).currentTarget.scrollTop);

const $frame: ViewStyle = { overflow: 'hidden' };
const $glide = { transitionProperty: 'height', transitionDuration: 120 } as const;
/** Keep the last line visible while the frame grows. */
const $atEnd: ViewStyle = { position: 'absolute', bottom: 0, left: 0, right: 0 };
const $marks: ViewStyle = { position: 'absolute', bottom: 0, left: 0, right: 0, overflow: 'hidden' };
/** No padding, or the lines would break at other places than in the field. */
const $mark: TextStyle = { backgroundColor: colors.note.dark, borderRadius: 4 };
const $underlined: TextStyle = { textDecorationLine: 'underline' };
/**
 * The last three exist only in browsers, so the type does not have them. With the padding the field scrolls to its very end,
 * where suggestions expect the last line.
 */
const $input = {
  ...$presets['Body mb'],
  fontWeight: weights.regular,
  padding: 0,
  paddingVertical: 6,
  textAlignVertical: 'top',
  fieldSizing: 'content',
  resize: 'none',
  scrollPaddingBottom: 6,
} as TextStyle;
