import { requireNativeModule } from 'expo';
import { Directory, File } from 'expo-file-system';
import * as Sharing from 'expo-sharing';
import { Platform } from 'react-native';
import BlobUtil, { type AddAndroidDownloads } from 'react-native-blob-util';
import { getContentType } from '@/model/fileKinds';
import type { DownloadedFile, DownloadOptions, DownloadRequest, Folders } from './files.types';
import { copyToPublicFolder, isBeforeAndroid10 } from './mediaStore';
import { getPhotoFile } from './newestPhotos';
import { toFileAddress } from './toFileAddress';

const { CacheDir, DocumentDir, DownloadDir, LegacyDownloadDir } = BlobUtil.fs.dirs;
/** `photos` is only used on Android, as a temporary place from which files are moved into the photo library. */
export const folders: Folders = { cache: CacheDir, documents: DocumentDir, downloads: DownloadDir, photos: CacheDir };

const PROGRESS_INTERVAL = 50;

/** The name of the file in Android's public folder for downloads, because users cannot open an app's own folders. */
function getPublicName({ path, isKept }: DownloadOptions): string | undefined {
  const isPublic = Platform.OS === 'android' && isKept && path.startsWith(folders.downloads);
  return isPublic ? path.split('/').at(-1) : undefined;
}

/** Lets Android's download manager save the file. */
function toDownloadManager(title: string): AddAndroidDownloads {
  // Android 10 and later accept no path in the public folder and name the file after the title.
  const place = isBeforeAndroid10() ? { path: `${LegacyDownloadDir}/${title}` } : { storeInDownloads: true };
  return { useDownloadManager: true, notification: true, mediaScannable: true, description: '', title, ...place };
}

/** Copies a file that is on this phone. The package for downloads would crash, since it expects the answer of a server. */
function startCopy(options: DownloadOptions, address: string): DownloadRequest {
  const publicName = getPublicName(options);
  const path = publicName ? `${folders.cache}/${publicName}` : options.path;
  let isCancelled = false;

  const copy = async (): Promise<DownloadedFile> => {
    try {
      new Directory(toFileAddress(path), '..').create({ intermediates: true, idempotent: true });
      await new File(await getPhotoFile(address)).copy(new File(toFileAddress(path)), { overwrite: true });
      if (isCancelled) throw new Error('The copy was cancelled');
      if (!publicName) return { path };
      const publicPath = await copyToPublicFolder(path, getContentType(publicName) ?? '', 'Download');
      await removeFile(path);
      return { path: publicPath };
    } catch (error) {
      await removeFile(path);
      throw error;
    }
  };

  return {
    done: copy(),
    // A copy is finished too soon to show its progress.
    onProgress: () => {},
    cancel: () => {
      isCancelled = true;
    },
    isCancelled: () => isCancelled,
  };
}

/** Downloads the address into a file. A message that is still being sent has files with an address on this phone. */
export function startDownload(options: DownloadOptions, address: string): DownloadRequest {
  if (!/^https?:/i.test(address)) return startCopy(options, address);
  const { path } = options;
  const publicName = getPublicName(options);
  const request = BlobUtil.config({
    path,
    fileCache: true,
    ...(publicName && { addAndroidDownloads: toDownloadManager(publicName) }),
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

/**
 * Opens the file in an app that can show its type, on iOS in the system's preview. If that cannot show it, iOS opens the
 * share sheet: users cannot open the app's folders, so they need another way to the file.
 */
export async function openFile(path: string, contentType?: string): Promise<void> {
  if (Platform.OS === 'ios')
    await requireNativeModule<FilePreview>('CorvalineFilePreview')
      .open(path)
      .catch(() => shareFile(path));
  else if (contentType) await BlobUtil.android.actionViewIntent(path, contentType);
}

/** Always true on phones; some browsers cannot share files. */
export const canShareFiles = (): boolean => true;

/** Always true on phones; browsers only allow it shortly after a press. */
export const mayShareNow = (): boolean => true;

/** Opens the system's share sheet and resolves when it is closed. */
export async function shareFile(path: string, contentType?: string): Promise<void> {
  // iOS finds out the type by itself. If it is given, the package may append an extension, as in "photo.jpg.jpeg".
  await Sharing.shareAsync(toFileAddress(path), Platform.OS === 'android' ? { mimeType: contentType } : {});
}
