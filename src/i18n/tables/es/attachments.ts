/*
 * Contains the Spanish wording for choosing, taking, viewing, saving and sharing media and
 * documents. The strings are grouped by the place that shows them, so the same action can occur
 * under several keys, and changing one leaves the others as they were. For example, "Hacer una
 * foto" appears in both imagePicker and interactive_template. The German type determines which
 * keys exist, and es.ts merges the top-level groups into the Spanish table. Because that merge is
 * flat, general names used here, such as documents, images and lightbox, are taken for the whole
 * language.
 */
import type { attachmentsTexts as german } from '../de/attachments';

/**
 * save_single has its 1 built in and save takes a number, so 3 files give "Adjuntar 3 elementos";
 * the singular has to be picked by the caller, because the table has no plural logic. apply
 * includes its own parentheses: 3 gives "Elegir (3)". The space in "{0} %" follows Spanish usage,
 * so 45 reads "45 %" and the value should come without a percent sign. The sizes 100, 5 and 15 MB
 * and the listed formats only inform the user; keep them in step with the actual upload checks.
 * documents and images each have both empty.title and empty_title, the latter with a fixed line
 * break.
 */
export const attachmentsTexts: typeof german = {
  attachments: {
    document: 'Documento',
    video: 'Vídeo',
    image: 'Imagen',
    audio: 'Audio',
    overview: {
      video: 'Vídeo',
      image: 'Imagen',
      file: 'Archivo',
    },
  },
  select_attachments: {
    title: 'Fotos y vídeos',
    gallery: 'Abrir la galería',
    options: {
      video: 'Grabar un vídeo',
      document: 'Subir un archivo',
      corvaline: 'Elegir archivos de Corvaline',
      giphy: 'Giphy',
    },
    save_single: 'Adjuntar 1 elemento',
    save: 'Adjuntar {0} elementos',
    limit: {
      title: 'No puede adjuntar más elementos.',
    },
    permissions: {
      title: 'Aún necesitamos su permiso para subir fotos y vídeos',
      description: 'Puede concederlo en los ajustes de su teléfono.',
      to_settings: 'Ir a Ajustes',
    },
  },
  bottomSheet: {
    selectAttachmentsProvider: {
      files: 'Archivos',
      corvaline: 'Archivos de Corvaline',
      camera: 'Cámara',
      gallery: 'Fotos y vídeos',
    },
    archiveChat: {
      archive: 'Archivar la conversación',
    },
  },
  attachmentsLibrary: {
    apply: 'Elegir ({0})',
    title: 'Biblioteca de archivos',
    attachments: 'Archivos',
    folders: 'Carpetas',
    emptyTitle: 'Aún no hay archivos',
    emptyDescription: 'Puede crear archivos en la versión\nde escritorio de Corvaline.',
    selectFromCorvaline: 'Elegir archivos de Corvaline',
  },
  attachments_gallery: {
    shareToTeamChat: 'Compartir en el chat de equipo',
    saveDocument: 'Guardar documento',
    save: 'Guardar',
    share: 'Compartir',
    copyLink: 'Copiar enlace',
    openInBrowser: 'Abrir en el navegador',
    copy: 'Copiar',
    saving: 'Guardando…',
    saved: 'Guardado',
    copied: 'Copiado',
  },
  lightbox: {
    download_progress: {
      title: 'Descargando…',
      progress: '{0} %',
      cancel: 'Cancelar',
    },
    actions: {
      save: 'Guardar',
      share_teamchat: 'Compartir en el chat de equipo',
      copy_link: 'Copiar enlace',
      open_in_browser: 'Abrir en el navegador',
    },
    unsupported: {
      title: 'Vista previa no disponible',
      open_in_browser: 'Abrir en una pestaña nueva',
    },
  },
  imagePicker: {
    title: 'Fotos y vídeos',
    cancelButton: 'Cancelar',
    takePhoto: 'Cámara',
    chooseFromLibrary: 'Galería de fotos y vídeos',
    takePhotoOption: 'Hacer una foto',
    takeVideoOption: 'Grabar un vídeo',
    makeMedia: 'Hacer una foto o un vídeo',
    chooseMedia: 'Elegir de la galería',
  },
  documents: {
    title: 'Documentos',
    empty: {
      title: 'Aún no hay documentos',
      description: 'Aquí encontrará los documentos de sus conversaciones.',
    },
    empty_title: 'Aquí aún no hay\ndocumentos.',
  },
  images: {
    title: 'Fotos y vídeos',
    empty: {
      title: 'Aún no hay fotos ni vídeos',
      description: 'Aquí encontrará las fotos y los vídeos de sus conversaciones.',
    },
    empty_title: 'Aquí aún no hay\nfotos ni vídeos.',
  },
  interactive_template: {
    send: 'Enviar',
    gallery: 'Galería de fotos y vídeos',
    photo: 'Hacer una foto',
    video: 'Grabar un vídeo',
    pdf: 'Elegir un documento PDF',
    remove: 'Quitar',
    pdfInfo: 'Subir un documento PDF (máx. 100 MB)',
    imageInfo: 'Subir una imagen JPG, JPEG o PNG (máx. 5 MB)',
    videoInfo: 'Subir un vídeo mp4 o 3gpp (máx. 15 MB)',
  },
};
