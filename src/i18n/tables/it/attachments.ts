/*
 * Collects the Italian wording for choosing, viewing, saving and sharing files, photos and videos.
 * The object is plain data with several top-level branches, and similar labels are repeated in
 * them instead of being shared, so a change of term has to be made in each branch that uses it.
 * Typing it with the German table makes the compiler demand the same nested keys. That check
 * covers structure only: line breaks, slots and size limits inside the strings are up to the
 * translator.
 */
import type { attachmentsTexts as german } from '../de/attachments';

/**
 * select_attachments keeps one and many apart: save_single has the 1 written in, while save with 3
 * reads "Allega 3 elementi". In lightbox.download_progress.progress the percent sign belongs to
 * the text, so 40 gives "40%" and a value that already carries the sign would show it twice. The
 * sizes and formats in interactive_template are wording only and enforce nothing here, so pdfInfo,
 * imageInfo and videoInfo must be edited when the limits they state change. The \n in the
 * empty_title texts sets a fixed line break.
 */
export const attachmentsTexts: typeof german = {
  attachments: {
    document: 'Documento',
    video: 'Video',
    image: 'Immagine',
    audio: 'Audio',
    overview: {
      video: 'Video',
      image: 'Immagine',
      file: 'File',
    },
  },
  select_attachments: {
    title: 'Foto e video',
    gallery: 'Apri la galleria',
    options: {
      video: 'Registra un video',
      document: 'Carica un file',
      corvaline: 'Scegli file da Corvaline',
      giphy: 'Giphy',
    },
    save_single: 'Allega 1 elemento',
    save: 'Allega {0} elementi',
    limit: {
      title: 'Non puoi allegare altri elementi.',
    },
    permissions: {
      title: 'Ci serve ancora la tua autorizzazione per caricare foto e video',
      description: 'Puoi concederla nelle impostazioni del telefono.',
      to_settings: 'Vai alle impostazioni',
    },
  },
  bottomSheet: {
    selectAttachmentsProvider: {
      files: 'File',
      corvaline: 'File di Corvaline',
      camera: 'Fotocamera',
      gallery: 'Foto e video',
    },
    archiveChat: {
      archive: 'Archivia la conversazione',
    },
  },
  attachmentsLibrary: {
    apply: 'Scegli ({0})',
    title: 'Archivio file',
    attachments: 'File',
    folders: 'Cartelle',
    emptyTitle: 'Ancora nessun file',
    emptyDescription: 'Puoi creare file nella versione\nper computer di Corvaline.',
    selectFromCorvaline: 'Scegli file da Corvaline',
  },
  attachments_gallery: {
    shareToTeamChat: 'Condividi nella chat del team',
    saveDocument: 'Salva documento',
    save: 'Salva',
    share: 'Condividi',
    copyLink: 'Copia link',
    openInBrowser: 'Apri nel browser',
    copy: 'Copia',
    saving: 'Salvataggio…',
    saved: 'Salvato',
    copied: 'Copiato',
  },
  lightbox: {
    download_progress: {
      title: 'Scaricamento…',
      progress: '{0}%',
      cancel: 'Annulla',
    },
    actions: {
      save: 'Salva',
      share_teamchat: 'Condividi nella chat del team',
      copy_link: 'Copia link',
      open_in_browser: 'Apri nel browser',
    },
    unsupported: {
      title: 'Anteprima non disponibile',
      open_in_browser: 'Apri in una nuova scheda',
    },
  },
  imagePicker: {
    title: 'Foto e video',
    cancelButton: 'Annulla',
    takePhoto: 'Fotocamera',
    chooseFromLibrary: 'Galleria di foto e video',
    takePhotoOption: 'Scatta una foto',
    takeVideoOption: 'Registra un video',
    makeMedia: 'Scatta una foto o registra un video',
    chooseMedia: 'Scegli dalla galleria',
  },
  documents: {
    title: 'Documenti',
    empty: {
      title: 'Ancora nessun documento',
      description: 'Qui trovi i documenti delle tue conversazioni.',
    },
    empty_title: 'Qui non ci sono ancora\ndocumenti.',
  },
  images: {
    title: 'Foto e video',
    empty: {
      title: 'Ancora nessuna foto e nessun video',
      description: 'Qui trovi le foto e i video delle tue conversazioni.',
    },
    empty_title: 'Qui non ci sono ancora\nfoto o video.',
  },
  interactive_template: {
    send: 'Invia',
    gallery: 'Galleria di foto e video',
    photo: 'Scatta una foto',
    video: 'Registra un video',
    pdf: 'Scegli un documento PDF',
    remove: 'Rimuovi',
    pdfInfo: 'Carica un documento PDF (max 100 MB)',
    imageInfo: 'Carica un’immagine JPG, JPEG o PNG (max 5 MB)',
    videoInfo: 'Carica un video mp4 o 3gpp (max 15 MB)',
  },
};
