import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import type { LibraryPhoto } from './pickers.types';
import { toFileAddress } from './toFileAddress';

/** Loaded only when needed, because the app loads this file at its start. */
const loadLibrary = () => import('expo-media-library/legacy');

const MOST = 50;
/** iOS stores most photos in a format that is left out here, so request more photos than are shown. */
const ASKED = 400;
const SHOWN = /\.(jpe?g|png)$/i;
const IOS_ADDRESS = 'ph://';

type Answer = { granted: boolean; accessPrivileges?: 'all' | 'limited' | 'none' };
const isEnough = ({ granted, accessPrivileges }: Answer) => granted || accessPrivileges === 'limited';

/** Whether the app has permission for all photos or some of them. */
export const maySeePhotos = async (): Promise<boolean> =>
  isEnough(await (await loadLibrary()).getPermissionsAsync(false, ['photo']));

/**
 * Asks the user for permission if they have not decided yet. Not if they have allowed some of the photos: Android would let
 * them choose anew each time.
 */
export const requestPhotos = async (): Promise<boolean> =>
  (await maySeePhotos()) || isEnough(await (await loadLibrary()).requestPermissionsAsync(false, ['photo']));

/**
 * On Android the library returns "file://" and the plain path, which is not a valid address for every name. The size can
 * be read directly only there.
 */
async function locate(uri: string): Promise<{ uri: string; fileSize?: number }> {
  if (Platform.OS !== 'android') return { uri };
  const path = uri.replace('file://', '');
  // A photo whose size cannot be read can still be chosen.
  const file = await BlobUtil.fs.stat(path).catch(() => undefined);
  return { uri: toFileAddress(path), fileSize: file && Number(file.size) };
}

/** The latest JPEG and PNG photos, newest first. */
export async function getNewestPhotos(): Promise<LibraryPhoto[]> {
  const { getAssetsAsync } = await loadLibrary();
  const { assets } = await getAssetsAsync({ first: ASKED, mediaType: 'photo', sortBy: 'creationTime' });
  return Promise.all(
    assets
      .filter(({ filename }) => SHOWN.test(filename))
      .slice(0, MOST)
      .map(async ({ uri, filename }) => ({
        ...(await locate(uri)),
        filename,
        extension: filename.split('.').at(-1),
      })),
  );
}

/**
 * Returns an address from which the photo can be read. On iOS the library's
 * own addresses work only inside the photo library.
 */
export async function getPhotoFile(uri: string): Promise<string> {
  if (!uri.startsWith(IOS_ADDRESS)) return uri;
  const { getAssetInfoAsync } = await loadLibrary();
  // Null if the photo was deleted, which the package's types leave out.
  const photo: { localUri?: string } | null = await getAssetInfoAsync(uri.slice(IOS_ADDRESS.length));
  // The part after "#" describes how the photo was edited.
  return photo?.localUri?.split('#')[0] ?? uri;
}
