import { View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { DateInputField } from '@/design/inputs/DateInputField';
import { SelectInputField } from '@/design/inputs/SelectInputField';
import { TextInputField } from '@/design/inputs/TextInputField';
import type { SelectOption } from '@/design/select/types';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';
import { type CustomSnoozeFormValues, readNumber } from '../../logic/customSnoozeForm';
import {
  getSingleSelectSnoozeTimePeriodOptions,
  getSingleSelectSnoozeWeekdayOptions,
  getTranslationForDayOfTheWeekOption,
  getTranslationForTimeDurationOption,
} from '../../logic/snoozeOptions';

/** A longer number of years would lead beyond the last possible date. */
const MOST_DIGITS = 5;

type FormProps = {
  values: CustomSnoozeFormValues;
  error?: string;
  onChange: (changes: Partial<CustomSnoozeFormValues>) => void;
};

function DateAndTime({ values, error, onChange }: FormProps) {
  const { label, placeholder } = useLocalization().t.customSnooze.options.dateTime.form;
  return (
    <DateInputField
      variant="DATE_TIME"
      title={label()}
      placeholder={placeholder()}
      value={values.customDate?.toISOString()}
      minimumDate={() => new Date()}
      onDateChange={(customDate) => onChange({ customDate })}
      error={error}
    />
  );
}

function Period({ values, error, onChange }: FormProps) {
  const { label, placeholder } = useLocalization().t.customSnooze.options.timeDuration.form;
  const { timeDurationValue: value, timeDurationUnit: unit } = values;
  return (
    <View style={$pair}>
      <View style={$field}>
        <TextInputField
          title={label()}
          placeholder={placeholder()}
          value={value ? `${value}` : ''}
          onChangeText={(typed) => onChange({ timeDurationValue: readNumber(typed) })}
          inputMode="numeric"
          maxLength={MOST_DIGITS}
          editable
          error={error}
        />
      </View>
      <View style={$field}>
        <ChoiceField
          title={NO_TITLE}
          value={getTranslationForTimeDurationOption(unit)}
          options={getSingleSelectSnoozeTimePeriodOptions}
          selectedId={unit}
          onSelect={(id = 'DAYS') => onChange({ timeDurationUnit: id as typeof unit })}
        />
      </View>
    </View>
  );
}

function Weekday({ values, error, onChange }: FormProps) {
  const texts = useLocalization().t.customSnooze.options.weekdays.form;
  const { dayOfWeekWeekday: weekday, dayOfWeekTime: time } = values;
  return (
    <View style={$pair}>
      <View style={$wideField}>
        <ChoiceField
          title={texts.labelWeekday()}
          value={getTranslationForDayOfTheWeekOption(weekday)}
          options={getSingleSelectSnoozeWeekdayOptions}
          selectedId={weekday}
          onSelect={(id = 'MONDAY') => onChange({ dayOfWeekWeekday: id as typeof weekday })}
        />
      </View>
      <View style={$field}>
        <DateInputField
          variant="TIME"
          title={texts.labelTime()}
          placeholder={texts.placeholderTime()}
          value={time?.toISOString()}
          onDateChange={(dayOfWeekTime) => onChange({ dayOfWeekTime })}
          error={error}
        />
      </View>
    </View>
  );
}

type ChoiceProps = {
  title: string;
  value: string;
  options: () => SelectOption[];
  selectedId: string;
  /** Called without an id when the chosen option is pressed again. The field then returns to its default. */
  onSelect: (id?: string) => void;
};

/** A field that opens a short list of options. */
function ChoiceField({ title, value, options, selectedId, onSelect }: ChoiceProps) {
  const open = () => {
    haptic.medium();
    dismissKeyboard();
    openBottomSheet('SingleSelectBottomSheet', { data: options(), selectedId, onSelect });
  };
  return <SelectInputField title={title} value={value} onPress={open} />;
}

/** The fields for each way to choose a time. */
export const SnoozeForms = { CUSTOM: DateAndTime, TIME_DURATION: Period, DAY_OF_WEEK: Weekday };

/** A non-breaking space: an empty title would have no height, and the field would be higher than the one beside it. */
const NO_TITLE = '\u00a0';
const $pair: ViewStyle = { flexDirection: 'row', gap: 12 };
const $field: ViewStyle = { flex: 1, minWidth: 0 };
/** Shows the longest weekday whole on small phones. */
const $wideField: ViewStyle = { flex: 2, minWidth: 0 };
