/*
 * French wording for reminders on a conversation: the time left on an existing one, the preset
 * choices for a new one, and the form for a custom time. The custom form offers three ways to
 * choose, by date and time, by duration or by weekday, and each has its own labels and its own
 * copies of the errors for an empty field and a time that isn't in the future. An error text
 * changed for one way has to be changed for the others as well.
 */
import type { remindersTexts as german } from '../de/reminders';

/**
 * Under create, the amounts are part of the label, so the key alone doesn't tell the delay: hours
 * reads "Dans 24 heures" and morning reads "Demain". The info texts use the short units h, min and
 * j, which have no plural, so the same string serves "Dans 1 h" and "Dans 5 h". The units in
 * time_period are lower case because they continue a phrase opened by the form label "Dans", as in
 * "Dans 3 semaines". fullDate is only the article "Le" and needs a date after it.
 */
export const remindersTexts: typeof german = {
  snooze: {
    info: {
      modal_title: 'Rappel',
      title: 'Temps restant',
      time: 'Dans {0} h',
      timeMinutes: 'Dans {0} min',
      timeDays: 'Dans {0} j',
      edit: 'Modifier',
      delete: 'Supprimer',
      fullDate: 'Le',
    },
    create: {
      modal_title: 'Me le rappeler plus tard',
      minutes: 'Dans 30 minutes',
      hour: 'Dans 1 heure',
      morning: 'Demain',
      hours: 'Dans 24 heures',
      day: '1 jour',
      week: 'La semaine prochaine',
      month: 'Le mois prochain',
      custom: 'Personnalisé',
      exit: 'Annuler',
    },
    save: 'Enregistrer',
    updated: 'Rappel modifié',
    created: 'Rappel créé',
  },
  custom_snooze: {
    title: 'Personnalisé',
    save: 'Me le rappeler',
    options: {
      date_time: {
        label: 'Date et heure au choix',
        sublabel: 'Me le rappeler à une date et une heure précises',
        form: {
          label: 'Date et heure',
          placeholder: 'Choisir',
          errors: {
            empty: 'Veuillez remplir ce champ.',
            future: 'La date et l’heure doivent être dans le futur',
          },
        },
      },
      time_duration: {
        label: 'Durée précise',
        sublabel: 'Me le rappeler après un certain temps',
        form: {
          label: 'Dans',
          placeholder: 'Choisir',
          errors: {
            empty: 'Veuillez remplir ce champ.',
            future: 'La date et l’heure doivent être dans le futur',
          },
        },
      },
      weekdays: {
        label: 'Jour de la semaine',
        sublabel: 'Me le rappeler un jour précis de la semaine',
        form: {
          label_weekday: 'Jour de la semaine',
          label_time: 'Heure',
          placeholder_time: 'Choisir',
          errors: {
            empty: 'Veuillez remplir ce champ.',
            future: 'La date et l’heure doivent être dans le futur',
          },
        },
      },
    },
    selectors: {
      time_period: {
        minutes: 'minutes',
        hours: 'heures',
        days: 'jours',
        weeks: 'semaines',
        months: 'mois',
        years: 'ans',
      },
      day_of_the_week: {
        monday: 'Lundi prochain',
        tuesday: 'Mardi prochain',
        wednesday: 'Mercredi prochain',
        thursday: 'Jeudi prochain',
        friday: 'Vendredi prochain',
        saturday: 'Samedi prochain',
        sunday: 'Dimanche prochain',
      },
    },
  },
};
