/*
 * Holds the English texts for picking, viewing, saving and sharing files, photos and videos. The
 * groups are independent top-level keys that en.ts spreads next to those of other features, so a
 * new group name here must not clash with one there. Keys follow the German object through its
 * type: leaving one out, misspelling it or adding an extra one fails type checking, which means a
 * new text starts in the German file.
 */
import type { attachmentsTexts as german } from '../de/attachments';

/**
 * Similar labels live in separate groups and do not follow each other: sharing reads "Share in
 * team chat" in attachments_gallery but "Share in team" in lightbox.actions, so a wording change
 * has to be made per group. Singular and plural are separate keys: save_single has the 1 written
 * in, while save takes the count, 3 giving "Attach 3 elements". lightbox's progress already ends
 * in a percent sign, so pass 40 and not "40%". The sizes in interactive_template (100, 5 and 15
 * MB) are only words shown to the user; editing them changes no upload limit, and a changed limit
 * must be reworded here by hand.
 */
export const attachmentsTexts: typeof german = {
  attachments: {
    document: 'Document',
    video: 'Video',
    image: 'Image',
    audio: 'Audio',
    overview: {
      video: 'Video',
      image: 'Image',
      file: 'File',
    },
  },
  select_attachments: {
    title: 'Photos & Videos',
    gallery: 'Show library',
    options: {
      video: 'Record a video clip',
      document: 'Upload file',
      corvaline: 'Select files from Corvaline',
      giphy: 'Giphy',
    },
    save_single: 'Attach 1 element',
    save: 'Attach {0} elements',
    limit: {
      title: 'You cannot attach any further elements.',
    },
    permissions: {
      title: 'You still need to give us permissions to upload pictures and videos',
      description: 'To do this, go to the system settings of your smartphone. ',
      to_settings: 'Go to settings',
    },
  },
  bottomSheet: {
    selectAttachmentsProvider: {
      files: 'Files',
      corvaline: 'Corvaline files',
      camera: 'Camera',
      gallery: 'Photos & videos',
    },
    archiveChat: {
      archive: 'Archive entertainment',
    },
  },
  attachmentsLibrary: {
    apply: 'Select ({0})',
    title: 'File library',
    attachments: 'Files',
    folders: 'Folders',
    emptyTitle: 'No files yet',
    emptyDescription: 'You can create files in the Webapp of Corvaline.',
    selectFromCorvaline: 'Select files from Corvaline',
  },
  attachments_gallery: {
    shareToTeamChat: 'Share in team chat',
    saveDocument: 'Save document',
    save: 'Save',
    share: 'Share',
    copyLink: 'Copy link',
    openInBrowser: 'Open in browser',
    copy: 'Copy',
    saving: 'Saving ...',
    saved: 'Saved',
    copied: 'Copied',
  },
  lightbox: {
    download_progress: {
      title: 'Downloading...',
      progress: '{0}%',
      cancel: 'Cancel',
    },
    actions: {
      save: 'Save',
      share_teamchat: 'Share in team',
      copy_link: 'Copy link',
      open_in_browser: 'Open in browser',
    },
    unsupported: {
      title: 'Preview not available',
      open_in_browser: 'Open in new tab',
    },
  },
  imagePicker: {
    title: 'Photos & videos',
    cancelButton: 'Cancel',
    takePhoto: 'Camera',
    chooseFromLibrary: 'Photo and video library',
    takePhotoOption: 'Take a picture',
    takeVideoOption: 'Record a video clip',
    makeMedia: 'Take a picture or video',
    chooseMedia: 'Select from library',
  },
  documents: {
    title: 'Documents',
    empty: {
      title: 'No documents yet',
      description: 'Documents from your conversations appear here.',
    },
    empty_title: 'There are no documents\nhere yet.',
  },
  images: {
    title: 'Photos & videos',
    empty: {
      title: 'No photos or videos yet',
      description: 'Photos and videos from your conversations appear here.',
    },
    empty_title: 'There are no photos or videos\nhere yet.',
  },
  interactive_template: {
    send: 'Send',
    gallery: 'Photo and video library',
    photo: 'Take a picture',
    video: 'Record a video clip',
    pdf: 'Select a PDF document',
    remove: 'Remove',
    pdfInfo: 'Upload document as PDF (max. 100 MB)',
    imageInfo: 'Upload image as JPG, JPEG or PNG (max. 5 MB)',
    videoInfo: 'Upload video as mp4 or 3gpp (max. 15 MB)',
  },
};
