import { format } from '../format';
import type { Lookup } from '../types';

export const snooze = (t: Lookup) => ({
  info: {
    modalTitle: () => t('snooze.info.modal_title'),
    title: () => t('snooze.info.title'),
    time: (count: number) => format(t('snooze.info.time'), [count]),
    timeMinutes: (count: number) => format(t('snooze.info.timeMinutes'), [count]),
    timeDays: (count: number) => format(t('snooze.info.timeDays'), [count]),
    edit: () => t('snooze.info.edit'),
    delete: () => t('snooze.info.delete'),
    fullDate: (date: string) => `${t('snooze.info.fullDate')} ${date}`,
  },
  create: {
    modalTitle: () => t('snooze.create.modal_title'),
    minutes: () => t('snooze.create.minutes'),
    hour: () => t('snooze.create.hour'),
    morning: () => t('snooze.create.morning'),
    hours: () => t('snooze.create.hours'),
    day: () => t('snooze.create.day'),
    week: () => t('snooze.create.week'),
    month: () => t('snooze.create.month'),
    custom: () => t('snooze.create.custom'),
    exit: () => t('snooze.create.exit'),
  },
  save: () => t('snooze.save'),
  updated: () => t('snooze.updated'),
  created: () => t('snooze.created'),
});

export const customSnooze = (t: Lookup) => ({
  title: () => t('custom_snooze.title'),
  save: () => t('custom_snooze.save'),
  options: {
    dateTime: {
      label: () => t('custom_snooze.options.date_time.label'),
      sublabel: () => t('custom_snooze.options.date_time.sublabel'),
      form: {
        label: () => t('custom_snooze.options.date_time.form.label'),
        placeholder: () => t('custom_snooze.options.date_time.form.placeholder'),
        errors: {
          empty: () => t('custom_snooze.options.date_time.form.errors.empty'),
          future: () => t('custom_snooze.options.date_time.form.errors.future'),
        },
      },
    },
    timeDuration: {
      label: () => t('custom_snooze.options.time_duration.label'),
      sublabel: () => t('custom_snooze.options.time_duration.sublabel'),
      form: {
        label: () => t('custom_snooze.options.time_duration.form.label'),
        placeholder: () => t('custom_snooze.options.time_duration.form.placeholder'),
        errors: {
          empty: () => t('custom_snooze.options.time_duration.form.errors.empty'),
          future: () => t('custom_snooze.options.time_duration.form.errors.future'),
        },
      },
    },
    weekdays: {
      label: () => t('custom_snooze.options.weekdays.label'),
      sublabel: () => t('custom_snooze.options.weekdays.sublabel'),
      form: {
        labelWeekday: () => t('custom_snooze.options.weekdays.form.label_weekday'),
        labelTime: () => t('custom_snooze.options.weekdays.form.label_time'),
        placeholderTime: () => t('custom_snooze.options.weekdays.form.placeholder_time'),
        errors: {
          empty: () => t('custom_snooze.options.weekdays.form.errors.empty'),
          future: () => t('custom_snooze.options.weekdays.form.errors.future'),
        },
      },
    },
  },
  selectors: {
    timePeriod: {
      minutes: () => t('custom_snooze.selectors.time_period.minutes'),
      hours: () => t('custom_snooze.selectors.time_period.hours'),
      days: () => t('custom_snooze.selectors.time_period.days'),
      weeks: () => t('custom_snooze.selectors.time_period.weeks'),
      months: () => t('custom_snooze.selectors.time_period.months'),
      years: () => t('custom_snooze.selectors.time_period.years'),
    },
    dayOfTheWeek: {
      monday: () => t('custom_snooze.selectors.day_of_the_week.monday'),
      tuesday: () => t('custom_snooze.selectors.day_of_the_week.tuesday'),
      wednesday: () => t('custom_snooze.selectors.day_of_the_week.wednesday'),
      thursday: () => t('custom_snooze.selectors.day_of_the_week.thursday'),
      friday: () => t('custom_snooze.selectors.day_of_the_week.friday'),
      saturday: () => t('custom_snooze.selectors.day_of_the_week.saturday'),
      sunday: () => t('custom_snooze.selectors.day_of_the_week.sunday'),
    },
  },
});
