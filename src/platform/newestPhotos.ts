import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import type { LibraryPhoto } from './pickers.types';

/** Loaded when it is needed: the share extension's build has no photo library, and starts all the same. */
const loadLibrary = () => import('expo-media-library/legacy');

const MOST = 50;
/** iOS keeps most photos in a format of its own, which is left out: so more are asked for than are shown. */
const ASKED = 400;
const SHOWN = /\.(jpe?g|png)$/i;
const IOS_ADDRESS = 'ph://';

type Answer = { granted: boolean; accessPrivileges?: 'all' | 'limited' | 'none' };
const isEnough = ({ granted, accessPrivileges }: Answer) => granted || accessPrivileges === 'limited';

/** Whether the app may look at the photos, or at some of them. */
export const maySeePhotos = async (): Promise<boolean> =>
  isEnough(await (await loadLibrary()).getPermissionsAsync(false, ['photo']));

/** Asks the user when that is still open. */
export const requestPhotos = async (): Promise<boolean> =>
  isEnough(await (await loadLibrary()).requestPermissionsAsync(false, ['photo']));

/** Only Android gives the address of a file that can be measured at once. */
async function getSize(uri: string): Promise<number | undefined> {
  if (Platform.OS !== 'android') return undefined;
  const file = await BlobUtil.fs.stat(decodeURIComponent(uri.replace('file://', ''))).catch(() => undefined);
  return file && Number(file.size);
}

/** The JPEG and PNG photos taken last, newest first. */
export async function getNewestPhotos(): Promise<LibraryPhoto[]> {
  const { getAssetsAsync } = await loadLibrary();
  const { assets } = await getAssetsAsync({ first: ASKED, mediaType: 'photo', sortBy: 'creationTime' });
  return Promise.all(
    assets
      .filter(({ filename }) => SHOWN.test(filename))
      .slice(0, MOST)
      .map(async ({ uri, filename }) => ({
        uri,
        filename,
        extension: filename.split('.').at(-1),
        fileSize: await getSize(uri),
      })),
  );
}

/** The address of the photo's bytes. iOS names its photos in a way that only the photo library understands. */
export async function getPhotoFile(uri: string): Promise<string> {
  if (!uri.startsWith(IOS_ADDRESS)) return uri;
  const { localUri } = await (await loadLibrary()).getAssetInfoAsync(uri.slice(IOS_ADDRESS.length));
  // What follows the "#" describes how the photo was edited.
  return localUri?.split('#')[0] ?? uri;
}
