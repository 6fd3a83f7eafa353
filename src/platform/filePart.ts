import { getPhotoFile } from './newestPhotos';

/**
 * Makes a part of a multipart form from a file on the device. React Native
 * reads the bytes itself when it sends the form.
 */
export async function toFilePart({ uri, name, type }: { uri: string; name: string; type: string }): Promise<Blob> {
  return { uri: await getPhotoFile(uri), name, filename: name, type } as unknown as Blob;
}
