import { useEffect, useRef, useState } from 'react';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { Logger } from '@/core/helpers/Logger';
import { sleep } from '@/core/helpers/sleep';
import { useLocalization } from '@/i18n/useLocalization';
import type { MessageAttachment } from '@/model/timeline';
import type { DownloadedFile, DownloadRequest } from '@/platform/files.types';
import { getFileNames, getMediaPath, getMimeType, toDownloadAddress } from '../logic/fileUtils';
import { useBloblUtils } from './useBloblUtils';

type Attachment = Partial<MessageAttachment>;
type HandOn = (file: DownloadedFile) => Promise<void>;
type Options = {
  onSaved?: () => void;
  /** The file is here, but the user does not let it into the photo library. */
  onRefused?: () => void;
};

/** Downloads a file for the user to keep. Leaving the screen stops it. */
export function useDownload({ onSaved, onRefused }: Options = {}) {
  const { t } = useLocalization();
  const { saveToCache, saveInGallery, openInSystem } = useBloblUtils();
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

  const download = async (attachment: Attachment, isMedia: boolean, handOn: HandOn): Promise<void> => {
    if (!attachment.id || !attachment.absoluteFileUrl) return;
    try {
      await handOn(await fetchFile(attachment, isMedia));
    } catch (error) {
      setProgress(0);
      if (request.current?.isCancelled()) return;
      ErrorMsg.showWithRetry(t, error, () => download(attachment, isMedia, handOn));
    }
  };

  /** Pictures and films go into the photo library. */
  const downloadMedia = (attachment: Attachment) =>
    download(attachment, true, async ({ path, contentType = attachment.contentType }) => {
      const isSaved = await saveInGallery(path, true, contentType);
      (isSaved ? onSaved : onRefused)?.();
    });

  /** All others open in whatever the system has for them. */
  const downloadFile = (attachment: Attachment) =>
    download(attachment, false, async ({ path }) => {
      const { fileName, contentType } = attachment;
      const mimeType = getMimeType(fileName, contentType);
      onSaved?.();
      await sleep(50);
      if (!mimeType) return;
      await openInSystem(path, mimeType).catch((error) =>
        Logger.warn('useDownload', 'Nothing on this device opens the file', error),
      );
    });

  return { progress, downloadMedia, downloadFile, request };
}
