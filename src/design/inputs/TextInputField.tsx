import { type ComponentRef, type Ref, useState } from 'react';
import { Platform, type StyleProp, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { ClearButton } from '../stackSheet/ClearButton';
import { deepMemo } from '../theme/deepMemo';
import { CallingCode } from './CallingCode';
import {
  $box,
  $input,
  FieldLabel,
  type FieldLabelProps,
  FieldMessage,
  useFieldBorder,
  useFieldColors,
} from './FieldParts';
import { type InputFieldVariant, InputFieldVariants } from './InputFieldVariants';
import type { PhoneProps } from './Phone';
import { useTextInputRules } from './useTextInputRules';

export type TextInputFieldProps = Omit<TextInputProps, 'placeholderTextColor'> &
  FieldLabelProps & {
    ref?: Ref<ComponentRef<typeof TextInput>>;
    variant?: InputFieldVariant;
    error?: string;
    counter?: string;
    /** Shows a clear button in the focused field, but only if `editable` is set to true. */
    withClear?: boolean;
    containerStyle?: StyleProp<ViewStyle>;
    errorContainerStyle?: StyleProp<ViewStyle>;
    /** Without "+". */
    callingCode?: string;
    onCallingCodeChange?: (code: string) => void;
    phoneChipProps?: Partial<PhoneProps>;
  };

/** The text field of forms. Its `ref` is the native text input. */
export const TextInputField = deepMemo(function TextInputField({
  variant = InputFieldVariants.DEFAULT,
  title,
  helper,
  description,
  origin,
  error,
  counter,
  withClear = true,
  containerStyle,
  errorContainerStyle,
  callingCode,
  onCallingCodeChange,
  phoneChipProps,
  style,
  onChangeText,
  onFocus,
  onBlur,
  ...input
}: TextInputFieldProps) {
  const rules = useTextInputRules();
  const [isFocused, setIsFocused] = useState(false);
  const { $fill, $ink, placeholderColor } = useFieldColors();
  const $border = useFieldBorder({ hasError: !!error, isFocused });
  const isClearable = !!input.value && input.editable === true && withClear && isFocused;
  return (
    <View>
      <FieldLabel title={title} helper={helper} description={description} origin={origin} />
      <Animated.View style={[$box, $fill, containerStyle, $border]}>
        {variant === InputFieldVariants.PHONE && (
          <View style={$phone}>
            <CallingCode code={callingCode} onChange={onCallingCodeChange} chipProps={phoneChipProps} />
          </View>
        )}
        <TextInput
          {...rules}
          aria-label={title || input.placeholder}
          aria-invalid={!!error}
          {...input}
          // A text of only spaces counts as empty. Otherwise spaces are kept as typed.
          onChangeText={(typed) => onChangeText?.(typed.trim() ? typed : '')}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          placeholderTextColor={placeholderColor}
          style={[$input, $ink, style]}
        />
        {isClearable && (
          <View style={$clear}>
            <ClearButton isHidden={isBrowser} onPress={() => onChangeText?.('')} style={$clearButton} />
          </View>
        )}
      </Animated.View>
      <FieldMessage error={error} counter={counter} errorContainerStyle={errorContainerStyle} />
    </View>
  );
});

/**
 * In the browser the clear button is only for the mouse. The Tab key would take the focus from the field, which removes
 * the button, and the focus would be lost.
 */
const isBrowser = Platform.OS === 'web';

const $phone: ViewStyle = { marginRight: 12 };
const $clear: ViewStyle = { marginLeft: 2 };
const $clearButton: ViewStyle = { marginRight: 0 };
