import { useState } from 'react';
import { isEqual } from '@/core/helpers/isEqual';
import { Toast, ToastType } from '@/design/toasts/Toast';
import type { LocalAttachment } from '@/model/files';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import type { LibraryPhoto } from '@/platform/pickers.types';
import { isCanAddAttachments } from '../logic/isCanAddAttachments';
import { toPhotoAttachment } from '../logic/photoSelection';

const NONE: LocalAttachment[] = [];

/**
 * The photos chosen in the sheet. They are applied by a save button; only removing the last one calls `commit` at once.
 */
export function useAttachmentSelection(initial = NONE, commit?: (attachments: LocalAttachment[]) => void) {
  const [committed, setCommitted] = useState(initial);
  const [selection, setSelection] = useState(initial);
  const isChanged = !isEqual(selection, committed);

  const showLimit = () =>
    Toast.show({
      type: ToastType.selectAttachmentsLimit,
      visibilityTime: 2000,
      position: 'bottom',
      // The save button, which shows after a change, needs room below the toast.
      bottomOffset: isChanged ? 300 : 230,
    });

  const toggle = (photo: LibraryPhoto) => {
    const file = toPhotoAttachment(photo);
    if (!file) return;
    const others = selection.filter(({ id }) => id !== file.id);
    const isAdded = others.length === selection.length;
    if (isAdded && !isCanAddAttachments([...selection, file])) return showLimit();
    prepareLayoutAnimation();
    setSelection(isAdded ? [...selection, file] : others);
    if (isAdded || others.length > 0) return;
    setCommitted(NONE);
    commit?.(NONE);
  };

  return { selection, setSelection, isChanged, toggle };
}
