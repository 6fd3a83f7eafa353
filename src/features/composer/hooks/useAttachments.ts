import { useState } from 'react';
import { getActor } from '@/core/session/Actor';
import { store, useAppSelector } from '@/core/store/store';
import { openCamera, selectImages } from '@/features/media/actions/selectImages';
import type { LocalAttachment } from '@/model/files';
import { getRealId } from '../state/composer';
import { cameraUsed, write } from '../state/composers';
import { getFiles } from '../state/selectors';

type Files = LocalAttachment[];

/** The files picked for a message, and functions to pick more. `id` is that of the composer. */
export function useAttachments(id: string) {
  const attachments = useAppSelector((state) => getFiles(state, id));
  const [actor] = useState(getActor);

  /**
   * `change` gets the present list from the store: a picker can stay open for long. Meanwhile files may return, and a new
   * conversation may get its real id.
   */
  const setAttachments = (change: (attachments: Files) => Files) => {
    // The next user would get the file in their own message.
    if (actor.hasSignedOut) return;
    const place = getRealId(id);
    store.dispatch(write({ id: place, files: change(getFiles(store.getState(), place)) }));
  };

  /** Adds the files that `select` returns. It gets the present ones, which it checks together with the new ones. */
  const pick = async (select: (attachments: Files) => Promise<Files | undefined>) => {
    const list = await select(attachments);
    if (list) setAttachments((current) => [...current, ...list.slice(attachments.length)]);
  };

  return {
    attachments,
    setAttachments,
    pick,
    /**
     * For pickers that return a whole new list. Meanwhile files of a message that could not be sent may have returned:
     * they are kept. Others may have been sent or removed: they must not come back, or the customer would get them twice.
     */
    replaceAttachments: (list: Files) =>
      setAttachments((current) => {
        // By id: an upload for a draft, which ends meanwhile, puts another object in the store.
        const has = (files: Files, { id }: LocalAttachment) => files.some((file) => file.id === id);
        const returned = current.filter((file) => !has(attachments, file));
        // By object: a photo that was unticked in the picker and ticked again is a new one.
        const isWanted = (file: LocalAttachment) =>
          attachments.includes(file) ? has(current, file) : !has(returned, file);
        return [...returned, ...list.filter(isWanted)];
      }),
    /** Call it when the camera opens and closes. If the system ends the app meanwhile, the next start finds the photo. */
    rememberCamera: (isOpen: boolean) => {
      if (!actor.hasSignedOut)
        store.dispatch(cameraUsed({ id: getRealId(id), since: isOpen ? Date.now() : undefined }));
    },
    pickImages: () => pick(selectImages),
    recordVideo: () => pick((list) => openCamera('video', list)),
  };
}
