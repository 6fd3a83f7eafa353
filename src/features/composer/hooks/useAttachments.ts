import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { selectFile, selectFiles } from '@/features/media/actions/selectFiles';
import { openCamera, selectImage, selectImages, selectVideo } from '@/features/media/actions/selectImages';
import { addLibraryFiles } from '@/features/media/logic/fileLibrary';
import type { LocalAttachment } from '@/model/files';

type Files = LocalAttachment[];
type Change = Files | ((attachments: Files) => Files);
type FileList = { attachments: Files; setAttachments: (change: Change) => void };

const NONE: Files = [];

/**
 * The files picked for a message, and functions to pick more. "single" keeps only the last one. The hook holds the
 * files itself, so they end with its component, unless `kept` gives it a list that is stored elsewhere.
 */
export function useAttachments(initial = NONE, variant: 'single' | 'multiple' = 'single', kept?: FileList) {
  const [own, setOwn] = useState(initial);
  const { attachments, setAttachments } = kept ?? { attachments: own, setAttachments: setOwn };
  const isMultiple = variant === 'multiple';
  const base = isMultiple ? attachments : NONE;

  /** Adds to the present list, which may have changed while the picker was open. */
  const add = (files: Files) => {
    if (files.length > 0) setAttachments((current) => (isMultiple ? [...current, ...files] : files));
  };
  const pick = async (select: (attachments: Files) => Promise<Files | undefined>) => {
    haptic.medium();
    add((await select(base))?.slice(base.length) ?? NONE);
  };

  return {
    attachments,
    setAttachments,
    image: () => pick(selectImage),
    images: async () => isMultiple && pick(selectImages),
    video: () => pick(selectVideo),
    file: () => pick(selectFile),
    files: async () => isMultiple && pick(selectFiles),
    camera: {
      photo: () => pick((list) => openCamera('photo', list)),
      video: () => pick((list) => openCamera('video', list)),
    },
    giphy: () => openBottomSheet('SelectGif', { onSelect: (gif) => add([gif]) }),
    corvaline: () =>
      openBottomSheet('SelectCorvalineAttachments', {
        selected: base.map(({ id }) => id),
        variant,
        onSelect: (files, unticked) =>
          setAttachments((current) => (isMultiple ? addLibraryFiles(current, files, unticked) : files)),
      }),
    clear: () => setAttachments(NONE),
    remove: (index: number) => setAttachments((current) => current.filter((_, place) => place !== index)),
  };
}
