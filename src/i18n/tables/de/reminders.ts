/**
 * Supplies the German texts for reminders that bring a chat back later: the remaining time, the
 * ready-made choices and the form for a time of one's own. The two top-level keys `snooze` and
 * `custom_snooze` are spread into `de`. The labels calculate nothing, so "In 30 Minuten" or "In 24
 * Stunden" must agree with the delay that the reading code sets for that choice.
 */
export const remindersTexts = {
  snooze: {
    info: {
      modal_title: 'Erinnerung',
      title: 'Verbleibende Zeit',
      time: 'In {0} Stunden',
      timeMinutes: 'In {0} Minuten',
      timeDays: 'In {0} Tage',
      edit: 'Bearbeiten',
      delete: 'Löschen',
      fullDate: 'Am',
    },
    create: {
      modal_title: 'Später erinnern',
      minutes: 'In 30 Minuten',
      hour: 'In 1 Stunde',
      morning: 'Morgen',
      hours: 'In 24 Stunden',
      day: '1 Tag',
      week: 'Nächste Woche',
      month: 'Nächsten Monat',
      custom: 'Benutzerdefiniert',
      exit: 'Abbrechen',
    },
    save: 'Speichern',
    updated: 'Erinnerung aktualisiert',
    created: 'Erinnerung erstellt',
  },
  custom_snooze: {
    title: 'Benutzerdefiniert',
    save: 'Erinnere mich',
    options: {
      date_time: {
        label: 'Eigener Zeitpunkt',
        sublabel: 'Zu einem festen Datum & Zeitpunkt erinnern',
        form: {
          label: 'Datum und Uhrzeit',
          placeholder: 'Auswählen',
          errors: {
            empty: 'Bitte fülle dieses Feld aus.',
            future: 'Der Zeitpunkt muss in der Zukunft liegen',
          },
        },
      },
      time_duration: {
        label: 'Bestimmter Zeitraum',
        sublabel: 'Nach einer bestimmten Zeit erinnern',
        form: {
          label: 'Nach',
          placeholder: 'Auswählen',
          errors: {
            empty: 'Bitte fülle dieses Feld aus.',
            future: 'Der Zeitpunkt muss in der Zukunft liegen',
          },
        },
      },
      weekdays: {
        label: 'Bestimmter Wochentag',
        sublabel: 'An einem bestimmten Wochentag erinnern',
        form: {
          label_weekday: 'Wochentag',
          label_time: 'Uhrzeit',
          placeholder_time: 'Auswählen',
          errors: {
            empty: 'Bitte fülle dieses Feld aus.',
            future: 'Der Zeitpunkt muss in der Zukunft liegen',
          },
        },
      },
    },
    selectors: {
      time_period: {
        minutes: 'Minuten',
        hours: 'Stunden',
        days: 'Tage',
        weeks: 'Wochen',
        months: 'Monate',
        years: 'Jahre',
      },
      day_of_the_week: {
        monday: 'Nächsten Montag',
        tuesday: 'Nächsten Dienstag',
        wednesday: 'Nächsten Mittwoch',
        thursday: 'Nächsten Donnerstag',
        friday: 'Nächsten Freitag',
        saturday: 'Nächsten Samstag',
        sunday: 'Nächsten Sonntag',
      },
    },
  },
};
