/*
 * Holds the Italian wording for reminders, with ready-made choices under snooze and self-defined
 * ones under custom_snooze. The custom part offers three ways to set a time: a date and time, a
 * duration, or a weekday with a time. Each has its own form labels and error texts, so a reworded
 * error has to be changed in all three. The German table is used only as a type and keeps the key
 * structure equal.
 */
import type { remindersTexts as german } from '../de/reminders';

/**
 * The slots in snooze.info take bare numbers because the unit is in the text: 2 in time reads "Tra
 * 2 h". The time_period units are plural nouns that continue the form label "Tra", as in "Tra 3
 * giorni". Weekday names include "prossimo", and Sunday needs "prossima" because domenica is
 * feminine.
 */
export const remindersTexts: typeof german = {
  snooze: {
    info: {
      modal_title: 'Promemoria',
      title: 'Tempo rimanente',
      time: 'Tra {0} h',
      timeMinutes: 'Tra {0} min',
      timeDays: 'Tra {0} g',
      edit: 'Modifica',
      delete: 'Elimina',
      fullDate: 'Il',
    },
    create: {
      modal_title: 'Ricordamelo più tardi',
      minutes: 'Tra 30 minuti',
      hour: 'Tra 1 ora',
      morning: 'Domani',
      hours: 'Tra 24 ore',
      day: '1 giorno',
      week: 'La prossima settimana',
      month: 'Il prossimo mese',
      custom: 'Personalizzato',
      exit: 'Annulla',
    },
    save: 'Salva',
    updated: 'Promemoria aggiornato',
    created: 'Promemoria creato',
  },
  custom_snooze: {
    title: 'Personalizzato',
    save: 'Ricordamelo',
    options: {
      date_time: {
        label: 'Data e ora a scelta',
        sublabel: 'Ricordamelo in una data e ora precise',
        form: {
          label: 'Data e ora',
          placeholder: 'Scegli',
          errors: {
            empty: 'Compila questo campo.',
            future: 'Scegli una data e un’ora future',
          },
        },
      },
      time_duration: {
        label: 'Intervallo di tempo',
        sublabel: 'Ricordamelo dopo un certo tempo',
        form: {
          label: 'Tra',
          placeholder: 'Scegli',
          errors: {
            empty: 'Compila questo campo.',
            future: 'Scegli una data e un’ora future',
          },
        },
      },
      weekdays: {
        label: 'Giorno della settimana',
        sublabel: 'Ricordamelo in un giorno preciso della settimana',
        form: {
          label_weekday: 'Giorno della settimana',
          label_time: 'Ora',
          placeholder_time: 'Scegli',
          errors: {
            empty: 'Compila questo campo.',
            future: 'Scegli una data e un’ora future',
          },
        },
      },
    },
    selectors: {
      time_period: {
        minutes: 'minuti',
        hours: 'ore',
        days: 'giorni',
        weeks: 'settimane',
        months: 'mesi',
        years: 'anni',
      },
      day_of_the_week: {
        monday: 'Lunedì prossimo',
        tuesday: 'Martedì prossimo',
        wednesday: 'Mercoledì prossimo',
        thursday: 'Giovedì prossimo',
        friday: 'Venerdì prossimo',
        saturday: 'Sabato prossimo',
        sunday: 'Domenica prossima',
      },
    },
  },
};
