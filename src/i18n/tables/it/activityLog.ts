/*
 * Provides the Italian wording for events in a conversation's history, such as reminders, status
 * changes, labels and assignments. Some entries are full sentences, while status, inbox, labels
 * and assignees mostly hold fragments that start with a participle and need a subject and "ha" or
 * "hai" in front. The German table gives the type, so both languages keep the same keys, but the
 * slots inside the strings are not checked.
 */
import type { activityLogTexts as german } from '../de/activityLog';

/**
 * Slot numbers shift between variants: in snooze_created.defaults {0} is the person and {1} the
 * time, but in currentUser the time is {0}, since "Hai" already names the person. In the multiple
 * texts {1} is the number of further items, not a second name: Ana and 3 in
 * assignees.added.multiple read "Ana e altri 3" inside the brackets. The value "te" fits after
 * "a", as in "assegnato la conversazione a te".
 */
export const activityLogTexts: typeof german = {
  activity_log: {
    snooze_expired: {
      title: 'Il promemoria è scaduto: la conversazione è di nuovo aperta',
    },
    snooze_created: {
      defaults: '{0} ha posticipato la conversazione fino al {1}',
      currentUser: 'Hai posticipato la conversazione fino al {0}',
    },
    snooze_updated: {
      defaults: '{0} ha spostato il promemoria della conversazione al {1}',
      currentUser: 'Hai spostato il promemoria della conversazione al {0}',
    },
    snooze_deleted_by_user: {
      defaults: '{0} ha riaperto la conversazione prima del promemoria',
      currentUser: 'Hai riaperto la conversazione prima del promemoria',
    },
    snooze_deleted_by_new_message: {
      title: 'Un nuovo messaggio del contatto ha riaperto la conversazione prima del promemoria',
    },
    livechat: {
      title: 'È iniziata una nuova sessione di chat dal vivo.\nIl contatto non vede più i messaggi qui sopra.',
    },
    status: {
      to_open: 'riaperto la conversazione',
      to_done: 'segnato la conversazione come conclusa',
      to_spam: 'segnalato la conversazione come spam',
      to_trash: 'spostato la conversazione nel cestino',
      to_snooze: 'posticipato la conversazione',
    },
    inbox: {
      title: 'spostato la conversazione da\n{0} a {1}',
    },
    labels: {
      modal: {
        title: 'Etichette',
      },
      added: {
        single: 'aggiunto l’etichetta {0}',
        double: 'aggiunto le etichette [@{0} e {1}]',
        multiple: 'aggiunto le etichette [@{0} e altre {1}]',
      },
      removed: {
        single: 'rimosso l’etichetta {0}',
        double: 'rimosso le etichette [@{0} e {1}]',
        multiple: 'rimosso le etichette [@{0} e altre {1}]',
      },
      clear: {
        title: 'rimosso tutte le etichette',
      },
    },
    assignees: {
      modal: {
        title: 'Utenti',
      },
      self: 'te',
      someone_self: 'te',
      added: {
        single: 'assegnato la conversazione a {0}',
        double: 'assegnato la conversazione a [@{0} e {1}]',
        multiple: 'assegnato la conversazione a [@{0} e altri {1}]',
      },
      removed: {
        single: 'annullato l’assegnazione a {0}',
        double: 'annullato l’assegnazione a [@{0} e {1}]',
        multiple: 'annullato l’assegnazione a [@{0} e altri {1}]',
      },
      clear: {
        title: 'annullato tutte le assegnazioni',
      },
    },
  },
};
