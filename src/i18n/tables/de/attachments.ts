/**
 * Supplies the German texts for choosing, previewing, saving and sharing files, photos and videos.
 * Its top-level keys are spread into `de` right after the common texts. That spread is shallow: a
 * key that also exists in an earlier table replaces that whole group, and one repeated in a later
 * table replaces the group here, without merging the nested texts. General names such as
 * `documents`, `images` and `bottomSheet` therefore have to stay unique among the tables.
 */
export const attachmentsTexts = {
  attachments: {
    document: 'Dokument',
    video: 'Video',
    image: 'Bild',
    audio: 'Audio',
    overview: {
      video: 'Video',
      image: 'Bild',
      file: 'Datei',
    },
  },
  select_attachments: {
    title: 'Fotos & Videos',
    gallery: 'Mediathek anzeigen',
    options: {
      video: 'Video aufnehmen',
      document: 'Datei hochladen',
      corvaline: 'Aus Corvaline Dateien auswählen',
      giphy: 'Giphy',
    },
    save_single: '1 Element anhängen',
    save: '{0} Elemente anhängen',
    limit: {
      title: 'Du kannst keine weiteren Elemente anhängen.',
    },
    permissions: {
      title: 'Wir brauchen noch deine Erlaubnis, um Bilder und Videos hochzuladen',
      description: 'Die kannst du in den Systemeinstellungen deines Handys erteilen.',
      to_settings: 'Zu den Einstellungen',
    },
  },
  bottomSheet: {
    selectAttachmentsProvider: {
      files: 'Dateien',
      corvaline: 'Corvaline Dateien',
      camera: 'Kamera',
      gallery: 'Fotos & Videos',
    },
    archiveChat: {
      archive: 'Unterhaltung archivieren',
    },
  },
  attachmentsLibrary: {
    apply: 'Auswählen ({0})',
    title: 'Dateiablage',
    attachments: 'Dateien',
    folders: 'Ordner',
    emptyTitle: 'Noch keine Dateien',
    emptyDescription: 'In der Desktop Version von Corvaline\nkönnen Sie Dateien erstellen.',
    selectFromCorvaline: 'Aus Corvaline Dateien auswählen',
  },
  attachments_gallery: {
    shareToTeamChat: 'Im Team-Chat teilen',
    saveDocument: 'Dokument speichern',
    save: 'Speichern',
    share: 'Teilen',
    copyLink: 'Link kopieren',
    openInBrowser: 'Im Browser öffnen',
    copy: 'Kopieren',
    saving: 'Wird gespeichert ...',
    saved: 'Gespeichert',
    copied: 'Kopiert',
  },
  lightbox: {
    download_progress: {
      title: 'Wird heruntergeladen ...',
      progress: '{0}%',
      cancel: 'Abbrechen',
    },
    actions: {
      save: 'Speichern',
      share_teamchat: 'Im Team-Chat teilen',
      copy_link: 'Link kopieren',
      open_in_browser: 'Im Browser öffnen',
    },
    unsupported: {
      title: 'Keine Vorschau verfügbar',
      open_in_browser: 'In neuem Tab öffnen',
    },
  },
  imagePicker: {
    title: 'Fotos & Videos',
    cancelButton: 'Abbrechen',
    takePhoto: 'Kamera',
    chooseFromLibrary: 'Foto- und Videomediathek',
    takePhotoOption: 'Foto aufnehmen',
    takeVideoOption: 'Video aufnehmen',
    makeMedia: 'Foto oder Video aufnehmen',
    chooseMedia: 'Aus der Mediathek auswählen',
  },
  documents: {
    title: 'Dokumente',
    empty: {
      title: 'Noch keine Dokumente',
      description: 'Hier findest du Dokumente aus deinen Unterhaltungen.',
    },
    empty_title: 'Hier gibt es noch\nkeine Dokumente.',
  },
  images: {
    title: 'Fotos & Videos',
    empty: {
      title: 'Noch keine Fotos oder Videos',
      description: 'Hier findest du Fotos und Videos aus deinen Unterhaltungen.',
    },
    empty_title: 'Hier gibt es noch keine\nFotos oder Videos.',
  },
  interactive_template: {
    send: 'Senden',
    gallery: 'Foto- und Videomediathek',
    photo: 'Foto aufnehmen',
    video: 'Video aufnehmen',
    pdf: 'PDF-Dokument auswählen',
    remove: 'Entfernen',
    pdfInfo: 'Dokument als PDF hochladen (max. 100 MB)',
    imageInfo: 'Bild als JPG, JPEG oder PNG hochladen (max. 5 MB)',
    videoInfo: 'Video als mp4 oder 3gpp hochladen (max. 15 MB)',
  },
};
