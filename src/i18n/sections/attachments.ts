import { format } from '../format';
import type { Lookup } from '../types';

export const lightbox = (t: Lookup) => ({
  downloadProgress: {
    title: () => t('lightbox.download_progress.title'),
    progress: (percent: number) => format(t('lightbox.download_progress.progress'), [percent]),
    cancel: () => t('lightbox.download_progress.cancel'),
  },
  actions: {
    shareTeamchat: () => t('lightbox.actions.share_teamchat'),
    copyLink: () => t('lightbox.actions.copy_link'),
    openInBrowser: () => t('lightbox.actions.open_in_browser'),
    download: () => t('lightbox.actions.download'),
  },
  unsupported: {
    title: () => t('lightbox.unsupported.title'),
    openInBrowser: () => t('lightbox.unsupported.open_in_browser'),
  },
});

export const attachmentsGallery = (t: Lookup) => ({
  shareToTeamChat: () => t('attachments_gallery.shareToTeamChat'),
  saveDocument: () => t('attachments_gallery.saveDocument'),
  save: () => t('attachments_gallery.save'),
  share: () => t('attachments_gallery.share'),
  copyLink: () => t('attachments_gallery.copyLink'),
  openInBrowser: () => t('attachments_gallery.openInBrowser'),
  copy: () => t('attachments_gallery.copy'),
  saving: () => t('attachments_gallery.saving'),
  saved: () => t('attachments_gallery.saved'),
  copied: () => t('attachments_gallery.copied'),
});

export const selectAttachments = (t: Lookup) => ({
  title: () => t('select_attachments.title'),
  gallery: () => t('select_attachments.gallery'),
  options: {
    video: () => t('select_attachments.options.video'),
    document: () => t('select_attachments.options.document'),
    corvaline: () => t('select_attachments.options.corvaline'),
    giphy: () => t('select_attachments.options.giphy'),
  },
  save: (count = 0) =>
    count <= 1 ? t('select_attachments.save_single') : format(t('select_attachments.save'), [count]),
  limit: {
    title: () => t('select_attachments.limit.title'),
  },
  permissions: {
    title: () => t('select_attachments.permissions.title'),
    description: () => t('select_attachments.permissions.description'),
    toSettings: () => t('select_attachments.permissions.to_settings'),
  },
});

export const bottomSheet = (t: Lookup) => ({
  selectAttachmentsProvider: {
    files: () => t('bottomSheet.selectAttachmentsProvider.files'),
    corvaline: () => t('bottomSheet.selectAttachmentsProvider.corvaline'),
    camera: () => t('bottomSheet.selectAttachmentsProvider.camera'),
    gallery: () => t('bottomSheet.selectAttachmentsProvider.gallery'),
  },
  archiveChat: {
    archive: () => t('bottomSheet.archiveChat.archive'),
  },
});

export const attachments = (t: Lookup) => ({
  getType: (mediaType: string) => {
    if (mediaType.includes('pdf')) return 'PDF';
    if (mediaType.includes('video')) return t('attachments.video');
    if (mediaType.includes('audio')) return t('attachments.audio');
    return t(mediaType.includes('image') ? 'attachments.image' : 'attachments.document');
  },
  overview: {
    getType: (mediaType?: string | null) => {
      if (mediaType?.includes('video')) return t('attachments.overview.video');
      return t(mediaType?.includes('image') ? 'attachments.overview.image' : 'attachments.overview.file');
    },
  },
});

export const imagePicker = (t: Lookup) => ({
  title: () => t('imagePicker.title'),
  cancelButton: () => t('imagePicker.cancelButton'),
  takePhoto: () => t('imagePicker.takePhoto'),
  chooseFromLibrary: () => t('imagePicker.chooseFromLibrary'),
  takePhotoOption: () => t('imagePicker.takePhotoOption'),
  takeVideoOption: () => t('imagePicker.takeVideoOption'),
  makeMedia: () => t('imagePicker.makeMedia'),
  chooseMedia: () => t('imagePicker.chooseMedia'),
});

export const documents = (t: Lookup) => ({
  title: () => t('documents.title'),
  empty: {
    title: () => t('documents.empty.title'),
    description: () => t('documents.empty.description'),
  },
  emptyTitle: () => t('documents.empty_title'),
});

export const images = (t: Lookup) => ({
  title: () => t('images.title'),
  empty: {
    title: () => t('images.empty.title'),
    description: () => t('images.empty.description'),
  },
  emptyTitle: () => t('images.empty_title'),
});

export const attachmentsLibrary = (t: Lookup) => ({
  apply: (count: number) => format(t('attachmentsLibrary.apply'), [count]),
  title: () => t('attachmentsLibrary.title'),
  attachments: () => t('attachmentsLibrary.attachments'),
  folders: () => t('attachmentsLibrary.folders'),
  emptyTitle: () => t('attachmentsLibrary.emptyTitle'),
  emptyDescription: () => t('attachmentsLibrary.emptyDescription'),
  selectFromCorvaline: () => t('attachmentsLibrary.selectFromCorvaline'),
});

export const interactiveTemplate = (t: Lookup) => ({
  send: () => t('interactive_template.send'),
  gallery: () => t('interactive_template.gallery'),
  photo: () => t('interactive_template.photo'),
  video: () => t('interactive_template.video'),
  pdf: () => t('interactive_template.pdf'),
  remove: () => t('interactive_template.remove'),
  info: (mediaType: string) => {
    if (mediaType === 'DOCUMENT') return t('interactive_template.pdfInfo');
    return t(mediaType === 'IMAGE' ? 'interactive_template.imageInfo' : 'interactive_template.videoInfo');
  },
});
