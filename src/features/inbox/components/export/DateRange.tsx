/*
 * Edits a period through two date and time fields that share their variant, placeholder, error and
 * formatting. The component holds no state: the range comes in as `Date` objects, goes to the
 * fields as ISO strings, and each change is reported as a whole new range.
 */
import { View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { DateInputField } from '@/design/inputs/DateInputField';
import { useLocalization } from '@/i18n/useLocalization';
import type { ExportFormValues } from '../../logic/exportForm';

type Range = NonNullable<ExportFormValues['range']>;
type Props = { range: Range; error?: string; onChange: (range: Range) => void };

/** The fields for the start and the end of the exported period. */
export function DateRange({ range, error, onChange }: Props) {
  const texts = useLocalization().t.conversationExport.form.customDateRange;
  const shared = {
    variant: 'DATE_TIME',
    placeholder: texts.placeholder(),
    // Turns a field's string into the text that is displayed, in the words of the present
    // language.
    parseValue: (value: string) => new CorvalineDate(value).formatSimpleDateTimeWithAmPm(),
    error,
  } as const;
  return (
    <View style={$fields}>
      <DateInputField
        {...shared}
        title={texts.start()}
        value={range.from.toISOString()}
        onDateChange={(from) => onChange({ ...range, from })}
      />
      <DateInputField
        {...shared}
        title={texts.end()}
        value={range.to.toISOString()}
        maximumDate={() => new Date()}
        onDateChange={(to) => onChange({ ...range, to })}
      />
    </View>
  );
}

const $fields: ViewStyle = { marginTop: 16, gap: 8 };
