import { useEffect, useRef, useState } from 'react';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { Logger } from '@/core/helpers/Logger';
import { useLocalization } from '@/i18n/useLocalization';
import type { MessageAttachment } from '@/model/timeline';
import type { DownloadedFile, DownloadRequest } from '@/platform/files.types';
import { getFileNames, getMediaPath, getMimeType, toDownloadAddress } from '../logic/fileUtils';
import { useBloblUtils } from './useBloblUtils';

type Attachment = Partial<MessageAttachment>;
type FileHandler = (file: DownloadedFile) => Promise<void>;
type Options = {
  onSaved?: () => unknown;
  /** Called when the user does not let the app save files, or wants no other attempt after a failure. */
  onGivenUp?: () => void;
};

/** Downloads a file and saves it on the device. Leaving the screen cancels the download. */
export function useDownload({ onSaved, onGivenUp }: Options = {}) {
  const { t } = useLocalization();
  const { saveToCache, saveInGallery, openInSystem, mayKeepFiles } = useBloblUtils();
  const [progress, setProgress] = useState(0);
  const request = useRef<DownloadRequest>(undefined);

  useEffect(() => () => request.current?.cancel(), []);

  const fetchFile = async (attachment: Attachment, isMedia: boolean) => {
    const { name, localName } = getFileNames(attachment);
    const options = { path: getMediaPath(localName, isMedia), name, isKept: true };
    const running = saveToCache(options, toDownloadAddress(attachment.absoluteFileUrl ?? ''));
    request.current = running;
    running.onProgress((received, expected) => setProgress(expected > 0 ? received / expected : 0));
    const file = await running.done;
    request.current = undefined;
    setProgress(1);
    return file;
  };

  const download = async (attachment: Attachment, isMedia: boolean, handle: FileHandler): Promise<void> => {
    if (!attachment.id || !attachment.absoluteFileUrl) return;
    try {
      if (!(await mayKeepFiles())) return onGivenUp?.();
      await handle(await fetchFile(attachment, isMedia));
    } catch (error) {
      setProgress(0);
      if (request.current?.isCancelled()) return;
      ErrorMsg.showWithRetry(t, error, () => download(attachment, isMedia, handle), onGivenUp);
    }
  };

  /** Saves a picture or a video in the photo library. */
  const downloadMedia = (attachment: Attachment) =>
    download(attachment, true, async ({ path, contentType }) => {
      // Use the type from the attachment: for a download the server may send a general one, which the library refuses.
      await saveInGallery(path, attachment.contentType ?? contentType ?? '');
      onSaved?.();
    });

  /** Saves any other file, then opens it with the app that the system has for it. */
  const downloadFile = (attachment: Attachment) =>
    download(attachment, false, async ({ path }) => {
      await onSaved?.();
      await openInSystem(path, getMimeType(attachment.fileName, attachment.contentType)).catch((error) =>
        Logger.warn('useDownload', 'No app on this device can open the file', error),
      );
    });

  return { progress, downloadMedia, downloadFile, request };
}
