/*
 * Gives the English texts for putting a chat off until later: the preset choices, the details of a
 * running reminder and the form for a custom time. Presets and reminder details are under snooze,
 * the custom form under custom_snooze, and the form offers three ways to set the time, by date, by
 * duration or by weekday. Only wording is kept here; no duration or date is worked out from these
 * strings.
 */
import type { remindersTexts as german } from '../de/reminders';

/**
 * Presets in snooze.create have their numbers written in, so rewording "In 30 minutes" does not
 * change when the reminder fires. The snooze.info texts take the number instead, with the unit
 * chosen by key: 5 in time gives "In 5 hours", in timeDays "In 5 days". The weekdays form has its
 * own key names, label_weekday, label_time and placeholder_time, where the other two forms use
 * label and placeholder, so code shared by the three cannot read them by one path.
 */
export const remindersTexts: typeof german = {
  snooze: {
    info: {
      modal_title: 'Reminder',
      title: 'Time left',
      time: 'In {0} hours',
      timeMinutes: 'In {0} minutes',
      timeDays: 'In {0} days',
      edit: 'Edit',
      delete: 'Delete',
      fullDate: 'On',
    },
    create: {
      modal_title: 'Remember later',
      minutes: 'In 30 minutes',
      hour: 'In 1 hour',
      morning: 'Tomorrow',
      hours: 'In 24 hours',
      day: '1 day',
      week: 'Next week',
      month: 'Next month',
      custom: 'Custom',
      exit: 'Cancel',
    },
    save: 'Save',
    updated: 'Reminder updated',
    created: 'Reminder created',
  },
  custom_snooze: {
    title: 'Custom',
    save: 'Remind me',
    options: {
      date_time: {
        label: 'User-defined date and time',
        sublabel: 'Remind me at a specific date & time',
        form: {
          label: 'Date and time',
          placeholder: 'Select',
          errors: {
            empty: 'Please fill in this field.',
            future: 'Time must be in the future',
          },
        },
      },
      time_duration: {
        label: 'Specific time period',
        sublabel: 'Remember after a certain period of time',
        form: {
          label: 'After',
          placeholder: 'Select',
          errors: {
            empty: 'Please fill in this field.',
            future: 'Time must be in the future',
          },
        },
      },
      weekdays: {
        label: 'Specific day of the week',
        sublabel: 'Remember on a certain day of the week',
        form: {
          label_weekday: 'Day of the week',
          label_time: 'Time',
          placeholder_time: 'Select',
          errors: {
            empty: 'Please fill in this field.',
            future: 'Time must be in the future',
          },
        },
      },
    },
    selectors: {
      time_period: {
        minutes: 'minutes',
        hours: 'hours',
        days: 'days',
        weeks: 'Weeks',
        months: 'months',
        years: 'years',
      },
      day_of_the_week: {
        monday: 'Next Monday',
        tuesday: 'Next Tuesday',
        wednesday: 'Next Wednesday',
        thursday: 'Next Thursday',
        friday: 'Next Friday',
        saturday: 'Next Saturday',
        sunday: 'Next Sunday',
      },
    },
  },
};
