/*
 * French wording for the conversation screen: the message timeline, the input field, template and
 * file pickers, warning banners, confirmation dialogs and the time left to reply. Some texts exist
 * more than once under nested and flat keys; "Écrire un message", for example, stands in
 * controller.placeholder, placeholder and messagePlaceholder. Each key is looked up by its own
 * path, so changing one leaves the others as they were. Several entries are fragments to be shown
 * beside other text, such as "via", "écrit…" and "écrivent…", and they stay in lower case for that
 * reason.
 */
import type { conversationTexts as german } from '../de/conversation';

/**
 * Reply countdowns have a fixed key for one and a counted key for more: hourLeft reads "1 heure",
 * while hoursLeft with 5 gives "5 h pour répondre". Attachment counts differ by group:
 * email.attachments_count contains the digit 1, but email_attachments.one still expects the number
 * in {0}. In no_connection, title and description both need the channel name. The greeting in
 * controller_quick_message ends in a space so that typing can continue right after the comma. The
 * 30 days in the trash dialog and the 24 hours in messageTimeoutTitle are plain text and control
 * no timing.
 */
export const conversationTexts: typeof german = {
  conversation: {
    timeline: {
      controller_reply_to_message: {
        media: {
          photo: 'Image',
          video: 'Vidéo',
          audio: 'Audio',
        },
      },
      controller_quick_message: {
        trigger: 'Espace',
        message: 'Bonjour {0}, ',
      },
      voice_message: {
        transcription: 'Transcription',
      },
      message_quick_actions: {
        resend: 'Renvoyer',
        delete: 'Supprimer le message',
        copy: 'Copier le message',
        share_in_teamchat: 'Partager dans le chat d’équipe',
        open_link: 'Ouvrir le lien',
        copy_link: 'Copier le lien',
        select_text: 'Sélectionner le texte',
        reply: 'Répondre',
      },
      email: {
        attachments_count: '1 pièce jointe',
        attachments_count_plural: '{0} pièces jointes',
        failed_to_send: {
          title: 'Le message n’a pas pu être envoyé.',
          retry: 'Réessayer',
        },
      },
      usual: {
        forwarded: 'Transféré',
        failed_to_send: {
          title: 'Le message n’a pas pu être envoyé.',
        },
      },
      not_supported: {
        title: 'Ce type de message n’est pas pris en charge.',
      },
      senders: {
        automated_message: 'Message automatique',
        user_echo: 'Message externe via Facebook Messenger',
        zapier: 'Intégration Zapier',
        public_api: 'API Corvaline',
        campaign: 'Campagne',
        workflow: 'Automatisation',
        make: 'Make',
      },
      template_buttons: {
        title: 'Tout afficher',
        bottom_sheet: {
          title: 'Aperçu des boutons',
          description: 'Retrouvez ici tous les boutons de votre modèle',
        },
      },
    },
    whats_app_template_options_preview: {
      title: 'Voir les options',
    },
    controller: {
      placeholder: 'Écrire un message',
      placeholder_whats_app: 'Choisir un modèle WhatsApp',
      placeholder_note: 'Écrire une note',
      template: 'Modèle',
      chat: 'Message',
      note: 'Note',
      quick_actions: {
        quick_commands: 'Commandes rapides',
        giphy: 'Giphy',
        reviews: 'Avis',
        workflows: 'Automatisations',
      },
    },
    corvaline_attachments: {
      title: 'Choisir un fichier',
      select: 'Choisir',
      search: 'Rechercher',
      empty: {
        title: 'Aucun résultat',
        description: 'Nous n’avons pas trouvé ce fichier. Essayez une autre recherche.',
      },
    },
    manual_workflows: {
      title: 'Automatisations',
      active: 'Active',
      empty: {
        title: 'Aucune automatisation trouvée',
        description: 'Ce contact n’a encore suivi aucune automatisation.',
      },
    },
    select_template: {
      title: 'Modèles',
      search: 'Rechercher',
      whats_app: 'Modèles WhatsApp',
      empty: {
        title: 'Aucun résultat',
        description: 'Nous n’avons pas trouvé ce modèle.',
      },
    },
    compose_template: {
      preview: {
        title: 'Aperçu',
        select: 'Choisir',
      },
      compose: {
        title: 'Aperçu',
        send: 'Envoyer',
        review_config: 'Choisir un profil d’avis',
        media: {
          image: 'Importer une image',
          video: 'Importer une vidéo',
          document: 'Importer un fichier PDF',
        },
        select_media: {
          images: 'Choisir dans la photothèque',
          videos: 'Choisir dans la photothèque',
          files: 'Choisir dans les fichiers',
          corvaline: 'Choisir un fichier Corvaline',
          camera: {
            image: 'Prendre une photo',
            video: 'Filmer une vidéo',
          },
        },
        errors: {
          not_filled_variables: 'Veuillez remplir les variables du texte.',
          not_selected_media_file: 'Veuillez choisir un fichier.',
        },
      },
    },
    banners: {
      use_template: {
        title: 'Écrivez à ce contact avec un modèle WhatsApp',
        description: 'Le délai pour écrire à ce contact sans modèle est dépassé.',
      },
      workflow_running: {
        title: 'Une automatisation est en cours ici',
        description: 'Touchez ici pour en savoir plus',
      },
      no_connection: {
        title: 'Connexion à {0} perdue',
        description: 'Veuillez reconnecter {0} pour pouvoir écrire.',
      },
      enforce_nylas_migration: {
        title: 'Ce canal a perdu la connexion',
        description: 'Veuillez le reconnecter pour pouvoir envoyer des messages.',
      },
      nylas_v2: {
        title: 'Poursuivez vos échanges dans une nouvelle conversation',
        description:
          'Nous avons mis à jour votre canal e-mail en arrière-plan. Veuillez poursuivre vos échanges dans une nouvelle conversation Corvaline.',
      },
    },
    select_gif: {
      title: 'Choisir',
      search: 'Rechercher',
      empty: {
        title: 'Aucun résultat',
        description: 'Nous n’avons pas trouvé ce GIF.',
      },
    },
    delete_contact: {
      title: 'Voulez-vous vraiment supprimer le contact ?',
      description: 'Un contact supprimé ne peut pas être récupéré.',
      delete: 'Supprimer',
    },
    move_conversation_to_trash: {
      title: 'Voulez-vous vraiment mettre la conversation à la corbeille ?',
      description: 'La conversation sera mise à la corbeille, puis supprimée automatiquement au bout de 30 jours.',
      move: 'Mettre à la corbeille',
    },
    delete_conversation: {
      title: 'Voulez-vous vraiment supprimer la conversation ?',
      description: 'Une conversation supprimée ne peut pas être récupérée.',
      delete: 'Supprimer la conversation',
    },
    placeholder: 'Écrire un message',
    note_placeholder: 'Écrire une note',
    note: 'Note',
    closed_reasons: {
      timeout_fb: 'Le délai de réponse sur\nFacebook Messenger est dépassé.',
      channel_removed: 'Ce canal a été retiré. Vous ne pouvez plus répondre ici.',
      connection_error: 'Erreur de connexion : veuillez ajouter de nouveau ce canal à Corvaline.',
    },
    sendAttachment: 'Envoyer la pièce jointe',
    mail: 'E-mail',
    sms: 'SMS',
    messagePlaceholder: 'Écrire un message',
    closedWhatsAppPlaceholder: 'Choisir un modèle WhatsApp',
    attachment: 'Pièce jointe',
    rate: 'Demander un avis',
    image: 'Image',
    changeSubject: 'Modifier l’objet',
    subject: 'Objet',
    noSubject: 'sans objet',
    rateContent: 'Comment s’est passée votre expérience ? Votre avis nous ferait très plaisir !',
    emptySubject: 'Voulez-vous vraiment continuer sans objet ?',
    conversationExpired: 'Cette conversation a expiré',
    conversationDetailsHeaderEmail: 'Afficher les détails',
    actionButton: 'Action',
    reply: 'Répondre',
    minuteLeft: '1 minute pour répondre',
    minutesLeft: '{0} min pour répondre',
    hourLeft: '1 heure pour répondre',
    hoursLeft: '{0} h pour répondre',
    dayLeft: '1 jour pour répondre',
    daysLeft: '{0} j pour répondre',
    closedConversation: 'Conversation fermée',
    lessThanMinute: 'Moins de 1 minute pour répondre',
    messageTimeoutTitle: 'Limite de 24 heures atteinte sur {0}.',
    providerPrefix: 'via',
    closedConversationPageDeletedTitle: 'Page Facebook retirée',
    closedConversationPageDeletedDesc:
      'La page Facebook liée à cette conversation a été retirée de Corvaline. Veuillez l’ajouter de nouveau.',
    typingSingle: 'écrit…',
    typingMultiple: 'écrivent…',
    jumpToConversation: 'Voir la conversation',
    email_attachments: {
      one: '{0} pièce jointe',
      multiple: '{0} pièces jointes',
    },
    sending_error: 'Le message n’a pas pu être envoyé.',
    send_again: 'Renvoyer',
  },
};
