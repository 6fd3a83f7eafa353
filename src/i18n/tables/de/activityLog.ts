/**
 * Supplies the German sentences and sentence parts for the log of events in a chat: reminders,
 * status, inbox, labels and assigned people. `de` spreads this object in, so the single top-level
 * key `activity_log` becomes part of the whole German table. The reminder texts and the live chat
 * text are whole sentences. Those under `status`, `inbox`, `labels` and `assignees` have neither
 * subject nor auxiliary verb and need something like "Anna hat" in front.
 */
export const activityLogTexts = {
  activity_log: {
    snooze_expired: {
      title: 'Die Nachricht wurde als offen markiert weil die Erinnerung abgelaufen ist',
    },
    snooze_created: {
      defaults: '{0} hat den Chat auf Später verschoben bis zum {1}',
      currentUser: 'Du hast den Chat auf Später verschoben bis zum {0}',
    },
    snooze_updated: {
      defaults: '{0} hat die Erinnerung für den Chat auf den {1} aktualisiert',
      currentUser: 'Du hast die Erinnerung für den Chat auf den {0} aktualisiert',
    },
    snooze_deleted_by_user: {
      defaults: '{0} hat den Chat aus Später als Offen markiert',
      currentUser: 'Du hast den Chat aus Später als Offen markiert',
    },
    snooze_deleted_by_new_message: {
      title: 'Eine neue Nachricht vom Kontakt hat den Chat automatisch von Später zu Offen verschoben',
    },
    livechat: {
      title:
        'Eine neue Live Chat Session wurde\ngestartet. Der Kontakt sieht die oben\nstehenden Nachrichten nicht mehr.',
    },
    status: {
      to_open: 'den Chat als Offen markiert',
      to_done: 'den Chat als Erledigt markiert',
      to_spam: 'den Chat als Spam markiert',
      to_trash: 'den Chat in den Papierkorb geschoben',
      to_snooze: 'den Chat in Später zurückgestellt',
    },
    inbox: {
      title: 'den Chat von\n{0} zu {1} verschoben',
    },
    labels: {
      modal: {
        title: 'Labels',
      },
      added: {
        single: 'das Label {0} hinzugefügt',
        double: 'das Label [@{0} und {1}] hinzugefügt',
        multiple: 'das Label [@{0} und {1} weitere] hinzugefügt',
      },
      removed: {
        single: 'das Label {0} entfernt',
        double: 'das Label [@{0} und {1}] entfernt',
        multiple: 'das Label [@{0} und {1} weitere] entfernt',
      },
      clear: {
        title: 'alle Labels entfernt',
      },
    },
    assignees: {
      modal: {
        title: 'Mitarbeiter',
      },
      self: 'dir',
      someone_self: 'dich',
      added: {
        single: '{0} den Chat zugewiesen',
        double: '[@{0} und {1}] den Chat zugewiesen',
        multiple: '[@{0} und {1} weitere] den Chat zugewiesen',
      },
      removed: {
        single: '{0} von dem Chat entfernt',
        double: '[@{0} und {1}] von dem Chat entfernt',
        multiple: '[@{0} und {1} weitere] von dem Chat entfernt',
      },
      clear: {
        title: 'alle Personen entfernt',
      },
    },
  },
};
