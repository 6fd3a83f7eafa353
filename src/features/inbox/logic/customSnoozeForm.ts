import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { calculateSnoozedUntilDateFromPreset, type SnoozeUnit, type SnoozeWeekday } from '@/model/snoozeTimes';

/** The values of the form for a custom time: a date, a duration from now, or a time on a weekday. */
export type CustomSnoozeFormValues = {
  type: 'CUSTOM' | 'TIME_DURATION' | 'DAY_OF_WEEK';
  customDate?: Date;
  timeDurationValue?: number;
  timeDurationUnit: SnoozeUnit;
  dayOfWeekWeekday: SnoozeWeekday;
  /** Only its time of day counts. */
  dayOfWeekTime?: Date;
};

const getDefaultValuesForCreateSnoozePresetFormFields = () =>
  ({ timeDurationUnit: 'DAYS', dayOfWeekWeekday: 'MONDAY' }) as const;

function getNineToday() {
  const date = new Date();
  date.setHours(9, 0, 0, 0);
  return date;
}

/** `initialValue` is the time of the present reminder, if there is one. */
export const getStartValues = (initialValue?: string): CustomSnoozeFormValues => ({
  ...getDefaultValuesForCreateSnoozePresetFormFields(),
  type: 'CUSTOM',
  ...(initialValue ? { customDate: new Date(initialValue) } : { dayOfWeekTime: getNineToday() }),
});

const SNOOZE_PARSE_NUMBER_FROM_INPUT_REGEXP = /\D+/g;

/** Ignores everything but digits. 0 if there are none. */
export const readNumber = (typed: string) => Number(typed.replace(SNOOZE_PARSE_NUMBER_FROM_INPUT_REGEXP, ''));

/**
 * The problem with the field of the chosen `type`. An earlier time today is allowed: it may have passed since it was
 * chosen.
 */
export function getProblem({ type, ...values }: CustomSnoozeFormValues): 'empty' | 'future' | undefined {
  const { customDate, timeDurationValue, dayOfWeekTime } = values;
  // The field of a duration is empty when its value is 0.
  const value = { CUSTOM: customDate, TIME_DURATION: timeDurationValue || undefined, DAY_OF_WEEK: dayOfWeekTime }[type];
  if (value === undefined) return 'empty';
  const isPast = value instanceof Date && type === 'CUSTOM' && value.getTime() <= Date.now();
  return isPast && !CorvalineDate.utils.isToday(value) ? 'future' : undefined;
}

/** `undefined` when the values give no valid date: for a duration that is too long for a `Date`. */
export function toSnoozeDate(values: CustomSnoozeFormValues): Date | undefined {
  const { type, customDate, timeDurationValue: value, timeDurationUnit: unit, dayOfWeekTime } = values;
  const getDate = () => {
    if (type === 'CUSTOM') return customDate;
    if (type === 'TIME_DURATION') return value ? calculateSnoozedUntilDateFromPreset({ type, value, unit }) : undefined;
    const time = dayOfWeekTime && new CorvalineDate(dayOfWeekTime).hhmm();
    return time && calculateSnoozedUntilDateFromPreset({ type, weekday: values.dayOfWeekWeekday, time });
  };
  const date = getDate();
  return date && !Number.isNaN(date.getTime()) ? date : undefined;
}
