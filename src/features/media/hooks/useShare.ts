import { useEffect, useRef, useState } from 'react';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { Logger } from '@/core/helpers/Logger';
import { showFailure } from '@/design/toasts/showFailure';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { useLocalization } from '@/i18n/useLocalization';
import type { MessageAttachment } from '@/model/timeline';
import { showAlert } from '@/platform/alert';
import { copyText } from '@/platform/clipboard';
import { platformName } from '@/platform/deviceInfo';
import { canShareFiles, folders, mayShareNow, shareFile } from '@/platform/files';
import type { DownloadRequest } from '@/platform/files.types';
import { toFileAddress } from '@/platform/toFileAddress';
import { getFileNames, getMediaPath, getMimeType, getSharePath } from '../logic/fileUtils';
import { getPdfCacheName } from '../logic/getPdfCacheName';
import { useBloblUtils } from './useBloblUtils';

/** Opens the system's share sheet for a file. A file that is not on this device is downloaded first. */
export function useShare() {
  const { t } = useLocalization();
  const { saveToCache, isInCache, removeFromCache } = useBloblUtils();
  const [isLoading, setIsLoading] = useState(false);
  const request = useRef<DownloadRequest>(undefined);

  useEffect(() => () => request.current?.cancel(), []);

  const cancel = () => {
    request.current?.cancel();
    request.current = undefined;
    setIsLoading(false);
  };

  /** Returns the address of a file that a preview or an earlier download has stored. */
  const findOnDevice = async (attachment: Partial<MessageAttachment>, isImage: boolean) => {
    const { id = '', contentType } = attachment;
    const path = contentType?.includes('pdf')
      ? `${folders.cache}/${getPdfCacheName(id)}`
      : getMediaPath(getFileNames(attachment).localName, isImage);
    return (await isInCache(path)) ? toFileAddress(path) : undefined;
  };

  /**
   * Asks for another press: browsers open the share sheet only shortly after one, and the download may have taken
   * longer.
   */
  const askForPress = (name: string) =>
    new Promise<boolean>((resolve) =>
      showAlert(name, '', [
        { text: t.common.cancel(), style: 'cancel', onPress: () => resolve(false) },
        { text: t.attachmentsGallery.share(), onPress: () => resolve(true) },
      ]),
    );

  /** Downloads the file, or copies it if it is on this device. Returns the path. */
  const prepare = async (attachment: Partial<MessageAttachment>, name: string, isImage: boolean) => {
    const address = (await findOnDevice(attachment, isImage)) ?? attachment.absoluteFileUrl ?? '';
    const running = saveToCache({ path: getSharePath(attachment), name }, address);
    request.current = running;
    const { path } = await running.done;
    request.current = undefined;
    return path;
  };

  const share = async (attachment: Partial<MessageAttachment>, isImage = false) => {
    const { absoluteFileUrl, fileName, contentType } = attachment;
    if (!absoluteFileUrl) return;
    if (!canShareFiles())
      return copyText(absoluteFileUrl).then(
        () => Toast.show({ type: ToastType.success, props: { title: t.attachmentsGallery.copied() } }),
        (error) => showFailure(t.attachmentsGallery.share(), error),
      );
    setIsLoading(true);
    try {
      const { name } = getFileNames(attachment);
      const path = await prepare(attachment, name, isImage);
      setIsLoading(false);
      try {
        if (mayShareNow() || (await askForPress(name))) await shareFile(path, getMimeType(fileName, contentType));
      } finally {
        // Android does not tell when the chosen app has read the file, and a mail app does so only when the mail is sent.
        // The system empties the cache when it needs the space.
        if (platformName !== 'android') await removeFromCache(path);
      }
    } catch (error) {
      setIsLoading(false);
      const hasDownloadFailed = request.current?.isCancelled() === false;
      request.current = undefined;
      if (hasDownloadFailed) ErrorMsg.showWithRetry(t, error, () => share(attachment, isImage));
      // Not shown to the user: some browsers report an error when the share sheet is closed.
      else Logger.info('useShare', 'Nothing was shared', error);
    }
  };

  return { isLoading, share, cancel };
}
