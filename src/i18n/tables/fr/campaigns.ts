/*
 * French wording for scheduled campaigns, message templates, and the lists of drafts, scheduled
 * and sent messages. Times are phrased by age, with one pattern each for today, yesterday, this
 * week and earlier, and the code that picks the pattern must also supply the number of values it
 * expects. The German table supplies the type, which checks key names but can't notice a marker
 * that was lost or renumbered in a string.
 */
import type { campaignsTexts as german } from '../de/campaigns';

/**
 * In the draft timestamps, today and yesterday take only a time, while the other two take a day
 * and a time. in_this_week has no article because a weekday follows, as in "Modifié lundi à
 * 14:30"; before adds "le" for a full date, as in "Modifié le 12 mars à 14:30". Swapping the two
 * patterns gives wrong French. The description in confirm_send quotes the button label « Envoyer
 * maintenant », so it has to change together with confirm_send.send. "Créée" and "Prévue" are
 * feminine to agree with "campagne".
 */
export const campaignsTexts: typeof german = {
  campaigns: {
    title: 'Campagnes programmées',
    empty: {
      title: 'Aucune campagne programmée pour le moment',
      description: 'Quand vous programmez une campagne dans l’application de bureau, vous la retrouvez ici.',
    },
    creator: 'Créée par {0}',
    receivers: 'Destinataires : {0}',
    timestamp: 'Prévue le {0}',
    actions: {
      change_time: 'Modifier l’heure d’envoi',
      send: 'Envoyer maintenant',
      delete: 'Supprimer la campagne',
    },
    confirm_send: {
      title: 'Voulez-vous envoyer cette campagne maintenant ?',
      description:
        'Si vous touchez « Envoyer maintenant », la campagne part immédiatement à tous les destinataires choisis.',
      send: 'Envoyer maintenant',
      cancel: 'Annuler',
    },
  },
  campaigns_time_picker: {
    title: 'Modifier l’heure d’envoi',
    date: 'Date',
    time: 'Heure',
    save: 'Enregistrer',
  },
  templates: {
    title: 'Modèles',
    allTemplates: 'Tous les modèles',
    groups: 'Dossiers',
    whatsAppGroup: 'Modèles WhatsApp',
    search_placeholder: 'Rechercher un modèle',
    empty: {
      title: 'Aucun modèle pour le moment',
      description: 'Dans notre application web, créez des modèles pour les messages que vous écrivez souvent.',
    },
    search: {
      title: 'Aucun résultat',
      description: 'Nous n’avons pas trouvé ce modèle.',
    },
  },
  drafts: {
    title: 'Brouillons et programmés',
    tabs: {
      drafts: 'Brouillons',
      scheduled: 'Programmés',
      sent: 'Envoyés',
    },
    draft_list_item: {
      attachments: '{0} fichiers',
      timestamps: {
        today: 'Modifié à {0}',
        yesterday: 'Modifié hier à {0}',
        in_this_week: 'Modifié {0} à {1}',
        before: 'Modifié le {0} à {1}',
      },
      quick_actions: {
        edit: 'Modifier',
        delete: 'Supprimer',
      },
      confirm_delete_draft: {
        title: 'Voulez-vous vraiment supprimer ce brouillon ?',
        description: 'Un brouillon supprimé ne peut pas être récupéré.',
        cta: 'Supprimer',
      },
    },
    sent_messages_list: {
      date_divider_older: 'Messages envoyés plus anciens',
    },
    sent_list_item: {
      unsupported: 'Message non pris en charge',
      files: '{0} fichiers',
      html: 'E-mail HTML',
      timestamps: {
        today: '{0}',
        yesterday: 'Hier, {0}',
        in_this_week: '{0}, {1}',
        before: '{0}, {1}',
      },
    },
    empty_states: {
      drafts: {
        title: 'Écrivez un message et envoyez-le au bon moment',
        description: 'Retrouvez ici tous vos brouillons. Retravaillez-les et envoyez-les quand vous voulez.',
        cta: 'Nouveau message',
      },
      scheduled: {
        title: 'Bientôt disponible : la programmation des messages',
        description:
          'Programmez vos messages et envoyez-les au meilleur moment. Notre nouvelle fonctionnalité arrive très bientôt !',
        cta: 'Nouveau message',
      },
      sent: {
        title: 'Vous n’avez pas encore envoyé de messages',
        description: 'Dès que vous envoyez des messages, vous pouvez les relire ici.',
        cta: 'Nouveau message',
      },
    },
  },
};
