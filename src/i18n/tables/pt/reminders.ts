/*
 * Portuguese wording for reminders that bring a conversation back later. One block covers the
 * preset delays and the details of an existing reminder; the other covers the custom form, where
 * the user picks a date, a period or a weekday. The German table, used as a type, sets the keys.
 */
import type { remindersTexts as german } from '../de/reminders';

/**
 * The three custom forms each carry their own copy of the two error texts, so a new wording has to
 * be entered three times. The weekdays form has two labels, label_weekday and label_time, where
 * the others have a single label. Under time_duration the label "Dentro de" leads into an amount
 * and a unit from time_period, as in "Dentro de 3 semanas". Weekday names include "Próxima" or
 * "Próximo" because Saturday and Sunday are masculine in Portuguese and the other days feminine.
 */
export const remindersTexts: typeof german = {
  snooze: {
    info: {
      modal_title: 'Lembrete',
      title: 'Tempo restante',
      time: 'Dentro de {0} h',
      timeMinutes: 'Dentro de {0} min',
      timeDays: 'Dentro de {0} d',
      edit: 'Editar',
      delete: 'Eliminar',
      fullDate: 'Em',
    },
    create: {
      modal_title: 'Lembrar mais tarde',
      minutes: 'Dentro de 30 minutos',
      hour: 'Dentro de 1 hora',
      morning: 'Amanhã',
      hours: 'Dentro de 24 horas',
      day: '1 dia',
      week: 'Na próxima semana',
      month: 'No próximo mês',
      custom: 'Personalizado',
      exit: 'Cancelar',
    },
    save: 'Guardar',
    updated: 'Lembrete atualizado',
    created: 'Lembrete criado',
  },
  custom_snooze: {
    title: 'Personalizado',
    save: 'Lembrar-me',
    options: {
      date_time: {
        label: 'Data e hora à escolha',
        sublabel: 'Lembrar numa data e hora específicas',
        form: {
          label: 'Data e hora',
          placeholder: 'Escolher',
          errors: {
            empty: 'Preencha este campo.',
            future: 'Escolha uma data e hora futuras',
          },
        },
      },
      time_duration: {
        label: 'Período de tempo',
        sublabel: 'Lembrar ao fim de algum tempo',
        form: {
          label: 'Dentro de',
          placeholder: 'Escolher',
          errors: {
            empty: 'Preencha este campo.',
            future: 'Escolha uma data e hora futuras',
          },
        },
      },
      weekdays: {
        label: 'Dia da semana',
        sublabel: 'Lembrar num dia específico da semana',
        form: {
          label_weekday: 'Dia da semana',
          label_time: 'Hora',
          placeholder_time: 'Escolher',
          errors: {
            empty: 'Preencha este campo.',
            future: 'Escolha uma data e hora futuras',
          },
        },
      },
    },
    selectors: {
      time_period: {
        minutes: 'minutos',
        hours: 'horas',
        days: 'dias',
        weeks: 'semanas',
        months: 'meses',
        years: 'anos',
      },
      day_of_the_week: {
        monday: 'Próxima segunda-feira',
        tuesday: 'Próxima terça-feira',
        wednesday: 'Próxima quarta-feira',
        thursday: 'Próxima quinta-feira',
        friday: 'Próxima sexta-feira',
        saturday: 'Próximo sábado',
        sunday: 'Próximo domingo',
      },
    },
  },
};
