import { identity } from './identity';
import type { LibraryPhoto, PickedAsset } from './pickers.types';

const MOST = 50;
let photos: LibraryPhoto[] = [];

const forgetPhotos = () => {
  photos = [];
};

/**
 * A page cannot read the photo library. Instead the list shows photos that the user has picked before. They are
 * forgotten at the sign-out, since the page stays open for the next user.
 */
export function rememberPhotos(assets: PickedAsset[]): void {
  const picked = assets
    .filter(({ mime }) => mime === 'image/jpeg' || mime === 'image/png')
    .map(({ path, filename = '', mime = '', size }) => ({
      uri: path,
      filename,
      extension: mime.split('/')[1],
      fileSize: size,
    }));
  photos = [...picked, ...photos].slice(0, MOST);
  identity.getSession().addEventListener('abort', forgetPhotos);
}

export const maySeePhotos = async (): Promise<boolean> => true;
export const requestPhotos = async (): Promise<boolean> => true;
export const getNewestPhotos = async (): Promise<LibraryPhoto[]> => photos;
export const getPhotoFile = async (uri: string): Promise<string> => uri;
