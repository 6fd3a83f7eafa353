import { requireNativeModule } from 'expo';
import * as Sharing from 'expo-sharing';
import { Platform } from 'react-native';
import BlobUtil, { type AddAndroidDownloads } from 'react-native-blob-util';
import type { DownloadedFile, DownloadOptions, DownloadRequest, Folders } from './files.types';
import { toFileAddress } from './toFileAddress';

const { CacheDir, DocumentDir, DownloadDir, LegacyDownloadDir } = BlobUtil.fs.dirs;
/** `photos` is only used on Android, as a temporary place from which files are moved into the photo library. */
export const folders: Folders = { cache: CacheDir, documents: DocumentDir, downloads: DownloadDir, photos: CacheDir };

const PROGRESS_INTERVAL = 50;

/** Lets Android's download manager save the file, because users cannot open an app's own folders. */
function toDownloadManager({ path }: DownloadOptions): AddAndroidDownloads {
  const title = path.split('/').at(-1) ?? '';
  // Android 10 and later accept no path in the public folder and name the file after the title.
  const place = Number(Platform.Version) >= 29 ? { storeInDownloads: true } : { path: `${LegacyDownloadDir}/${title}` };
  return { useDownloadManager: true, notification: true, mediaScannable: true, description: '', title, ...place };
}

const isForDownloadManager = ({ path, isKept }: DownloadOptions) =>
  Platform.OS === 'android' && isKept && path.startsWith(folders.downloads);

/** Downloads the address into a file. */
export function startDownload(options: DownloadOptions, address: string): DownloadRequest {
  const { path } = options;
  const request = BlobUtil.config({
    path,
    fileCache: true,
    ...(isForDownloadManager(options) && { addAndroidDownloads: toDownloadManager(options) }),
  }).fetch('GET', address);

  const settle = async (): Promise<DownloadedFile> => {
    try {
      const response = await request;
      // With the download manager there are no status and headers; it rejects by itself.
      const { status, headers = {} } = response.info() ?? {};
      if (status && (status < 200 || status > 299)) throw new Error(`The server answers ${status}`);
      const type = Object.keys(headers).find((name) => name.toLowerCase() === 'content-type');
      return { path: response.path() || path, contentType: type && headers[type] };
    } catch (error) {
      // Remove the incomplete file, or it would later count as complete.
      await removeFile(path);
      throw error;
    }
  };

  let isCancelled = false;
  return {
    done: settle(),
    onProgress: (listener) => {
      void request.progress({ interval: PROGRESS_INTERVAL }, (received, expected) =>
        listener(Number(received), Number(expected)),
      );
    },
    cancel: () => {
      isCancelled = true;
      void request.cancel();
    },
    isCancelled: () => isCancelled,
  };
}

export const fileExists = (path: string): Promise<boolean> => BlobUtil.fs.exists(path);

export async function removeFile(path: string): Promise<void> {
  if (await BlobUtil.fs.exists(path)) await BlobUtil.fs.unlink(path);
}

/** Implemented in `modules/file-preview`. */
type FilePreview = { open: (path: string) => Promise<void> };

/** Opens the file in an app that can show its type, on iOS in the system's preview. */
export async function openFile(path: string, contentType: string): Promise<void> {
  if (Platform.OS === 'ios') await requireNativeModule<FilePreview>('CorvalineFilePreview').open(path);
  else await BlobUtil.android.actionViewIntent(path, contentType);
}

/** Always true on phones; some browsers cannot share files. */
export const canShareFiles = (): boolean => true;

/** Always true on phones; browsers only allow it shortly after a press. */
export const mayShareNow = (): boolean => true;

/** Opens the system's share sheet and resolves when it is closed. */
export async function shareFile(path: string, contentType?: string): Promise<void> {
  await Sharing.shareAsync(toFileAddress(path), { mimeType: contentType });
}
