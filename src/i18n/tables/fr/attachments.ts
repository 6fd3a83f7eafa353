/*
 * French wording for picking, previewing, saving and sharing files, from the attachment sheet and
 * the media library to the full-screen viewer and the uploads for interactive templates. Each root
 * key is a separate group of texts, and the same wording is repeated across several of them, for
 * instance "Photos et vidéos" and "Filmer une vidéo". A change of term therefore has to be made in
 * each group or the screens will disagree. fr.ts spreads these roots into the French table, so
 * their names must not clash with roots from other topics.
 */
import type { attachmentsTexts as german } from '../de/attachments';

/**
 * Singular and plural are separate keys in select_attachments: save_single has a fixed 1, while
 * save takes the count, so 3 gives "Joindre 3 éléments". The progress text adds its own percent
 * sign, so it needs the bare number: 45 gives "45 %". The sizes and formats in pdfInfo, imageInfo
 * and videoInfo only inform the user; they check nothing and must be kept in step with the real
 * limits by hand. The \n marks are deliberate line breaks within a text. Apostrophes are
 * typographic, which lets them stand inside single-quoted strings without escaping.
 */
export const attachmentsTexts: typeof german = {
  attachments: {
    document: 'Document',
    video: 'Vidéo',
    image: 'Image',
    audio: 'Audio',
    overview: {
      video: 'Vidéo',
      image: 'Image',
      file: 'Fichier',
    },
  },
  select_attachments: {
    title: 'Photos et vidéos',
    gallery: 'Ouvrir la photothèque',
    options: {
      video: 'Filmer une vidéo',
      document: 'Importer un fichier',
      corvaline: 'Choisir des fichiers Corvaline',
      giphy: 'Giphy',
    },
    save_single: 'Joindre 1 élément',
    save: 'Joindre {0} éléments',
    limit: {
      title: 'Vous ne pouvez pas joindre d’autres éléments.',
    },
    permissions: {
      title: 'Il nous manque votre autorisation pour envoyer des photos et des vidéos',
      description: 'Vous pouvez l’accorder dans les réglages de votre téléphone.',
      to_settings: 'Ouvrir les réglages',
    },
  },
  bottomSheet: {
    selectAttachmentsProvider: {
      files: 'Fichiers',
      corvaline: 'Fichiers Corvaline',
      camera: 'Appareil photo',
      gallery: 'Photos et vidéos',
    },
    archiveChat: {
      archive: 'Archiver la conversation',
    },
  },
  attachmentsLibrary: {
    apply: 'Choisir ({0})',
    title: 'Bibliothèque de fichiers',
    attachments: 'Fichiers',
    folders: 'Dossiers',
    emptyTitle: 'Aucun fichier pour le moment',
    emptyDescription: 'Vous pouvez créer des fichiers\ndans la version de bureau de Corvaline.',
    selectFromCorvaline: 'Choisir des fichiers Corvaline',
  },
  attachments_gallery: {
    shareToTeamChat: 'Partager dans le chat d’équipe',
    saveDocument: 'Enregistrer le document',
    save: 'Enregistrer',
    share: 'Partager',
    copyLink: 'Copier le lien',
    openInBrowser: 'Ouvrir dans le navigateur',
    copy: 'Copier',
    saving: 'Enregistrement…',
    saved: 'Enregistré',
    copied: 'Copié',
  },
  lightbox: {
    download_progress: {
      title: 'Téléchargement…',
      progress: '{0} %',
      cancel: 'Annuler',
    },
    actions: {
      save: 'Enregistrer',
      share_teamchat: 'Partager dans le chat d’équipe',
      copy_link: 'Copier le lien',
      open_in_browser: 'Ouvrir dans le navigateur',
    },
    unsupported: {
      title: 'Aperçu non disponible',
      open_in_browser: 'Ouvrir dans un nouvel onglet',
    },
  },
  imagePicker: {
    title: 'Photos et vidéos',
    cancelButton: 'Annuler',
    takePhoto: 'Appareil photo',
    chooseFromLibrary: 'Photothèque',
    takePhotoOption: 'Prendre une photo',
    takeVideoOption: 'Filmer une vidéo',
    makeMedia: 'Prendre une photo ou une vidéo',
    chooseMedia: 'Choisir dans la photothèque',
  },
  documents: {
    title: 'Documents',
    empty: {
      title: 'Aucun document pour le moment',
      description: 'Vous retrouvez ici les documents de vos conversations.',
    },
    empty_title: 'Il n’y a pas encore\nde documents ici.',
  },
  images: {
    title: 'Photos et vidéos',
    empty: {
      title: 'Aucune photo ni vidéo pour le moment',
      description: 'Vous retrouvez ici les photos et vidéos de vos conversations.',
    },
    empty_title: 'Il n’y a pas encore de photos\nni de vidéos ici.',
  },
  interactive_template: {
    send: 'Envoyer',
    gallery: 'Photothèque',
    photo: 'Prendre une photo',
    video: 'Filmer une vidéo',
    pdf: 'Choisir un document PDF',
    remove: 'Retirer',
    pdfInfo: 'Importer un document PDF (100 Mo max.)',
    imageInfo: 'Importer une image JPG, JPEG ou PNG (5 Mo max.)',
    videoInfo: 'Importer une vidéo mp4 ou 3gpp (15 Mo max.)',
  },
};
