import type { ViewStyle } from 'react-native';
import type { FormField } from '../../logic/editForm';
import type { FormValue } from '../../state/types';

/** The props of every field in the contact form. */
export type FieldProps = {
  field: FormField;
  /** The source of the value. For "HUBSPOT" the label shows an icon. */
  origin?: string;
  error?: string;
  errorContainerStyle?: ViewStyle;
  onChange: (value: FormValue) => void;
  /** Give it the text input as `ref`, so that the form can focus a field with an error. */
  register: (input: { focus: () => void } | null) => void;
};
