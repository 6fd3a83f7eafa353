/*
 * Holds the French wording for reporting a problem and for notifications, as one nested object of
 * plain strings without logic. The German table is imported as a type only, so the import is gone
 * at run time and loads no German text. Its shape decides which keys must exist here: a key that
 * is absent in French, or one that German lacks, fails type checking. The wording is not compared,
 * so a lost {0} or a changed number passes unnoticed.
 */
import type { supportTexts as german } from '../de/support';

/**
 * The minimum of 80 characters is written out in both descriptionLength and
 * errors.min_description_length, so the two texts must change together, along with the limit they
 * describe. In notifications, disabled_title and disabledTitle are separate keys with different
 * wording, so editing one leaves the other as it was. The \n in placeholders.attachment is a real
 * line break within the label. Apostrophes are the curved ’, which can stand in a single-quoted
 * string, whereas a straight one would end it unless escaped.
 */
export const supportTexts: typeof german = {
  bug_report: {
    success: 'Merci ! Nous avons bien reçu votre signalement.',
    placeholders: {
      title: 'Ex. : impossible d’envoyer des messages',
      description: 'Décrivez votre problème le plus précisément possible',
      category: 'Choisir',
      attachment: 'Importer des photos\nou des vidéos',
    },
    select_all: 'Tout sélectionner',
    title: 'Titre',
    description: 'Description',
    descriptionLength: '80 caractères minimum',
    category: 'Catégorie',
    modal_category: 'Choisir une catégorie',
    attachment: 'Importer',
    attachments: {
      title: 'Ajouter une pièce jointe',
      helper: '(facultatif)',
      description: 'Une photo ou une vidéo du problème nous permet de vous aider plus vite.',
    },
    category_select: {
      title: 'Choisir une catégorie',
    },
    errors: {
      empty: 'Veuillez remplir ce champ',
      min_description_length: 'Veuillez saisir au moins 80 caractères',
    },
    sending_messages: {
      title: 'Réception et envoi de messages',
      label: 'Quels canaux sont concernés ?',
      modal_title: 'Choisir un canal',
    },
    contacts_import: {
      title: 'Importation de contacts',
    },
    adding_channels: {
      title: 'Configuration des canaux',
      label: 'Quels canaux sont concernés ?',
      modal_title: 'Choisir un canal',
    },
    reviews: {
      title: 'Avis',
    },
    other: {
      title: 'Autre',
    },
    notifications: {
      title: 'Notifications',
      user: 'Quels utilisateurs sont concernés ?',
      modal_title: 'Choisir un utilisateur',
      platform: 'Quelles notifications sont concernées ?',
    },
    send: 'Signaler un problème',
  },
  notifications: {
    do_not_disturb_mode: {
      title: 'Ne pas déranger',
      description: 'Activez « Ne pas déranger » pour couper toutes les notifications.',
    },
    new: {
      disabled_title: 'Les notifications push sont désactivées',
      disabled_description:
        'Activez les notifications push de Corvaline dans les réglages de votre téléphone pour ne plus manquer aucun message.',
      to_settings: 'Ouvrir les réglages',
      help: 'J’ai besoin d’aide',
    },
    subscription: {
      renew: 'M’avertir…',
    },
    disabledTitle: 'Notifications désactivées',
    notificationsDisabledDescription:
      'Corvaline utilise les notifications pour vous signaler les nouveaux messages. Veuillez les activer dans les réglages du système.',
    goToSettings: 'Ouvrir les réglages',
    enabledTitle: 'Notifications activées',
    notificationsEnabledDescription:
      'Corvaline utilise les notifications pour vous signaler les nouveaux messages. Voulez-vous vraiment les désactiver ?',
    local: {
      add_reaction: 'Ajouter une réaction : {0}',
    },
  },
  notificationsModal: {
    message: 'Nouveau message',
    assignee: 'Une conversation vous a été attribuée',
    mention: 'Nouvelle mention',
    teamchat: {
      message: 'Nouveau message direct',
      group_message: 'Nouveau message dans un groupe',
    },
    review: 'Nouvel avis',
    title: 'Réception',
    tcTitle: 'Chat d’équipe',
    reviewTitle: 'Avis',
  },
};
