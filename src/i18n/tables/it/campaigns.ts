/*
 * Gives the Italian wording for scheduled campaigns, message templates, and the lists of drafts,
 * scheduled and sent messages. These are constant strings in a nested object, and values such as
 * names, counts and times enter through numbered slots. The German table acts as the type, so
 * adding or removing a key here alone does not compile. Each text has its own slot layout, which
 * the type does not describe.
 */
import type { campaignsTexts as german } from '../de/campaigns';

/**
 * confirm_send.description quotes the button label “Invia ora”, so it has to follow any change to
 * confirm_send.send. The timestamps variants differ in how many values they take: today and
 * yesterday use one, the time, while in_this_week and before use two. With lunedì and 9:30, the
 * draft text in_this_week reads "Modificata lunedì alle 9:30"; before adds "il", so its {0} must
 * be a date and not a weekday. The sent list has no verb and joins the two values with a comma.
 */
export const campaignsTexts: typeof german = {
  campaigns: {
    title: 'Campagne programmate',
    empty: {
      title: 'Al momento non hai campagne programmate',
      description: 'Quando programmi una campagna nell’app per computer, la trovi qui.',
    },
    creator: 'Creata da {0}',
    receivers: 'Destinatari: {0}',
    timestamp: 'Programmata per il {0}',
    actions: {
      change_time: 'Modifica l’ora di invio',
      send: 'Invia ora',
      delete: 'Elimina campagna',
    },
    confirm_send: {
      title: 'Vuoi inviare questa campagna ora?',
      description: 'Se tocchi “Invia ora”, la campagna parte subito per tutti i destinatari selezionati.',
      send: 'Invia ora',
      cancel: 'Annulla',
    },
  },
  campaigns_time_picker: {
    title: 'Modifica l’ora di invio',
    date: 'Data',
    time: 'Ora',
    save: 'Salva',
  },
  templates: {
    title: 'Modelli',
    allTemplates: 'Tutti i modelli',
    groups: 'Cartelle',
    whatsAppGroup: 'Modelli WhatsApp',
    search_placeholder: 'Cerca modelli',
    empty: {
      title: 'Ancora nessun modello',
      description: 'Nella nostra app web puoi creare modelli per i messaggi che scrivi spesso.',
    },
    search: {
      title: 'Nessun risultato',
      description: 'Non abbiamo trovato questo modello.',
    },
  },
  drafts: {
    title: 'Bozze e programmati',
    tabs: {
      drafts: 'Bozze',
      scheduled: 'Programmati',
      sent: 'Inviati',
    },
    draft_list_item: {
      attachments: '{0} file',
      timestamps: {
        today: 'Modificata alle {0}',
        yesterday: 'Modificata ieri alle {0}',
        in_this_week: 'Modificata {0} alle {1}',
        before: 'Modificata il {0} alle {1}',
      },
      quick_actions: {
        edit: 'Modifica',
        delete: 'Elimina',
      },
      confirm_delete_draft: {
        title: 'Vuoi davvero eliminare questa bozza?',
        description: 'Una bozza eliminata non può essere recuperata.',
        cta: 'Elimina',
      },
    },
    sent_messages_list: {
      date_divider_older: 'Messaggi inviati meno recenti',
    },
    sent_list_item: {
      unsupported: 'Messaggio non supportato',
      files: '{0} file',
      html: 'Email HTML',
      timestamps: {
        today: '{0}',
        yesterday: 'Ieri, {0}',
        in_this_week: '{0}, {1}',
        before: '{0}, {1}',
      },
    },
    empty_states: {
      drafts: {
        title: 'Scrivi un messaggio e invialo quando vuoi',
        description: 'Qui trovi tutte le tue bozze. Rivedile e inviale quando preferisci.',
        cta: 'Nuovo messaggio',
      },
      scheduled: {
        title: 'Presto disponibile: la programmazione dei messaggi',
        description: 'Programma i messaggi e inviali al momento giusto. La nostra nuova funzione arriva molto presto!',
        cta: 'Nuovo messaggio',
      },
      sent: {
        title: 'Non hai ancora inviato messaggi',
        description: 'Appena inizi a inviare messaggi, puoi rileggerli qui.',
        cta: 'Nuovo messaggio',
      },
    },
  },
};
