import type { ViewStyle } from 'react-native';
import type { FormField, FormValue } from '../../logic/editForm';

/** What each kind of field in the contact form gets. */
export type FieldProps = {
  field: FormField;
  /** Where the value comes from. */
  origin?: string;
  error?: string;
  errorContainerStyle?: ViewStyle;
  onChange: (value: FormValue) => void;
  /** Takes the text input, to lead there when something is wrong. */
  register: (input: { focus: () => void } | null) => void;
};
