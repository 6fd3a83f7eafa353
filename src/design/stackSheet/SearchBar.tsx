/*
 * Draws a search field between a magnifier and a clear button, and keeps its text in its own
 * state. Typing, clearing, the search key and the handle's setValue all go through one function,
 * which stores the text and then reports it to the parent. The parent has no prop for the text; it
 * uses the ref to set it or to move the focus.
 */
import { type ComponentRef, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type ColorValue,
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useLocalization } from '@/i18n/useLocalization';
import { Press } from '../buttons/Press';
import { Icon } from '../icons/Icon';
import { useTextInputRules } from '../inputs/useTextInputRules';
import { Motion } from '../motion/Motion';
import { text as styles } from '../text/textStyles';
import { adaptable } from '../theme/adaptable';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { BIG_HIT_SLOP } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';
import { ClearButton } from './ClearButton';

/**
 * setValue also calls onChange, so a parent that sets a text gets it back through the callback and
 * need not start a search itself.
 */
export type SearchBarHandle = { focus: () => void; setValue: (text: string) => void };

export type SearchBarProps = Pick<TextInputProps, 'onFocus' | 'onBlur'> & {
  ref?: Ref<SearchBarHandle>;
  /**
   * Called at every change without delay, and when the keyboard's search key is pressed. The parent component decides how
   * often it searches.
   */
  onChange?: (text: string) => void;
  title?: string;
  style?: StyleProp<ViewStyle>;
  iconColor?: ColorValue;
  /** Set it to false if users mainly look through the list, which the keyboard would cover. */
  autoFocus?: boolean;
};

export const SearchBar = deepMemo(function SearchBar({
  ref,
  onChange,
  title,
  style,
  iconColor,
  onFocus,
  onBlur,
  autoFocus = true,
}: SearchBarProps) {
  const { t } = useLocalization();
  const rules = useTextInputRules();
  const { key } = useTheme();
  const { ink } = useColours();
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const [value, setValue] = useState('');

  const change = (text: string) => {
    setValue(text);
    onChange?.(text);
  };
  const focus = () => field.current?.focus();
  // With text in the field, a press empties it and reports an empty string. If the field is empty
  // already, nothing is reported and the press only moves the focus there.
  const clear = () => (value ? change('') : focus());
  // Without a dependency list the handle is renewed after each render, so its setValue calls the
  // latest onChange.
  useImperativeHandle(ref, () => ({ focus, setValue: change }));

  const isFilled = value !== '';
  const backgroundColor = adaptable(key, colors.lunar.dark130, colors.greyscale.grey950);
  // An empty title also falls back to the translated text, which ?? would not do. The field needs
  // it as its accessible name too.
  const placeholder = title || t.modalHelpers.search();
  return (
    <View style={[$bar, { backgroundColor }, style]}>
      <Press keepsFocus onPress={focus} hitSlop={BIG_HIT_SLOP} isHidden style={$icon}>
        <Icon
          name="search"
          size={20}
          color={iconColor ?? adaptable(key, colors.lunar.dark500, colors.lightmode.text.disabled)}
        />
      </Press>
      <TextInput
        {...rules}
        ref={field}
        value={value}
        onChangeText={change}
        onFocus={onFocus}
        onBlur={onBlur}
        onSubmitEditing={() => change(value)}
        placeholder={placeholder}
        aria-label={placeholder}
        placeholderTextColor={adaptable(key, colors.lunar.dark420, colors.lightmode.text.disabled)}
        style={[$field, { color: ink }]}
        autoFocus={autoFocus}
        autoCorrect={false}
        autoComplete="off"
        clearButtonMode="never"
        returnKeyType="search"
        inputMode="search"
        submitBehavior="submit"
      />
      <Motion style={[$fade, { opacity: isFilled ? 1 : 0 }]}>
        <ClearButton onPress={clear} isHidden={!isFilled} />
      </Motion>
    </View>
  );
});

const $bar: ViewStyle = {
  height: 40,
  borderRadius: borders.base,
  marginHorizontal: 16,
  marginVertical: 16,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
};
const $fade = { transitionProperty: 'opacity' as const, transitionDuration: 150 };
const $icon: ViewStyle = { marginLeft: 15, marginRight: 8 };
/**
 * Browsers give an input a natural width. With minWidth 0 it can shrink below that, so that the
 * clear button still fits in a narrow bar.
 */
const $field: TextStyle = {
  ...styles.bottomSheetSearchBar,
  height: 40,
  flex: 1,
  minWidth: 0,
  marginRight: 8,
  padding: 0,
  textAlign: 'left',
  outlineStyle: 'solid', // Otherwise the browser draws its own outline and ignores the width.
  outlineWidth: 0,
};
