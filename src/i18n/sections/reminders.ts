/*
 * Holds the texts for snoozing a conversation, both with the ready-made choices and with a time
 * the user sets. The functions wrap the lookup `t` in nested objects; counts are filled in with
 * `format`, and the remaining texts need no arguments apart from one date. The two sections have
 * separate prefixes and do not read each other's keys.
 */
import { format } from '../format';
import { texts } from '../texts';
import type { Lookup } from '../types';

export const snooze = (t: Lookup) => ({
  info: {
    ...texts(t, 'snooze.info', ['modal_title', 'title', 'edit', 'delete']),
    // The key doesn't name a unit, unlike the two after it, so the unit has to come from the text
    // itself.
    time: (count: number) => format(t('snooze.info.time'), [count]),
    timeMinutes: (count: number) => format(t('snooze.info.timeMinutes'), [count]),
    timeDays: (count: number) => format(t('snooze.info.timeDays'), [count]),
    // The date is appended after a space and not placed by `format`, so it comes last in every
    // language. With the text "Until" and the date "5 May" the result is "Until 5 May".
    fullDate: (date: string) => `${t('snooze.info.fullDate')} ${date}`,
  },
  create: texts(t, 'snooze.create', [
    'modal_title',
    'minutes',
    'hour',
    'morning',
    'hours',
    'day',
    'week',
    'month',
    'custom',
    'exit',
  ]),
  ...texts(t, 'snooze', ['save', 'updated', 'created']),
});

/**
 * The three options are built alike, with a label, a sublabel and a form with its errors. The
 * weekday form differs in having two labels, for the day and the time, while its only placeholder
 * is for the time.
 */
export const customSnooze = (t: Lookup) => ({
  ...texts(t, 'custom_snooze', ['title', 'save']),
  options: {
    dateTime: {
      ...texts(t, 'custom_snooze.options.date_time', ['label', 'sublabel']),
      form: {
        ...texts(t, 'custom_snooze.options.date_time.form', ['label', 'placeholder']),
        errors: texts(t, 'custom_snooze.options.date_time.form.errors', ['empty', 'future']),
      },
    },
    timeDuration: {
      ...texts(t, 'custom_snooze.options.time_duration', ['label', 'sublabel']),
      form: {
        ...texts(t, 'custom_snooze.options.time_duration.form', ['label', 'placeholder']),
        errors: texts(t, 'custom_snooze.options.time_duration.form.errors', ['empty', 'future']),
      },
    },
    weekdays: {
      ...texts(t, 'custom_snooze.options.weekdays', ['label', 'sublabel']),
      form: {
        ...texts(t, 'custom_snooze.options.weekdays.form', ['label_weekday', 'label_time', 'placeholder_time']),
        errors: texts(t, 'custom_snooze.options.weekdays.form.errors', ['empty', 'future']),
      },
    },
  },
  selectors: {
    timePeriod: texts(t, 'custom_snooze.selectors.time_period', [
      'minutes',
      'hours',
      'days',
      'weeks',
      'months',
      'years',
    ]),
    dayOfTheWeek: texts(t, 'custom_snooze.selectors.day_of_the_week', [
      'monday',
      'tuesday',
      'wednesday',
      'thursday',
      'friday',
      'saturday',
      'sunday',
    ]),
  },
});
