/**
 * Supplies the German texts for reporting a problem, for the state of notifications and for the
 * headings of incoming ones. Its top-level keys `bug_report`, `notifications` and
 * `notificationsModal` are spread into `de`. The name `notifications` occurs at two levels: inside
 * `bug_report` it is a category of problem, at the top it holds the texts about switching
 * notifications on and off. A path must therefore start at the right level.
 */
export const supportTexts = {
  bug_report: {
    success: 'Danke! Dein Bericht ist bei uns angekommen.',
    placeholders: {
      title: 'z. B. Nachrichten lassen sich nicht senden',
      description: 'Bitte beschreibe dein Problem möglichst genau',
      category: 'Auswählen',
      attachment: 'Bilder oder\nVideos hochladen',
    },
    select_all: 'Alle auswählen',
    title: 'Titel',
    description: 'Beschreibung',
    descriptionLength: 'mindestens 80 Zeichen',
    category: 'Kategorie',
    modal_category: 'Kategorie wählen',
    attachment: 'Hochladen',
    attachments: {
      title: 'Anhang hochladen',
      helper: '(optional)',
      description: 'Mit einem Bild oder Video des Problems können wir dir schneller helfen.',
    },
    category_select: {
      title: 'Kategorie wählen',
    },
    errors: {
      empty: 'Bitte fülle dieses Feld aus',
      min_description_length: 'Bitte gib mindestens 80 Zeichen ein',
    },
    sending_messages: {
      title: 'Nachrichten empfangen & senden',
      label: 'Welche Kanäle sind betroffen?',
      modal_title: 'Kanal auswählen',
    },
    contacts_import: {
      title: 'Kontaktimport',
    },
    adding_channels: {
      title: 'Kanäle einrichten',
      label: 'Welche Kanäle sind betroffen?',
      modal_title: 'Kanal auswählen',
    },
    reviews: {
      title: 'Bewertungen',
    },
    other: {
      title: 'Sonstiges',
    },
    notifications: {
      title: 'Benachrichtigungen',
      user: 'Welche Nutzer sind betroffen?',
      modal_title: 'Nutzer auswählen',
      platform: 'Welche Benachrichtigungen sind betroffen?',
    },
    send: 'Fehler melden',
  },
  notifications: {
    do_not_disturb_mode: {
      title: 'Nicht stören',
      description: 'Schalte „Nicht stören“ ein, um alle Benachrichtigungen auszuschalten.',
    },
    new: {
      disabled_title: 'Push-Benachrichtigungen sind deaktiviert',
      disabled_description:
        'Aktiviere Push-Benachrichtigungen für Corvalines in den Einstellungen deines Handy, damit du keine Nachrichten mehr verpasst.',
      to_settings: 'Zu den Einstellungen',
      help: 'Ich brauche Hilfe',
    },
    subscription: {
      renew: 'Benachrichtige mich ...',
    },
    disabledTitle: 'Benachrichtigungen sind aus',
    notificationsDisabledDescription:
      'Corvaline verwendet Benachrichtigungen, um Sie über neue Nachrichten zu informieren. Gehen Sie bitte zu den Systemeinstellungen, um die Benachrichtigungen zu aktivieren.',
    goToSettings: 'Zu den Einstellungen',
    enabledTitle: 'Benachrichtigungen sind an',
    notificationsEnabledDescription:
      'Corvaline verwendet Benachrichtigungen, um Sie über neue Nachrichten zu informieren. Willst du sie wirklich deaktivieren?',
    local: {
      add_reaction: 'Reaktion hinzufügen: {0}',
    },
  },
  notificationsModal: {
    message: 'Neue Nachricht',
    assignee: 'Dir wurde eine Unterhaltung zugewiesen',
    mention: 'Du wurdest erwähnt',
    teamchat: {
      message: 'Neue Direktnachricht',
      group_message: 'Neue Nachricht in einer Gruppe',
    },
    review: 'Neue Bewertung',
    title: 'Posteingang',
    tcTitle: 'Team-Chat',
    reviewTitle: 'Bewertungen',
  },
};
