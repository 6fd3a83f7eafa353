/*
 * Adapts the form's values to a text input and a date input. The number and the date-with-time
 * fields are the same two components with one more prop.
 */
import { DateInputField } from '@/design/inputs/DateInputField';
import { TextInputField, type TextInputFieldProps } from '@/design/inputs/TextInputField';
import type { FieldProps } from './FieldProps';

/**
 * Inputs need a string, so lists and values not set yet become an empty one.
 */
const toText = (value: FieldProps['field']['value']) => (typeof value === 'string' ? value : '');

type TextProps = FieldProps & Pick<TextInputFieldProps, 'keyboardType'>;

export function TextField({ field, onChange, register, ...rest }: TextProps) {
  return (
    <TextInputField
      {...rest}
      ref={register}
      title={field.label}
      value={toText(field.value)}
      onChangeText={onChange}
      editable
      autoComplete="off"
    />
  );
}

/**
 * Only the keyboard differs: the value reaches the form as the text that was typed.
 */
export const NumberField = (props: FieldProps) => <TextField {...props} keyboardType="decimal-pad" />;

type DateProps = FieldProps & { variant?: 'DATE' | 'DATE_TIME' };

/**
 * The input hands back a Date while the form holds strings, hence the conversion to ISO text. The
 * register prop is taken out, so it isn't passed on to the date input.
 */
export function DateField({ field, onChange, register: _, ...rest }: DateProps) {
  return (
    <DateInputField
      {...rest}
      title={field.label}
      value={toText(field.value)}
      onDateChange={(date) => onChange(date.toISOString())}
    />
  );
}

export const DateTimeField = (props: FieldProps) => <DateField {...props} variant="DATE_TIME" />;
