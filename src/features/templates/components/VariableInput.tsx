import { type ComponentRef, type Ref, useState } from 'react';
import { StyleSheet, TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTextInputRules } from '@/design/inputs/useTextInputRules';
import { $presets } from '@/design/text/presets';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { weights } from '@/design/theme/typography';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';

type Props = {
  ref?: Ref<ComponentRef<typeof TextInput>>;
  title: string;
  value: string;
  onChange: (value: string) => void;
  /** Whether Return goes to another field. */
  hasNext: boolean;
  /** Called by Return, which adds no new line. */
  onSubmit: () => void;
  isMissing: boolean;
};

/** The text field of a variable, inside the text of a template. It is as wide as its value. */
export function VariableInput({ ref, title, value, onChange, hasNext, onSubmit, isMissing }: Props) {
  const { key } = useTheme();
  const { accent, ink: color, softLine } = useColours();
  const rules = useTextInputRules();
  const [isFocused, setIsFocused] = useState(false);
  const restingColor = isFocused ? accent : colors.common.transparent;
  const $look: ViewStyle = {
    backgroundColor: softLine,
    borderColor: isMissing ? colors.lunar.alert : restingColor,
  };
  return (
    <View style={[$box, $look]}>
      {/* Invisible. It gives the field its width, since a text field does not grow with its value. */}
      <Text text={value || title} aria-hidden style={[$text, $measure]} />
      <TextInput
        {...rules}
        ref={ref}
        value={value}
        onChangeText={(typed) => onChange(typed.trim() ? typed : '')}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        placeholder={title}
        aria-label={title}
        aria-invalid={isMissing}
        placeholderTextColor={adaptable(key, colors.lunar.dark740, colors.lightmode.text.lightGrey)}
        multiline
        scrollEnabled={false}
        blurOnSubmit
        onSubmitEditing={onSubmit}
        returnKeyType={hasNext ? 'next' : 'done'}
        enablesReturnKeyAutomatically
        style={[$text, $field, { color }]}
      />
    </View>
  );
}

const $box: ViewStyle = { minWidth: 44, maxWidth: '100%', borderWidth: 1, borderRadius: borders.sm };
const $text: TextStyle = {
  ...$presets['Body mb'],
  fontWeight: weights.regular,
  paddingVertical: 2,
  paddingHorizontal: 6,
};
/** The padding makes room for the caret. */
const $measure: TextStyle = { opacity: 0, paddingRight: 8 };
const $field: TextStyle = {
  ...StyleSheet.absoluteFill,
  textAlignVertical: 'top',
  overflow: 'hidden',
  outlineStyle: 'solid', // With the default style the browser ignores `outlineWidth`.
  outlineWidth: 0,
};
