/*
 * Supplies the French wording of the team chat in two top-level branches, teamchat and teamChat.
 * Their names differ only in case, and as property names are case sensitive they stay separate:
 * overview exists in both, with different keys beneath it. The strings are constants, and numbered
 * slots such as {0} and {1} mark where a value has to be put in before display. The German table
 * serves as the type that fixes the key structure, so a renamed key has to change in both
 * languages, while the number and order of slots are left unchecked.
 */
import type { teamChatTexts as german } from '../de/teamChat';

/**
 * Slot order carries meaning: in groupInfo.creationInfo, Ana for {0} and 3 mai for {1} give "Créé
 * par Ana le 3 mai", and swapping them puts the date where the person belongs. Singular and plural
 * are separate keys: banners.unreadMessage has its 1 written in and needs no value, while
 * unreadMessages with 5 reads "5 messages non lus". The joined and left logs put the name after a
 * colon, so nothing has to agree with its gender, and their closing \n is part of the text.
 * thread.answer and thread.answers are bare nouns with no slot for a count.
 */
export const teamChatTexts: typeof german = {
  teamchat: {
    directs: {
      title: 'Messages directs',
      empty: {
        title: 'Aucun message direct pour le moment',
        description: 'Vous n’avez pas encore écrit à vos collègues.',
        action: 'Nouveau message',
      },
      with_self: '(Vous)',
    },
    threads: {
      title: 'Tous les fils',
      empty: {
        title: 'Aucun fil pour le moment',
        description: 'Dès que quelqu’un lance un fil, vous le retrouvez ici.',
      },
      direct: 'Discussion directe avec {0}',
      group: '{0} • {1}',
      more: 'Voir plus de réponses ({0})',
      mark_all_as_read: 'Tout marquer comme lu',
    },
    thread: {
      title: 'Fil de discussion',
      description: '{0} • {1}',
      answers: 'réponses',
      answer: 'réponse',
      new: 'nouvelle/nouvelles',
    },
    chat: {
      controller: {
        placeholder: 'Message à {0}',
        threadPlaceholder: 'Répondre dans le fil…',
      },
      direct: {
        placeholder: 'Envoyez un premier message à {0} pour lancer la discussion.',
      },
      banners: {
        deletedMember: {
          title: 'Cet utilisateur ne fait plus partie de l’espace de travail',
          description: 'Vous ne pouvez plus lui écrire, car il a quitté votre espace de travail.',
        },
        unreadMessage: '1 message non lu',
        unreadMessages: '{0} messages non lus',
      },
      timeline: {
        logs: {
          joined: 'Arrivée dans le groupe : {0}\n',
          left: 'Départ du groupe : {0}\n',
        },
        deletedThreadParent: 'Ce message a été supprimé',
        edited: '(Modifié)',
      },
    },
    overview: {
      title: 'Chat d’équipe',
      categories: {
        directs: 'Messages directs',
        groups: 'Groupes',
        threads: 'Fils de discussion',
        unread: 'Messages non lus',
      },
    },
    about: {
      title: 'À propos de ce groupe',
      actions: {
        general: {
          title: 'Général',
          name: 'Nom et description',
          members: 'Utilisateurs',
          privacy: 'Confidentialité',
        },
        info: {
          title: 'Partagé',
          attachments: 'Photos, vidéos et fichiers',
        },
        actions: {
          title: 'Actions',
          leave: 'Quitter le groupe',
          delete: 'Supprimer le groupe',
          mute: 'Couper les notifications',
          unmute: 'Réactiver les notifications',
        },
      },
    },
    transferOwnership: {
      title: 'Choisir un nouveau propriétaire',
      info: 'Chaque groupe a besoin d’un propriétaire. Choisissez qui prend le relais avant de partir.',
    },
    media: {
      title: 'Photos, vidéos et fichiers',
      empty: {
        title: 'Rien de partagé pour le moment',
        description:
          'Dès que quelqu’un partage une photo, une vidéo ou un fichier ici, vous le retrouvez dans cette liste.',
      },
    },
    privacy: {
      title: 'Confidentialité',
      actions: {
        title: 'Groupe fermé',
        description: 'Seuls les utilisateurs invités peuvent rejoindre ce groupe.',
        alert: {
          title: 'Modifier qui peut rejoindre le groupe ?',
          description: 'Le changement s’applique immédiatement à tout le monde.',
          ok: 'Modifier',
          cancel: 'Annuler',
        },
      },
    },
    delete: {
      alert: {
        title: 'Supprimer le groupe',
        description: 'Voulez-vous vraiment supprimer le groupe « {0} » ? Cette action est irréversible.',
        ok: 'Supprimer le groupe',
        cancel: 'Annuler',
      },
    },
    leave: {
      alert: {
        title: 'Quitter le groupe',
        description:
          'Voulez-vous vraiment quitter le groupe « {0} » ? Si le groupe est fermé, il vous faudra une nouvelle invitation pour y revenir.',
        ok: 'Quitter le groupe',
        cancel: 'Annuler',
      },
    },
    information: {
      title: 'Nom et description',
      save: 'Enregistrer',
      actions: {
        name: {
          title: 'Nom',
          helper: '',
          placeholder: '',
          empty: 'Veuillez saisir un nom',
        },
        description: {
          title: 'Description',
          helper: '(facultatif)',
          placeholder: 'De quoi parle ce groupe ?',
          empty: '',
        },
      },
    },
    members: {
      title: 'Utilisateurs ({0})',
      actions: {
        add: {
          title: 'Ajouter',
        },
      },
    },
    invite_members: {
      title: 'Ajouter des utilisateurs',
      search: {
        placeholder: 'Rechercher un utilisateur',
      },
      empty: {
        title: 'Aucun résultat',
        description: 'Nous n’avons pas trouvé cet utilisateur.',
      },
      save: 'Enregistrer',
    },
    join_group: {
      title: 'Rejoindre le groupe {0}',
      button: 'Rejoindre',
    },
    new_message: {
      placeholder: 'Rechercher un groupe ou un utilisateur',
    },
  },
  teamChat: {
    title: 'Chat d’équipe',
    search: {
      image: 'Image',
      video: 'Vidéo',
      document: 'Fichier',
    },
    overview: {
      unread: 'Non lus',
      unread_groups: 'Groupes non lus',
      groups: 'Groupes',
      directs: 'Messages directs',
      search: 'Rechercher',
    },
    newChatModal: {
      title: 'Nouveau message',
      users: 'Utilisateurs',
      groups: 'Groupes',
      join: 'Rejoindre',
      empty: {
        category: 'Aucun résultat',
        title: 'Aucun résultat',
        description: 'Nous n’avons rien trouvé. Essayez une autre recherche.',
      },
    },
    groupInfo: {
      save: 'Enregistrer',
      cancel: 'Annuler',
      empty_group_name: 'Veuillez saisir un nom de groupe',
      creationInfo: 'Créé par {0} le {1}',
    },
    messageActionsModal: {
      title: 'Message',
      forward: 'Partager le message',
      back: 'Retour',
      copy: 'Copier',
      download: 'Télécharger',
      shareLink: 'Partager le lien',
      openLink: 'Ouvrir le lien',
      new: {
        edit: 'Modifier le message',
        thread: 'Répondre dans le fil',
        copy: 'Copier le message',
        delete: 'Supprimer le message',
      },
    },
    direct: {
      actionButton: 'À propos de cette discussion',
    },
    deleteGroupModal: {
      title: 'Voulez-vous vraiment supprimer ce groupe ?',
    },
    leaveGroupModal: {
      title: 'Voulez-vous vraiment quitter ce groupe ?',
    },
    deleteMessage: 'Supprimer le message',
  },
};
