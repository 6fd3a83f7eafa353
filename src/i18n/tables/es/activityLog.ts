/*
 * Holds the Spanish texts for the history entries of a conversation: reminders, status changes,
 * moves between inboxes, labels and assigned users. The entries come in two grammatical forms.
 * Reminder and live chat texts are whole sentences, whereas the status, inbox, label and
 * assignment changes are fragments that begin with a participle and need a subject and "ha" in
 * front of them. The key structure is taken from the German type, and the table is spread into the
 * Spanish translations in es.ts.
 */
import type { activityLogTexts as german } from '../de/activityLog';

export const activityLogTexts: typeof german = {
  activity_log: {
    snooze_expired: {
      title: 'El recordatorio ha vencido y la conversación vuelve a estar abierta',
    },
    snooze_created: {
      defaults: '{0} ha pospuesto la conversación hasta el {1}',
      currentUser: 'Usted ha pospuesto la conversación hasta el {0}',
    },
    snooze_updated: {
      defaults: '{0} ha cambiado el recordatorio de la conversación al {1}',
      currentUser: 'Usted ha cambiado el recordatorio de la conversación al {0}',
    },
    snooze_deleted_by_user: {
      defaults: '{0} ha reabierto la conversación antes del recordatorio',
      currentUser: 'Usted ha reabierto la conversación antes del recordatorio',
    },
    snooze_deleted_by_new_message: {
      title: 'Un mensaje nuevo del contacto ha reabierto la conversación antes del recordatorio',
    },
    livechat: {
      title: 'Ha empezado una nueva sesión de chat en vivo.\nEl contacto ya no ve los mensajes anteriores.',
    },
    status: {
      to_open: 'reabierto la conversación',
      to_done: 'marcado la conversación como finalizada',
      to_spam: 'marcado la conversación como spam',
      to_trash: 'movido la conversación a la papelera',
      to_snooze: 'pospuesto la conversación',
    },
    inbox: {
      title: 'movido la conversación de\n{0} a {1}',
    },
    labels: {
      modal: {
        title: 'Etiquetas',
      },
      added: {
        single: 'añadido la etiqueta {0}',
        double: 'añadido las etiquetas [@{0} y {1}]',
        multiple: 'añadido las etiquetas [@{0} y {1} más]',
      },
      removed: {
        single: 'quitado la etiqueta {0}',
        double: 'quitado las etiquetas [@{0} y {1}]',
        multiple: 'quitado las etiquetas [@{0} y {1} más]',
      },
      clear: {
        title: 'quitado todas las etiquetas',
      },
    },
    assignees: {
      modal: {
        title: 'Usuarios',
      },
      self: 'su usuario',
      someone_self: 'usted',
      added: {
        single: 'asignado la conversación a {0}',
        double: 'asignado la conversación a [@{0} y {1}]',
        multiple: 'asignado la conversación a [@{0} y {1} más]',
      },
      removed: {
        single: 'anulado la asignación a {0}',
        double: 'anulado la asignación a [@{0} y {1}]',
        multiple: 'anulado la asignación a [@{0} y {1} más]',
      },
      clear: {
        title: 'anulado todas las asignaciones',
      },
    },
  },
};
