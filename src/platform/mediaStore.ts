import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

type MediaFile = Parameters<typeof BlobUtil.MediaCollection.createMediafile>[0];
type MediaKind = Parameters<typeof BlobUtil.MediaCollection.createMediafile>[1];

/** Before Android 10, apps need a permission to write into the public folders, and have to report new files there. */
export const isBeforeAndroid10 = () => Number(Platform.Version) < 29;

/** Not with `copyToMediaStore`: before Android 10 it never answers if the device has no space for the copy. */
async function copyBeforeAndroid10(path: string, file: MediaFile, kind: MediaKind) {
  const address = await BlobUtil.MediaCollection.createMediafile(file, kind);
  const copy = decodeURIComponent(address.replace('file://', ''));
  try {
    await BlobUtil.fs.cp(path, copy);
  } catch (error) {
    await BlobUtil.fs.unlink(copy);
    throw error;
  }
  await BlobUtil.fs.scanFile([{ path: copy, mime: file.mimeType }]);
  return copy;
}

/** Copies a file into the public folder for its kind. Returns the address of the copy, before Android 10 its path. */
export async function copyToPublicFolder(path: string, mimeType: string, kind: MediaKind): Promise<string> {
  const file = { name: path.split('/').at(-1) ?? '', parentFolder: '', mimeType };
  if (isBeforeAndroid10()) return copyBeforeAndroid10(path, file, kind);
  return BlobUtil.MediaCollection.copyToMediaStore(file, kind, path);
}
