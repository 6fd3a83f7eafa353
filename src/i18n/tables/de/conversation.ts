/**
 * Supplies the German texts for a conversation with a contact: the messages on the timeline, the
 * input area, the pickers for files, templates and GIFs, the banners and the confirmations before
 * deleting. Everything hangs under the one top-level key `conversation`, which `de` spreads in
 * after the inbox texts. Because the spread is shallow, a second `conversation` key in a later
 * table would replace all of this at once. Nested groups and flat keys stand side by side, and
 * readers address a text by its full path, so moving a key changes that path.
 */
export const conversationTexts = {
  conversation: {
    timeline: {
      controller_reply_to_message: {
        media: {
          photo: 'Bild',
          video: 'Video',
          audio: 'Audio',
        },
      },
      controller_quick_message: {
        trigger: 'Leertaste',
        message: 'Hi {0}, ',
      },
      voice_message: {
        transcription: 'Transkript',
      },
      message_quick_actions: {
        resend: 'Erneut senden',
        delete: 'Nachricht löschen',
        copy: 'Nachricht kopieren',
        share_in_teamchat: 'Im Team-Chat teilen',
        open_link: 'Link öffnen',
        copy_link: 'Link kopieren',
        select_text: 'Text auswählen',
        reply: 'Antworten',
      },
      email: {
        attachments_count: '1 Anhang',
        attachments_count_plural: '{0} Anhänge',
        failed_to_send: {
          title: 'Nachricht konnte nicht gesendet werden.',
          retry: 'Erneut versuchen',
        },
      },
      usual: {
        forwarded: 'Weitergeleitet',
        failed_to_send: {
          title: 'Nachricht konnte nicht gesendet werden.',
        },
      },
      not_supported: {
        title: 'Dieser Nachrichtentyp wird nicht unterstützt.',
      },
      senders: {
        automated_message: 'Automatische Nachricht',
        user_echo: 'Externe Nachricht über Facebook Messenger',
        zapier: 'Zapier-Integration',
        public_api: 'Corvaline API',
        campaign: 'Kampagne',
        workflow: 'Automationen',
        make: 'Make',
      },
      template_buttons: {
        title: 'Alle anzeigen',
        bottom_sheet: {
          title: 'Ansicht der Buttons',
          description: 'Hier siehst du alle Buttons deiner Vorlage',
        },
      },
    },
    whats_app_template_options_preview: {
      title: 'Optionen ansehen',
    },
    controller: {
      placeholder: 'Nachricht schreiben',
      placeholder_whats_app: 'WhatsApp-Vorlage auswählen',
      placeholder_note: 'Notiz schreiben',
      template: 'WhatsApp-Vorlage',
      chat: 'Chat',
      note: 'Notiz',
      quick_actions: {
        quick_commands: 'Schnellbefehle',
        giphy: 'Giphy',
        reviews: 'Bewertungen',
        workflows: 'Automationen',
      },
    },
    corvaline_attachments: {
      title: 'Datei auswählen',
      select: 'Auswählen',
      search: 'Suchen',
      empty: {
        title: 'Kein Suchergebnis',
        description: 'Diese Datei haben wir leider nicht gefunden. Versuch es noch einmal!',
      },
    },
    manual_workflows: {
      title: 'Automationen',
      active: 'Aktiv',
      empty: {
        title: 'Keine Automationen gefunden',
        description: 'Dieser Kontakt hat noch keine Automation durchlaufen.',
      },
    },
    select_template: {
      title: 'Vorlagen',
      search: 'Suchen',
      whats_app: 'WhatsApp-Vorlagen',
      empty: {
        title: 'Kein Suchergebnis',
        description: 'Diese Vorlage haben wir leider nicht gefunden.',
      },
    },
    compose_template: {
      preview: {
        title: 'Vorschau',
        select: 'Auswählen',
      },
      compose: {
        title: 'Vorschau',
        send: 'Senden',
        review_config: 'Bewertungsprofil auswählen',
        media: {
          image: 'Bild hochladen',
          video: 'Video hochladen',
          document: 'PDF-Datei hochladen',
        },
        select_media: {
          images: 'Aus der Mediathek auswählen',
          videos: 'Aus der Mediathek auswählen',
          files: 'Aus Dateien auswählen',
          corvaline: 'Aus Corvaline Dateien auswählen',
          camera: {
            image: 'Foto aufnehmen',
            video: 'Video aufnehmen',
          },
        },
        errors: {
          not_filled_variables: 'Bitte fülle die Textvariablen aus.',
          not_selected_media_file: 'Bitte wähle eine Datei aus.',
        },
      },
    },
    banners: {
      use_template: {
        title: 'Schreibe diesem Kontakt mit einer WhatsApp-Vorlage',
        description: 'Das Zeitfenster, in dem du ohne Vorlage schreiben kannst, ist abgelaufen.',
      },
      workflow_running: {
        title: 'Hier läuft gerade eine Automation',
        description: 'Tippe hier, um mehr zu erfahren',
      },
      no_connection: {
        title: 'Verbindung zu {0} verloren',
        description: 'Bitte verbinde {0} erneut, um schreiben zu können.',
      },
      enforce_nylas_migration: {
        title: 'Dieser Kanal hat die Verbindung verloren',
        description: 'Bitte verbinde ihn erneut, um Nachrichten senden zu können.',
      },
      nylas_v2: {
        title: 'Führe deinen E-Mail-Verlauf in einer Unterhaltung fort',
        description:
          'Wir haben im Hintergrund deinen E-Mail-Kanal auf den technisch neusten Stand gebracht. Bitte führe deinen Verlauf in einer neuen Unterhaltung in Corvaline fort.',
      },
    },
    select_gif: {
      title: 'Auswählen',
      search: 'Suchen',
      empty: {
        title: 'Kein Suchergebnis',
        description: 'Dieses GIF haben wir leider nicht gefunden.',
      },
    },
    delete_contact: {
      title: 'Möchtest du den Kontakt wirklich löschen?',
      description: 'Ein gelöschter Kontakt kann nicht wiederhergestellt werden.',
      delete: 'Löschen',
    },
    move_conversation_to_trash: {
      title: 'Möchtest du die Unterhaltung wirklich in den Papierkorb verschieben?',
      description: 'Die Unterhaltung wird in den Papierkorb verschoben und nach 30 Tagen automatisch gelöscht.',
      move: 'In den Papierkorb verschieben',
    },
    delete_conversation: {
      title: 'Möchtest du die Unterhaltung wirklich löschen?',
      description: 'Eine gelöschte Unterhaltung kann nicht wiederhergestellt werden.',
      delete: 'Unterhaltung löschen',
    },
    placeholder: 'Nachricht schreiben',
    note_placeholder: 'Notiz schreiben',
    note: 'Notiz',
    closed_reasons: {
      timeout_fb: 'Das Zeitfenster für Antworten im\nFacebook Messenger ist abgelaufen.',
      channel_removed: 'Dieser Kanal wurde entfernt. Du kannst hier nicht mehr antworten.',
      connection_error: 'Verbindungsfehler: Bitte fügen Sie diesen Kanal erneut zu Corvaline hinzu.',
    },
    sendAttachment: 'Anhang senden',
    mail: 'E-Mail',
    sms: 'SMS',
    messagePlaceholder: 'Nachricht schreiben',
    closedWhatsAppPlaceholder: 'WhatsApp-Vorlage auswählen',
    attachment: 'Anhang',
    rate: 'Um Bewertung bitten',
    image: 'Bild',
    changeSubject: 'Betreff ändern',
    subject: 'Betreff',
    noSubject: 'kein Betreff',
    rateContent: 'Wie waren wir? Wir freuen uns auf deine Bewertung!',
    emptySubject: 'Möchtest du wirklich keinen Betreff hinzufügen?',
    conversationExpired: 'Diese Unterhaltung ist abgelaufen',
    conversationDetailsHeaderEmail: 'Details anzeigen',
    actionButton: 'Aktion',
    reply: 'Antworten',
    minuteLeft: '1 Minute zum Antworten',
    minutesLeft: '{0} min zum Antworten',
    hourLeft: '1 Stunde zum Antworten',
    hoursLeft: '{0} h zum Antworten',
    dayLeft: '1 Tag zum Antworten',
    daysLeft: '{0} d zum Antworten',
    closedConversation: 'Unterhaltung geschlossen',
    lessThanMinute: 'Weniger als 1 Minute zum Antworten',
    messageTimeoutTitle: '24-Stunden-Limit bei {0} erreicht.',
    providerPrefix: 'via',
    closedConversationPageDeletedTitle: 'Facebook-Seite entfernt',
    closedConversationPageDeletedDesc:
      'Die Facebook Seite, über die die Unterhaltung stattgefunden hat wurde von Corvaline enfernt. Bitte fügen Sie diese wieder hinzu.',
    typingSingle: 'schreibt ...',
    typingMultiple: 'schreiben ...',
    jumpToConversation: 'Zur Unterhaltung',
    email_attachments: {
      one: '{0} Anhäng',
      multiple: '{0} Anhänge',
    },
    sending_error: 'Nachricht konnte nicht gesendet werden.',
    send_again: 'Erneut senden',
  },
};
