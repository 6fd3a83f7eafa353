/**
 * Supplies the German texts for the chat among colleagues: direct messages, groups, threads, group
 * settings and the actions on a message. It exports two top-level keys, `teamchat` and `teamChat`,
 * that differ only in the case of one letter. JavaScript treats them as separate properties, so
 * both survive the spread into `de`, and a path with the wrong case reaches another group or
 * nothing. Some topics appear in both, such as the overview and the question before a group is
 * deleted, so a change of wording may be needed in each.
 */
export const teamChatTexts = {
  teamchat: {
    directs: {
      title: 'Direktnachrichten',
      empty: {
        title: 'Noch keine Direktnachrichten',
        description: 'Du hast noch keinen Chat mit deinen Kollegen begonnen.',
        action: 'Neue Nachricht',
      },
      with_self: '(Du)',
    },
    threads: {
      title: 'Alle Threads',
      empty: {
        title: 'Du hast noch keine Threads',
        description: 'Sobald jemand einen Thread startet, findest du ihn hier.',
      },
      direct: 'Direkte Unterhaltung mit {0}',
      group: '{0} • {1}',
      more: 'Zeige {0} weitere Antworten',
      mark_all_as_read: 'Alle als gelesen markieren',
    },
    thread: {
      title: 'Thread',
      description: '{0} • {1}',
      answers: 'Antworten',
      answer: 'Antwort',
      new: 'neue',
    },
    chat: {
      controller: {
        placeholder: 'Nachricht an {0}',
        threadPlaceholder: 'Im Thread antworten ...',
      },
      direct: {
        placeholder: 'Starte eine Unterhaltung mit {0}, indem du eine Nachricht schreibst.',
      },
      banners: {
        deletedMember: {
          title: 'Dieser Nutzer gehört nicht mehr zum Workspace',
          description: 'Du kannst diesem Nutzer nicht mehr schreiben, weil er nicht mehr Teil deines Workspace ist.',
        },
        unreadMessage: '1 ungelesene Nachricht',
        unreadMessages: '{0} ungelesene Nachrichten',
      },
      timeline: {
        logs: {
          joined: '{0} ist der Gruppe beigetreten\n',
          left: '{0} hat die Gruppe verlassen\n',
        },
        deletedThreadParent: 'Diese Nachricht wurde gelöscht',
        edited: '(Bearbeitet)',
      },
    },
    overview: {
      title: 'Team-Chat',
      categories: {
        directs: 'Direktnachrichten',
        groups: 'Gruppen',
        threads: 'Threads',
        unread: 'Ungelesene Nachrichten',
      },
    },
    about: {
      title: 'Über diese Gruppe',
      actions: {
        general: {
          title: 'Allgemein',
          name: 'Name & Beschreibung',
          members: 'Nutzer',
          privacy: 'Privatsphäre',
        },
        info: {
          title: 'Geteilt',
          attachments: 'Fotos, Videos & Dateien',
        },
        actions: {
          title: 'Aktionen',
          leave: 'Gruppe verlassen',
          delete: 'Gruppe löschen',
          mute: 'Stummschalten',
          unmute: 'Stummschaltung aufheben',
        },
      },
    },
    transferOwnership: {
      title: 'Neuen Besitzer wählen',
      info: 'Jede Gruppe braucht einen Besitzer. Wähle aus, wer die Gruppe von dir übernimmt, bevor du sie verlässt.',
    },
    media: {
      title: 'Fotos, Videos & Dateien',
      empty: {
        title: 'Noch nichts geteilt',
        description: 'Sobald hier jemand ein Foto, ein Video oder eine Datei teilt, findest du sie in dieser Liste.',
      },
    },
    privacy: {
      title: 'Privatsphäre',
      actions: {
        title: 'Geschlossene Gruppe',
        description: 'Nur eingeladene Nutzer können dieser Gruppe beitreten.',
        alert: {
          title: 'Möchtest du ändern, wer beitreten kann?',
          description: 'Die Änderung gilt sofort für alle.',
          ok: 'Ändern',
          cancel: 'Abbrechen',
        },
      },
    },
    delete: {
      alert: {
        title: 'Gruppe löschen',
        description:
          'Bist du sicher, dass du die Gruppe "{0}" löschen möchtest? Das kann nicht rückgängig gemacht werden.',
        ok: 'Gruppe löschen',
        cancel: 'Abbrechen',
      },
    },
    leave: {
      alert: {
        title: 'Gruppe verlassen',
        description:
          'Bist du sicher, dass du die Gruppe "{0}" verlassen möchtest? Bei geschlossenen Gruppen ist eine erneute Einladung erforderlich, um wieder Zugang zu erhalten.',
        ok: 'Gruppe verlassen',
        cancel: 'Abbrechen',
      },
    },
    information: {
      title: 'Name & Beschreibung',
      save: 'Speichern',
      actions: {
        name: {
          title: 'Name',
          helper: '',
          placeholder: '',
          empty: 'Bitte gib einen Namen ein',
        },
        description: {
          title: 'Beschreibung',
          helper: '(optional)',
          placeholder: 'Worum geht es in dieser Gruppe?',
          empty: '',
        },
      },
    },
    members: {
      title: 'Nutzer ({0})',
      actions: {
        add: {
          title: 'Hinzufügen',
        },
      },
    },
    invite_members: {
      title: 'Nutzer hinzufügen',
      search: {
        placeholder: 'Nutzer suchen',
      },
      empty: {
        title: 'Kein Suchergebnis',
        description: 'Diesen Nutzer haben wir leider nicht gefunden.',
      },
      save: 'Speichern',
    },
    join_group: {
      title: 'Jetzt beitreten: {0}',
      button: 'Beitreten',
    },
    new_message: {
      placeholder: 'Gruppe oder Nutzer suchen',
    },
  },
  teamChat: {
    title: 'Team-Chat',
    search: {
      image: 'Bild',
      video: 'Video',
      document: 'Datei',
    },
    overview: {
      unread: 'Ungelesen',
      unread_groups: 'Ungelesene Gruppen',
      groups: 'Gruppen',
      directs: 'Direktnachrichten',
      search: 'Suchen',
    },
    newChatModal: {
      title: 'Neue Nachricht',
      users: 'Nutzer',
      groups: 'Gruppen',
      join: 'Beitreten',
      empty: {
        category: 'Nichts gefunden',
        title: 'Kein Suchergebnis',
        description: 'Das haben wir leider nicht gefunden. Versuch es noch einmal!',
      },
    },
    groupInfo: {
      save: 'Speichern',
      cancel: 'Abbrechen',
      empty_group_name: 'Bitte gib einen Gruppennamen ein',
      creationInfo: 'Erstellt von {0} am {1}',
    },
    messageActionsModal: {
      title: 'Nachricht',
      forward: 'Nachricht teilen',
      back: 'Zurück',
      copy: 'Kopieren',
      download: 'Herunterladen',
      shareLink: 'Link teilen',
      openLink: 'Link öffnen',
      new: {
        edit: 'Nachricht bearbeiten',
        thread: 'Im Thread antworten',
        copy: 'Nachricht kopieren',
        delete: 'Nachricht löschen',
      },
    },
    direct: {
      actionButton: 'Über diesen Chat',
    },
    deleteGroupModal: {
      title: 'Möchtest du diese Gruppe wirklich löschen?',
    },
    leaveGroupModal: {
      title: 'Möchtest du diese Gruppe wirklich verlassen?',
    },
    deleteMessage: 'Nachricht löschen',
  },
};
