/*
 * Italian wording for the problem report form, the notification settings and the notices for
 * incoming events. It is plain data: the form's labels, hints and errors sit under one top-level
 * key, and the notification texts are split over two more. The German table is imported as a type
 * alone, so it sets the keys required here and adds nothing at run time.
 */
import type { supportTexts as german } from '../de/support';

/**
 * The type makes a missing or misspelled key fail to compile, but it does not compare the wording
 * or the {0} slots, so those need a check by hand. The minimum of 80 characters is written out in
 * both descriptionLength and errors.min_description_length; change the two together, and with them
 * whatever limit the form applies. In add_reaction, {0} takes the reaction itself. The assignee
 * text agrees with "conversazione", not with the reader, so it suits a user of either gender. The
 * \n in the attachment hint is a real line break.
 */
export const supportTexts: typeof german = {
  bug_report: {
    success: 'Grazie! Abbiamo ricevuto la tua segnalazione.',
    placeholders: {
      title: 'Es. non riesco a inviare messaggi',
      description: 'Descrivi il problema nel modo più preciso possibile',
      category: 'Scegli',
      attachment: 'Carica foto\no video',
    },
    select_all: 'Seleziona tutto',
    title: 'Titolo',
    description: 'Descrizione',
    descriptionLength: 'almeno 80 caratteri',
    category: 'Categoria',
    modal_category: 'Scegli una categoria',
    attachment: 'Carica',
    attachments: {
      title: 'Carica un allegato',
      helper: '(facoltativo)',
      description: 'Con una foto o un video del problema possiamo aiutarti più in fretta.',
    },
    category_select: {
      title: 'Scegli una categoria',
    },
    errors: {
      empty: 'Compila questo campo',
      min_description_length: 'Inserisci almeno 80 caratteri',
    },
    sending_messages: {
      title: 'Ricezione e invio di messaggi',
      label: 'Quali canali sono interessati?',
      modal_title: 'Scegli un canale',
    },
    contacts_import: {
      title: 'Importazione dei contatti',
    },
    adding_channels: {
      title: 'Configurazione dei canali',
      label: 'Quali canali sono interessati?',
      modal_title: 'Scegli un canale',
    },
    reviews: {
      title: 'Recensioni',
    },
    other: {
      title: 'Altro',
    },
    notifications: {
      title: 'Notifiche',
      user: 'Quali utenti sono interessati?',
      modal_title: 'Scegli un utente',
      platform: 'Quali notifiche sono interessate?',
    },
    send: 'Segnala un problema',
  },
  notifications: {
    do_not_disturb_mode: {
      title: 'Non disturbare',
      description: 'Attiva “Non disturbare” per silenziare tutte le notifiche.',
    },
    new: {
      disabled_title: 'Le notifiche push sono disattivate',
      disabled_description:
        'Attiva le notifiche push di Corvaline nelle impostazioni del telefono per non perderti più nessun messaggio.',
      to_settings: 'Vai alle impostazioni',
      help: 'Ho bisogno di aiuto',
    },
    subscription: {
      renew: 'Avvisami…',
    },
    disabledTitle: 'Notifiche disattivate',
    notificationsDisabledDescription:
      'Corvaline usa le notifiche per avvisarti dei nuovi messaggi. Attivale nelle impostazioni di sistema.',
    goToSettings: 'Vai alle impostazioni',
    enabledTitle: 'Notifiche attivate',
    notificationsEnabledDescription:
      'Corvaline usa le notifiche per avvisarti dei nuovi messaggi. Vuoi davvero disattivarle?',
    local: {
      add_reaction: 'Aggiungi reazione: {0}',
    },
  },
  notificationsModal: {
    message: 'Nuovo messaggio',
    assignee: 'Ti è stata assegnata una conversazione',
    mention: 'Qualcuno ti ha menzionato',
    teamchat: {
      message: 'Nuovo messaggio diretto',
      group_message: 'Nuovo messaggio in un gruppo',
    },
    review: 'Nuova recensione',
    title: 'In arrivo',
    tcTitle: 'Chat del team',
    reviewTitle: 'Recensioni',
  },
};
