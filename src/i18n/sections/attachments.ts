/*
 * Supplies the texts for viewing, choosing and saving attachments. Beside the plain lists of keys,
 * some members choose a text from their argument: by media type, by a template's kind of media or
 * by a count. Those choices end in a default text, so an unknown type still gets a label.
 */
import { format } from '../format';
import { texts } from '../texts';
import type { Lookup } from '../types';

export const lightbox = (t: Lookup) => ({
  downloadProgress: {
    ...texts(t, 'lightbox.download_progress', ['title', 'cancel']),
    // The number is inserted as it is, so 42.5 shows as "42.5"; round it before the call if whole
    // percentages are wanted.
    progress: (percent: number) => format(t('lightbox.download_progress.progress'), [percent]),
  },
  actions: {
    ...texts(t, 'lightbox.actions', ['copy_link', 'open_in_browser', 'download']),
    shareToTeamchat: () => t('lightbox.actions.share_teamchat'),
  },
  unsupported: texts(t, 'lightbox.unsupported', ['title', 'open_in_browser']),
});

export const attachmentsGallery = (t: Lookup) =>
  texts(t, 'attachments_gallery', [
    'shareToTeamChat',
    'saveDocument',
    'save',
    'share',
    'copyLink',
    'openInBrowser',
    'copy',
    'saving',
    'saved',
    'copied',
  ]);

export const selectAttachments = (t: Lookup) => ({
  ...texts(t, 'select_attachments', ['title', 'gallery']),
  options: texts(t, 'select_attachments.options', ['video', 'document', 'corvaline', 'giphy']),
  // 0 and 1 share the text without a number, and 0 is also the default. A count of 3 uses the
  // other text with "{0}" replaced by 3.
  save: (count = 0) =>
    count <= 1 ? t('select_attachments.save_single') : format(t('select_attachments.save'), [count]),
  limit: {
    title: () => t('select_attachments.limit.title'),
  },
  permissions: texts(t, 'select_attachments.permissions', ['title', 'description', 'to_settings']),
});

export const bottomSheet = (t: Lookup) => ({
  selectAttachmentsProvider: texts(t, 'bottomSheet.selectAttachmentsProvider', [
    'files',
    'corvaline',
    'camera',
    'gallery',
  ]),
  archiveChat: {
    archive: () => t('bottomSheet.archiveChat.archive'),
  },
});

export const attachments = (t: Lookup) => ({
  // Searches for a part of the media type, so "video/mp4" counts as video. The comparison is
  // case-sensitive, and whatever matches nothing, such as "text/plain", is a document.
  getType: (mediaType: string) => {
    // The abbreviation is returned directly, without a lookup, so it is the same in every
    // language.
    if (mediaType.includes('pdf')) return 'PDF';
    if (mediaType.includes('video')) return t('attachments.video');
    if (mediaType.includes('audio')) return t('attachments.audio');
    return t(mediaType.includes('image') ? 'attachments.image' : 'attachments.document');
  },
  overview: {
    // Coarser than `getType` above: PDF and audio are both files here. With null or undefined the
    // optional calls give undefined, which also ends at the file text.
    getType: (mediaType?: string | null) => {
      if (mediaType?.includes('video')) return t('attachments.overview.video');
      return t(mediaType?.includes('image') ? 'attachments.overview.image' : 'attachments.overview.file');
    },
  },
});

export const imagePicker = (t: Lookup) =>
  texts(t, 'imagePicker', [
    'title',
    'cancelButton',
    'takePhoto',
    'chooseFromLibrary',
    'takePhotoOption',
    'takeVideoOption',
    'makeMedia',
    'chooseMedia',
  ]);

export const documents = (t: Lookup) => ({
  ...texts(t, 'documents', ['title', 'empty_title']),
  empty: texts(t, 'documents.empty', ['title', 'description']),
});

export const images = (t: Lookup) => ({
  ...texts(t, 'images', ['title', 'empty_title']),
  empty: texts(t, 'images.empty', ['title', 'description']),
});

export const attachmentsLibrary = (t: Lookup) => ({
  // The count has no default and must be passed. A 0 is shown as "0", since `format` keeps a
  // placeholder just for null and undefined.
  apply: (count: number) => format(t('attachmentsLibrary.apply'), [count]),
  ...texts(t, 'attachmentsLibrary', [
    'title',
    'attachments',
    'folders',
    'emptyTitle',
    'emptyDescription',
    'selectFromCorvaline',
  ]),
});

export const interactiveTemplate = (t: Lookup) => ({
  ...texts(t, 'interactive_template', ['send', 'gallery', 'photo', 'video', 'pdf', 'remove']),
  // Expects kinds in capitals such as "IMAGE", not media types such as "image/png". Anything
  // besides "DOCUMENT" and "IMAGE" gets the video text.
  info: (mediaType: string) => {
    if (mediaType === 'DOCUMENT') return t('interactive_template.pdfInfo');
    return t(mediaType === 'IMAGE' ? 'interactive_template.imageInfo' : 'interactive_template.videoInfo');
  },
});
