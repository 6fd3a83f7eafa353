/*
 * Shows a stored date as text and lets the user change it in a picker. The value is checked,
 * formatted for the variant and put in a text input that cannot be edited. A press copies the
 * current date and limits into the `picker` state, which mounts the picker. Confirming reports the
 * date to the parent, and the text changes once the parent passes the new value back.
 */
import { useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { getModalDate } from '@/core/helpers/dateValue';
import { useTimeText } from '@/core/helpers/useTimeText';
import { useLocalization } from '@/i18n/useLocalization';
import { DateTimePicker } from '@/platform/dateTimePicker';
import type { DateTimePickerProps } from '@/platform/dateTimePicker.types';
import { dismissKeyboard } from '@/platform/keyboard';
import { Press } from '../buttons/Press';
import { useTheme } from '../theme/useTheme';
import {
  $box,
  $input,
  FieldLabel,
  type FieldLabelProps,
  FieldMessage,
  useFieldBorder,
  useFieldColors,
} from './FieldParts';

/**
 * Pairs the picker's mode with the format of the text, so that a variant offers what the field
 * then shows.
 */
const kinds = {
  DATE: { mode: 'date', write: (date: CorvalineDate) => date.formatSimple() },
  DATE_TIME: { mode: 'datetime', write: (date: CorvalineDate) => date.formatSimpleDateTime() },
  TIME: { mode: 'time', write: (date: CorvalineDate) => date.hours() },
} as const;

type Props = Omit<TextInputProps, 'value' | 'editable' | 'placeholderTextColor'> &
  FieldLabelProps & {
    variant?: keyof typeof kinds;
    /** An ISO 8601 text. The parent component stores it. */
    value?: string;
    /**
     * Called on confirmation only, not on cancelling.
     */
    onDateChange?: (date: Date) => void;
    /** Called when the picker opens. A date made while drawing would be as old as the form. */
    minimumDate?: () => Date;
    maximumDate?: () => Date;
    /** Writes the value in another format than that of the variant. */
    parseValue?: (value: string) => string;
    /**
     * Also turns the border to the error colour.
     */
    error?: string;
    errorContainerStyle?: StyleProp<ViewStyle>;
  };

/** Stored values may come from other forms or imports, so treat an unreadable date as missing. */
const getReadable = (value?: string) => (value && !Number.isNaN(new CorvalineDate(value).time()) ? value : undefined);

/** Looks like a text field and opens a date and time picker. */
export function DateInputField({
  variant = 'DATE',
  value,
  onDateChange,
  minimumDate,
  maximumDate,
  parseValue,
  title,
  helper,
  description,
  origin,
  error,
  errorContainerStyle,
  style,
  ...input
}: Props) {
  // Undefined means closed. While the picker is open, this keeps the date and limits from the
  // moment of the press, even if the form draws again.
  const [picker, setPicker] = useState<Pick<DateTimePickerProps, 'value' | 'minimumDate' | 'maximumDate'>>();
  const { isDarkMode } = useTheme();
  const { t } = useLocalization();
  const { $fill, $ink, placeholderColor } = useFieldColors();
  const $border = useFieldBorder({ hasError: !!error });
  const { mode, write } = kinds[variant];
  const date = getReadable(value);
  // `parseValue` only receives readable dates. An empty text from it is shown as it is, because
  // `??` falls back to the variant's format only for null or undefined.
  const shown = useTimeText(() => (date ? (parseValue?.(date) ?? write(new CorvalineDate(date))) : ''));

  const pick = () => {
    dismissKeyboard();
    setPicker({ value: getModalDate(date), minimumDate: minimumDate?.(), maximumDate: maximumDate?.() });
  };
  const close = () => setPicker(undefined);

  // The press area carries the label because the input is hidden from screen readers. With the
  // title "Start", no date and the placeholder "Choose", it reads "Start, Choose". The input's own
  // props are spread before `value` and `editable`, so they cannot make it editable.
  return (
    <View>
      <FieldLabel title={title} helper={helper} description={description} origin={origin} />
      <Press onPress={pick} label={[title, shown || input.placeholder].filter(Boolean).join(', ')}>
        <Animated.View style={[$box, $fill, $border]}>
          <TextInput
            allowFontScaling={false}
            {...input}
            value={shown}
            editable={false}
            tabIndex={-1}
            aria-hidden
            placeholderTextColor={placeholderColor}
            style={[$input, $inert, $ink, style]}
          />
        </Animated.View>
      </Press>
      <FieldMessage error={error} errorContainerStyle={errorContainerStyle} />
      {picker && (
        <DateTimePicker
          {...picker}
          mode={mode}
          theme={isDarkMode ? 'dark' : 'light'}
          label={title || input.placeholder}
          confirmText={t.common.save()}
          cancelText={t.common.cancel()}
          onConfirm={(chosen) => {
            onDateChange?.(chosen);
            close();
          }}
          onCancel={close}
        />
      )}
    </View>
  );
}

/**
 * Lets touches pass through the input to the press area around it.
 */
const $inert: TextStyle = { pointerEvents: 'none' };
