/*
 * Provides the Spanish texts for reminders on conversations. The snooze group covers the preset
 * delays and the display of a running reminder, while custom_snooze covers the form where the user
 * chooses a date and time, a duration or a weekday. Each of these three choices brings its own
 * labels and error messages, so a form can read everything it needs from its own branch. The
 * structure comes from the German type, and es.ts merges both groups into the Spanish table.
 */
import type { remindersTexts as german } from '../de/reminders';

/**
 * The presets name fixed delays such as 30 minutes, 1 hour and 24 hours, but the delay itself is
 * not defined here, so text and behaviour must be changed together. The remaining time is
 * abbreviated and works for any count: 5 gives "En 5 h". fullDate is only the article "El" and
 * needs a date after it. The errors empty and future are repeated in all three forms, so edit
 * every copy. The weekdays form has label_weekday, label_time and placeholder_time where the
 * others have label and placeholder. Period names are lower-case plurals, fitting a phrase like
 * "Dentro de 3 semanas".
 */
export const remindersTexts: typeof german = {
  snooze: {
    info: {
      modal_title: 'Recordatorio',
      title: 'Tiempo restante',
      time: 'En {0} h',
      timeMinutes: 'En {0} min',
      timeDays: 'En {0} d',
      edit: 'Editar',
      delete: 'Eliminar',
      fullDate: 'El',
    },
    create: {
      modal_title: 'Recordármelo más tarde',
      minutes: 'En 30 minutos',
      hour: 'En 1 hora',
      morning: 'Mañana',
      hours: 'En 24 horas',
      day: '1 día',
      week: 'La próxima semana',
      month: 'El próximo mes',
      custom: 'Personalizado',
      exit: 'Cancelar',
    },
    save: 'Guardar',
    updated: 'Recordatorio actualizado',
    created: 'Recordatorio creado',
  },
  custom_snooze: {
    title: 'Personalizado',
    save: 'Recordármelo',
    options: {
      date_time: {
        label: 'Fecha y hora concretas',
        sublabel: 'Recordármelo en una fecha y hora determinadas',
        form: {
          label: 'Fecha y hora',
          placeholder: 'Elegir',
          errors: {
            empty: 'Rellene este campo.',
            future: 'La fecha y la hora deben ser futuras',
          },
        },
      },
      time_duration: {
        label: 'Periodo de tiempo',
        sublabel: 'Recordármelo después de un tiempo',
        form: {
          label: 'Dentro de',
          placeholder: 'Elegir',
          errors: {
            empty: 'Rellene este campo.',
            future: 'La fecha y la hora deben ser futuras',
          },
        },
      },
      weekdays: {
        label: 'Día de la semana',
        sublabel: 'Recordármelo un día concreto de la semana',
        form: {
          label_weekday: 'Día de la semana',
          label_time: 'Hora',
          placeholder_time: 'Elegir',
          errors: {
            empty: 'Rellene este campo.',
            future: 'La fecha y la hora deben ser futuras',
          },
        },
      },
    },
    selectors: {
      time_period: {
        minutes: 'minutos',
        hours: 'horas',
        days: 'días',
        weeks: 'semanas',
        months: 'meses',
        years: 'años',
      },
      day_of_the_week: {
        monday: 'El próximo lunes',
        tuesday: 'El próximo martes',
        wednesday: 'El próximo miércoles',
        thursday: 'El próximo jueves',
        friday: 'El próximo viernes',
        saturday: 'El próximo sábado',
        sunday: 'El próximo domingo',
      },
    },
  },
};
