/*
 * Contains the Italian wording of the conversation view: the timeline, the message input, template
 * selection, warning banners, confirmation dialogs and the time left to reply. Everything sits
 * under the single key conversation, partly in nested groups and partly as flat keys. Some texts
 * occur in both forms, for example controller.placeholder and placeholder, and they are
 * independent strings, so changing one does not change the other. The German table supplies the
 * type and thereby the required keys. Choosing between singular and plural keys and filling the
 * slots is left to the code that reads the table.
 */
import type { conversationTexts as german } from '../de/conversation';

/**
 * Time left is split by unit and number: minuteLeft, hourLeft and dayLeft have the 1 written in,
 * while the plural keys take a number, so 5 in hoursLeft reads "5 h per rispondere".
 * email_attachments.one differs from timeline.email.attachments_count in that it still expects its
 * number through {0}. banners.no_connection uses {0} in title and description, so both need the
 * same channel name. controller_quick_message.message ends in a space after the comma, which keeps
 * following text apart from the greeting. typingSingle and typingMultiple lack a subject and need
 * names in front.
 */
export const conversationTexts: typeof german = {
  conversation: {
    timeline: {
      controller_reply_to_message: {
        media: {
          photo: 'Immagine',
          video: 'Video',
          audio: 'Audio',
        },
      },
      controller_quick_message: {
        trigger: 'Spazio',
        message: 'Ciao {0}, ',
      },
      voice_message: {
        transcription: 'Trascrizione',
      },
      message_quick_actions: {
        resend: 'Invia di nuovo',
        delete: 'Elimina messaggio',
        copy: 'Copia messaggio',
        share_in_teamchat: 'Condividi nella chat del team',
        open_link: 'Apri link',
        copy_link: 'Copia link',
        select_text: 'Seleziona testo',
        reply: 'Rispondi',
      },
      email: {
        attachments_count: '1 allegato',
        attachments_count_plural: '{0} allegati',
        failed_to_send: {
          title: 'Impossibile inviare il messaggio.',
          retry: 'Riprova',
        },
      },
      usual: {
        forwarded: 'Inoltrato',
        failed_to_send: {
          title: 'Impossibile inviare il messaggio.',
        },
      },
      not_supported: {
        title: 'Questo tipo di messaggio non è supportato.',
      },
      senders: {
        automated_message: 'Messaggio automatico',
        user_echo: 'Messaggio esterno tramite Facebook Messenger',
        zapier: 'Integrazione Zapier',
        public_api: 'API di Corvaline',
        campaign: 'Campagna',
        workflow: 'Automazione',
        make: 'Make',
      },
      template_buttons: {
        title: 'Mostra tutti',
        bottom_sheet: {
          title: 'Pulsanti del modello',
          description: 'Qui vedi tutti i pulsanti disponibili',
        },
      },
    },
    whats_app_template_options_preview: {
      title: 'Vedi opzioni',
    },
    controller: {
      placeholder: 'Scrivi un messaggio',
      placeholder_whats_app: 'Scegli un modello WhatsApp',
      placeholder_note: 'Scrivi una nota',
      template: 'Modello',
      chat: 'Messaggio',
      note: 'Nota',
      quick_actions: {
        quick_commands: 'Comandi rapidi',
        giphy: 'Giphy',
        reviews: 'Recensioni',
        workflows: 'Automazioni',
      },
    },
    corvaline_attachments: {
      title: 'Scegli un file',
      select: 'Scegli',
      search: 'Cerca',
      empty: {
        title: 'Nessun risultato',
        description: 'Non abbiamo trovato questo file. Prova con un’altra ricerca.',
      },
    },
    manual_workflows: {
      title: 'Automazioni',
      active: 'Attiva',
      empty: {
        title: 'Nessuna automazione trovata',
        description: 'Per questo contatto non è ancora partita nessuna automazione.',
      },
    },
    select_template: {
      title: 'Modelli',
      search: 'Cerca',
      whats_app: 'Modelli WhatsApp',
      empty: {
        title: 'Nessun risultato',
        description: 'Non abbiamo trovato questo modello.',
      },
    },
    compose_template: {
      preview: {
        title: 'Anteprima',
        select: 'Scegli',
      },
      compose: {
        title: 'Anteprima',
        send: 'Invia',
        review_config: 'Scegli un profilo recensioni',
        media: {
          image: 'Carica un’immagine',
          video: 'Carica un video',
          document: 'Carica un file PDF',
        },
        select_media: {
          images: 'Scegli dalla galleria',
          videos: 'Scegli dalla galleria',
          files: 'Scegli tra i file',
          corvaline: 'Scegli un file da Corvaline',
          camera: {
            image: 'Scatta una foto',
            video: 'Registra un video',
          },
        },
        errors: {
          not_filled_variables: 'Compila le variabili del testo.',
          not_selected_media_file: 'Scegli un file.',
        },
      },
    },
    banners: {
      use_template: {
        title: 'Scrivi a questo contatto con un modello WhatsApp',
        description: 'Il tempo per scrivere senza modello è scaduto.',
      },
      workflow_running: {
        title: 'Qui è in corso un’automazione',
        description: 'Tocca qui per saperne di più',
      },
      no_connection: {
        title: 'Connessione a {0} persa',
        description: 'Ricollega {0} per poter scrivere.',
      },
      enforce_nylas_migration: {
        title: 'Questo canale ha perso la connessione',
        description: 'Ricollegalo per poter inviare messaggi.',
      },
      nylas_v2: {
        title: 'Continua lo scambio di email in una nuova conversazione',
        description:
          'Abbiamo aggiornato il tuo canale email alla versione più recente. Continua lo scambio in una nuova conversazione di Corvaline.',
      },
    },
    select_gif: {
      title: 'Scegli',
      search: 'Cerca',
      empty: {
        title: 'Nessun risultato',
        description: 'Non abbiamo trovato questa GIF.',
      },
    },
    delete_contact: {
      title: 'Vuoi davvero eliminare il contatto?',
      description: 'Un contatto eliminato non può essere recuperato.',
      delete: 'Elimina',
    },
    move_conversation_to_trash: {
      title: 'Vuoi davvero spostare la conversazione nel cestino?',
      description: 'La conversazione verrà spostata nel cestino ed eliminata automaticamente dopo 30 giorni.',
      move: 'Sposta nel cestino',
    },
    delete_conversation: {
      title: 'Vuoi davvero eliminare la conversazione?',
      description: 'Una conversazione eliminata non può essere recuperata.',
      delete: 'Elimina conversazione',
    },
    placeholder: 'Scrivi un messaggio',
    note_placeholder: 'Scrivi una nota',
    note: 'Nota',
    closed_reasons: {
      timeout_fb: 'Il tempo per rispondere su\nFacebook Messenger è scaduto.',
      channel_removed: 'Questo canale è stato rimosso. Qui non puoi più rispondere.',
      connection_error: 'Errore di connessione: aggiungi di nuovo questo canale a Corvaline.',
    },
    sendAttachment: 'Invia allegato',
    mail: 'Email',
    sms: 'SMS',
    messagePlaceholder: 'Scrivi un messaggio',
    closedWhatsAppPlaceholder: 'Scegli un modello WhatsApp',
    attachment: 'Allegato',
    rate: 'Chiedi una recensione',
    image: 'Immagine',
    changeSubject: 'Modifica oggetto',
    subject: 'Oggetto',
    noSubject: 'nessun oggetto',
    rateContent: 'Com’è andata? Ci farebbe piacere ricevere la tua recensione!',
    emptySubject: 'Vuoi davvero continuare senza oggetto?',
    conversationExpired: 'Questa conversazione è scaduta',
    conversationDetailsHeaderEmail: 'Mostra dettagli',
    actionButton: 'Azione',
    reply: 'Rispondi',
    minuteLeft: '1 minuto per rispondere',
    minutesLeft: '{0} min per rispondere',
    hourLeft: '1 ora per rispondere',
    hoursLeft: '{0} h per rispondere',
    dayLeft: '1 giorno per rispondere',
    daysLeft: '{0} g per rispondere',
    closedConversation: 'Conversazione chiusa',
    lessThanMinute: 'Meno di 1 minuto per rispondere',
    messageTimeoutTitle: 'Limite di 24 ore raggiunto su {0}.',
    providerPrefix: 'via',
    closedConversationPageDeletedTitle: 'Pagina Facebook rimossa',
    closedConversationPageDeletedDesc:
      'La pagina Facebook di questa conversazione è stata rimossa da Corvaline. Aggiungila di nuovo.',
    typingSingle: 'sta scrivendo…',
    typingMultiple: 'stanno scrivendo…',
    jumpToConversation: 'Vai alla conversazione',
    email_attachments: {
      one: '{0} allegato',
      multiple: '{0} allegati',
    },
    sending_error: 'Impossibile inviare il messaggio.',
    send_again: 'Invia di nuovo',
  },
};
