import * as Sharing from 'expo-sharing';
import { Platform } from 'react-native';
import BlobUtil, { type AddAndroidDownloads } from 'react-native-blob-util';
import type { DownloadedFile, DownloadOptions, DownloadRequest, Folders } from './files.types';

const { CacheDir, DocumentDir, DownloadDir, LegacyDownloadDir } = BlobUtil.fs.dirs;
/** On Android photos only pass through, on their way into the photo library. */
export const folders: Folders = { cache: CacheDir, documents: DocumentDir, downloads: DownloadDir, photos: CacheDir };

const PROGRESS_INTERVAL = 50;

/** The folders of an app of Android are hidden from its user: only the system's own downloads are found again. */
function toDownloadManager({ path }: DownloadOptions): AddAndroidDownloads {
  const title = path.split('/').at(-1) ?? '';
  // Version 10 and later take no path into the public folder, and call the file by its title.
  const place = Number(Platform.Version) >= 29 ? { storeInDownloads: true } : { path: `${LegacyDownloadDir}/${title}` };
  return { useDownloadManager: true, notification: true, mediaScannable: true, description: '', title, ...place };
}

const isForDownloadManager = ({ path, isKept }: DownloadOptions) =>
  Platform.OS === 'android' && isKept && path.startsWith(folders.downloads);

/** Fetches the address into a file. */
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
      // The download manager tells neither status nor headers, and fails by itself.
      const { status, headers = {} } = response.info() ?? {};
      if (status && (status < 200 || status > 299)) throw new Error(`The server answers ${status}`);
      const type = Object.keys(headers).find((name) => name.toLowerCase() === 'content-type');
      return { path: response.path() || path, contentType: type && headers[type] };
    } catch (error) {
      // Half a file would be taken for the whole one.
      await removeFile(path);
      throw error;
    }
  };

  let isCancelled = false;
  return {
    done: settle(),
    onProgress: (listener) => {
      request.progress({ interval: PROGRESS_INTERVAL }, (received, expected) =>
        listener(Number(received), Number(expected)),
      );
    },
    cancel: () => {
      isCancelled = true;
      request.cancel();
    },
    isCancelled: () => isCancelled,
  };
}

export const fileExists = (path: string): Promise<boolean> => BlobUtil.fs.exists(path);

export async function removeFile(path: string): Promise<void> {
  if (await BlobUtil.fs.exists(path)) await BlobUtil.fs.unlink(path);
}

/** Shows the file in whatever the system has for its type. */
export async function openFile(path: string, contentType: string): Promise<void> {
  if (Platform.OS === 'ios') await BlobUtil.ios.openDocument(path);
  else await BlobUtil.android.actionViewIntent(path, contentType);
}

/** Not every browser can. */
export const canShareFiles = (): boolean => true;

/** Browsers want the press for it to be young. */
export const mayShareNow = (): boolean => true;

/** Opens the system's share sheet, and completes when it is closed. */
export async function shareFile(path: string, contentType?: string): Promise<void> {
  await Sharing.shareAsync(`file://${encodeURI(path)}`, { mimeType: contentType });
}
