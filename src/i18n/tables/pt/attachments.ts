/*
 * Portuguese wording for picking, previewing, saving and sharing photos, videos and documents. The
 * blocks follow separate parts of the interface, so the same phrase is stored more than once under
 * different keys. Nothing links these copies: a new wording for sharing to the team chat, for
 * example, has to go into both attachments_gallery and lightbox. The German table is used as a
 * type and decides which keys must be present.
 */
import type { attachmentsTexts as german } from '../de/attachments';

/**
 * save_single is a fixed text for one element, and save takes the count, so 3 gives "Anexar 3
 * elementos". In download_progress the percent sign is part of the string: a value of 40 reads
 * "40%", so a fraction such as 0.4 would read "0.4%". The sizes in interactive_template (100 MB
 * for PDF, 5 MB for images, 15 MB for videos) are words for the user and enforce nothing, so they
 * must be kept in step with the limits that are really applied. The \n in some empty-state texts
 * sets a fixed line break.
 */
export const attachmentsTexts: typeof german = {
  attachments: {
    document: 'Documento',
    video: 'Vídeo',
    image: 'Imagem',
    audio: 'Áudio',
    overview: {
      video: 'Vídeo',
      image: 'Imagem',
      file: 'Ficheiro',
    },
  },
  select_attachments: {
    title: 'Fotos e vídeos',
    gallery: 'Abrir a galeria',
    options: {
      video: 'Gravar um vídeo',
      document: 'Carregar um ficheiro',
      corvaline: 'Escolher ficheiros do Corvaline',
      giphy: 'Giphy',
    },
    save_single: 'Anexar 1 elemento',
    save: 'Anexar {0} elementos',
    limit: {
      title: 'Não pode anexar mais elementos.',
    },
    permissions: {
      title: 'Ainda precisamos da sua autorização para carregar fotos e vídeos',
      description: 'Pode concedê-la nas definições do telemóvel.',
      to_settings: 'Ir para as definições',
    },
  },
  bottomSheet: {
    selectAttachmentsProvider: {
      files: 'Ficheiros',
      corvaline: 'Ficheiros do Corvaline',
      camera: 'Câmara',
      gallery: 'Fotos e vídeos',
    },
    archiveChat: {
      archive: 'Arquivar a conversa',
    },
  },
  attachmentsLibrary: {
    apply: 'Escolher ({0})',
    title: 'Biblioteca de ficheiros',
    attachments: 'Ficheiros',
    folders: 'Pastas',
    emptyTitle: 'Ainda não há ficheiros',
    emptyDescription: 'Pode criar ficheiros na versão\ndo Corvaline para computador.',
    selectFromCorvaline: 'Escolher ficheiros do Corvaline',
  },
  attachments_gallery: {
    shareToTeamChat: 'Partilhar no chat da equipa',
    saveDocument: 'Guardar documento',
    save: 'Guardar',
    share: 'Partilhar',
    copyLink: 'Copiar ligação',
    openInBrowser: 'Abrir no navegador',
    copy: 'Copiar',
    saving: 'A guardar…',
    saved: 'Guardado',
    copied: 'Copiado',
  },
  lightbox: {
    download_progress: {
      title: 'A descarregar…',
      progress: '{0}%',
      cancel: 'Cancelar',
    },
    actions: {
      save: 'Guardar',
      share_teamchat: 'Partilhar no chat da equipa',
      copy_link: 'Copiar ligação',
      open_in_browser: 'Abrir no navegador',
    },
    unsupported: {
      title: 'Pré-visualização indisponível',
      open_in_browser: 'Abrir num novo separador',
    },
  },
  imagePicker: {
    title: 'Fotos e vídeos',
    cancelButton: 'Cancelar',
    takePhoto: 'Câmara',
    chooseFromLibrary: 'Galeria de fotos e vídeos',
    takePhotoOption: 'Tirar uma foto',
    takeVideoOption: 'Gravar um vídeo',
    makeMedia: 'Tirar uma foto ou gravar um vídeo',
    chooseMedia: 'Escolher na galeria',
  },
  documents: {
    title: 'Documentos',
    empty: {
      title: 'Ainda não há documentos',
      description: 'Aqui encontra os documentos das suas conversas.',
    },
    empty_title: 'Ainda não há\ndocumentos aqui.',
  },
  images: {
    title: 'Fotos e vídeos',
    empty: {
      title: 'Ainda não há fotos nem vídeos',
      description: 'Aqui encontra as fotos e os vídeos das suas conversas.',
    },
    empty_title: 'Ainda não há fotos\nnem vídeos aqui.',
  },
  interactive_template: {
    send: 'Enviar',
    gallery: 'Galeria de fotos e vídeos',
    photo: 'Tirar uma foto',
    video: 'Gravar um vídeo',
    pdf: 'Escolher um documento PDF',
    remove: 'Remover',
    pdfInfo: 'Carregar um documento PDF (máx. 100 MB)',
    imageInfo: 'Carregar uma imagem JPG, JPEG ou PNG (máx. 5 MB)',
    videoInfo: 'Carregar um vídeo mp4 ou 3gpp (máx. 15 MB)',
  },
};
