/**
 * Supplies the German texts for planned campaigns, message templates and the lists of drafts,
 * scheduled and sent messages. `de` spreads this object last, so its top-level keys win over equal
 * ones from the other tables, and the whole group is replaced rather than merged. That matters for
 * general names such as `templates` and `drafts`. The texts hold only wording and numbered gaps;
 * which variant fits, for example by age of a draft, is decided by the code that reads them.
 */
export const campaignsTexts = {
  campaigns: {
    title: 'Geplante Kampagnen',
    empty: {
      title: 'Du hast zurzeit keine geplante Kampagne',
      description: 'Wenn du in der Desktop-App eine Kampagne planst, findest du sie hier.',
    },
    creator: 'Erstellt von {0}',
    receivers: '{0} Empfänger',
    timestamp: 'Geplant für {0}',
    actions: {
      change_time: 'Sendezeit ändern',
      send: 'Jetzt senden',
      delete: 'Kampagne löschen',
    },
    confirm_send: {
      title: 'Möchtest du diese Kampagne jetzt senden?',
      description: 'Wenn du auf „Jetzt senden“ tippst, geht die Kampagne sofort an alle ausgewählten Empfänger.',
      send: 'Jetzt senden',
      cancel: 'Abbrechen',
    },
  },
  campaigns_time_picker: {
    title: 'Sendezeit ändern',
    date: 'Datum',
    time: 'Uhrzeit',
    save: 'Speichern',
  },
  templates: {
    title: 'Vorlagen',
    allTemplates: 'Alle Vorlagen',
    groups: 'Ordner',
    whatsAppGroup: 'WhatsApp-Vorlagen',
    search_placeholder: 'Vorlagen suchen',
    empty: {
      title: 'Noch keine Vorlage erstellt',
      description: 'In unserer Webapp kannst du Vorlagen für Nachrichten erstellen, die du oft schreibst.',
    },
    search: {
      title: 'Kein Suchergebnis',
      description: 'Diese Vorlage haben wir leider nicht gefunden.',
    },
  },
  drafts: {
    title: 'Entwürfe & Geplant',
    tabs: {
      drafts: 'Entwürfe',
      scheduled: 'Geplant',
      sent: 'Gesendet',
    },
    draft_list_item: {
      attachments: '{0} Dateien',
      timestamps: {
        today: 'Zuletzt bearbeitet, {0} Uhr',
        yesterday: 'Zuletzt bearbeitet, gestern {0} Uhr',
        in_this_week: 'Zuletzt bearbeitet, {0} {1} Uhr',
        before: 'Zuletzt bearbeitet, {0} {1} Uhr',
      },
      quick_actions: {
        edit: 'Bearbeiten',
        delete: 'Löschen',
      },
      confirm_delete_draft: {
        title: 'Möchtest du diesen Entwurf wirklich löschen?',
        description: 'Ein gelöschter Entwurf kann nicht wiederhergestellt werden.',
        cta: 'Löschen',
      },
    },
    sent_messages_list: {
      date_divider_older: 'Ältere gesendete Nachrichten',
    },
    sent_list_item: {
      unsupported: 'Nachricht wird nicht unterstützt',
      files: '{0} Dateien',
      html: 'HTML-E-Mail',
      timestamps: {
        today: '{0} Uhr',
        yesterday: 'Gestern, {0} Uhr',
        in_this_week: '{0}, {1} Uhr',
        before: '{0}, {1} Uhr',
      },
    },
    empty_states: {
      drafts: {
        title: 'Schreibe eine Nachricht und sende sie, wenn du so weit bist',
        description: 'Hier findest du alle deine Entwürfe. Überarbeite und sende sie, wann immer du willst.',
        cta: 'Neue Nachricht',
      },
      scheduled: {
        title: 'Bald verfügbar: Nachrichten genau planen',
        description:
          'Plane Nachrichten und sende sie genau dann, wenn es am besten passt. Unsere neue Funktion macht es möglich. Sei gespannt!',
        cta: 'Neue Nachricht',
      },
      sent: {
        title: 'Du hast noch keine Nachrichten gesendet',
        description: 'Sobald du Nachrichten sendest, kannst du sie hier später nachlesen.',
        cta: 'Neue Nachricht',
      },
    },
  },
};
