/*
 * Italian wording for the team chat: direct messages, groups, discussion threads, shared media,
 * and the dialogs for leaving or deleting a group. The texts sit under two top-level keys,
 * teamchat and teamChat, which differ in one capital letter and hold different entries. A lookup
 * has to use the exact spelling, because property names are case-sensitive and the two blocks are
 * not merged. Numbered slots such as {0} mark where a name, count or date goes. The German table
 * supplies the required shape as a type and is gone after compilation.
 */
import type { teamChatTexts as german } from '../de/teamChat';

/**
 * Slots count from {0}, and their order carries meaning: in creationInfo {0} is the creator and
 * {1} the date. Counts come in two forms: unreadMessage has a fixed 1, while unreadMessages with 5
 * gives "5 messaggi da leggere". The joined and left lines put the name after a colon, so no verb
 * has to agree with its gender, and each ends in a line break that belongs to the text. The leave
 * warning says "if the group is closed", so one text serves open and closed groups. Curly
 * apostrophes, as in "un’altra", need no escaping; a straight one would end the string.
 */
export const teamChatTexts: typeof german = {
  teamchat: {
    directs: {
      title: 'Messaggi diretti',
      empty: {
        title: 'Ancora nessun messaggio diretto',
        description: 'Non hai ancora scritto ai tuoi colleghi.',
        action: 'Nuovo messaggio',
      },
      with_self: '(Tu)',
    },
    threads: {
      title: 'Tutte le discussioni',
      empty: {
        title: 'Ancora nessuna discussione',
        description: 'Appena qualcuno avvia una discussione, la trovi qui.',
      },
      direct: 'Chat diretta con {0}',
      group: '{0} • {1}',
      more: 'Mostra altre risposte ({0})',
      mark_all_as_read: 'Segna tutto come letto',
    },
    thread: {
      title: 'Discussione',
      description: '{0} • {1}',
      answers: 'risposte',
      answer: 'risposta',
      new: 'nuova/nuove',
    },
    chat: {
      controller: {
        placeholder: 'Messaggio per {0}',
        threadPlaceholder: 'Rispondi nella discussione…',
      },
      direct: {
        placeholder: 'Scrivi un messaggio a {0} per iniziare la chat.',
      },
      banners: {
        deletedMember: {
          title: 'Questo utente non fa più parte dell’area di lavoro',
          description: 'Non puoi più scrivergli perché ha lasciato la tua area di lavoro.',
        },
        unreadMessage: '1 messaggio da leggere',
        unreadMessages: '{0} messaggi da leggere',
      },
      timeline: {
        logs: {
          joined: 'Ingresso nel gruppo: {0}\n',
          left: 'Uscita dal gruppo: {0}\n',
        },
        deletedThreadParent: 'Questo messaggio è stato eliminato',
        edited: '(Modificato)',
      },
    },
    overview: {
      title: 'Chat del team',
      categories: {
        directs: 'Messaggi diretti',
        groups: 'Gruppi',
        threads: 'Discussioni',
        unread: 'Messaggi da leggere',
      },
    },
    about: {
      title: 'Info sul gruppo',
      actions: {
        general: {
          title: 'Generali',
          name: 'Nome e descrizione',
          members: 'Utenti',
          privacy: 'Privacy',
        },
        info: {
          title: 'Contenuti condivisi',
          attachments: 'Foto, video e file',
        },
        actions: {
          title: 'Azioni',
          leave: 'Esci dal gruppo',
          delete: 'Elimina gruppo',
          mute: 'Disattiva notifiche',
          unmute: 'Riattiva notifiche',
        },
      },
    },
    transferOwnership: {
      title: 'Scegli un nuovo proprietario',
      info: 'Ogni gruppo ha bisogno di un proprietario. Prima di uscire, scegli chi prenderà il tuo posto.',
    },
    media: {
      title: 'Foto, video e file',
      empty: {
        title: 'Ancora niente di condiviso',
        description: 'Appena qualcuno condivide qui una foto, un video o un file, lo trovi in questo elenco.',
      },
    },
    privacy: {
      title: 'Privacy',
      actions: {
        title: 'Gruppo chiuso',
        description: 'Solo gli utenti invitati possono entrare in questo gruppo.',
        alert: {
          title: 'Vuoi cambiare chi può entrare?',
          description: 'La modifica vale subito per tutti.',
          ok: 'Cambia',
          cancel: 'Annulla',
        },
      },
    },
    delete: {
      alert: {
        title: 'Elimina gruppo',
        description: 'Vuoi davvero eliminare il gruppo “{0}”? Questa azione non può essere annullata.',
        ok: 'Elimina gruppo',
        cancel: 'Annulla',
      },
    },
    leave: {
      alert: {
        title: 'Esci dal gruppo',
        description:
          'Vuoi davvero uscire dal gruppo “{0}”? Se il gruppo è chiuso, per rientrare ti servirà un nuovo invito.',
        ok: 'Esci dal gruppo',
        cancel: 'Annulla',
      },
    },
    information: {
      title: 'Nome e descrizione',
      save: 'Salva',
      actions: {
        name: {
          title: 'Nome',
          helper: '',
          placeholder: '',
          empty: 'Inserisci un nome',
        },
        description: {
          title: 'Descrizione',
          helper: '(facoltativo)',
          placeholder: 'Di cosa si parla in questo gruppo?',
          empty: '',
        },
      },
    },
    members: {
      title: 'Utenti ({0})',
      actions: {
        add: {
          title: 'Aggiungi',
        },
      },
    },
    invite_members: {
      title: 'Aggiungi utenti',
      search: {
        placeholder: 'Cerca utenti',
      },
      empty: {
        title: 'Nessun risultato',
        description: 'Non abbiamo trovato questo utente.',
      },
      save: 'Salva',
    },
    join_group: {
      title: 'Entra nel gruppo {0}',
      button: 'Entra',
    },
    new_message: {
      placeholder: 'Cerca un gruppo o un utente',
    },
  },
  teamChat: {
    title: 'Chat del team',
    search: {
      image: 'Immagine',
      video: 'Video',
      document: 'File',
    },
    overview: {
      unread: 'Da leggere',
      unread_groups: 'Gruppi da leggere',
      groups: 'Gruppi',
      directs: 'Messaggi diretti',
      search: 'Cerca',
    },
    newChatModal: {
      title: 'Nuovo messaggio',
      users: 'Utenti',
      groups: 'Gruppi',
      join: 'Entra',
      empty: {
        category: 'Nessun risultato',
        title: 'Nessun risultato',
        description: 'Non abbiamo trovato nulla. Prova con un’altra ricerca.',
      },
    },
    groupInfo: {
      save: 'Salva',
      cancel: 'Annulla',
      empty_group_name: 'Inserisci un nome per il gruppo',
      creationInfo: 'Creato da {0} il {1}',
    },
    messageActionsModal: {
      title: 'Messaggio',
      forward: 'Condividi messaggio',
      back: 'Indietro',
      copy: 'Copia',
      download: 'Scarica',
      shareLink: 'Condividi link',
      openLink: 'Apri link',
      new: {
        edit: 'Modifica messaggio',
        thread: 'Rispondi nella discussione',
        copy: 'Copia messaggio',
        delete: 'Elimina messaggio',
      },
    },
    direct: {
      actionButton: 'Info sulla chat',
    },
    deleteGroupModal: {
      title: 'Vuoi davvero eliminare questo gruppo?',
    },
    leaveGroupModal: {
      title: 'Vuoi davvero uscire da questo gruppo?',
    },
    deleteMessage: 'Elimina messaggio',
  },
};
