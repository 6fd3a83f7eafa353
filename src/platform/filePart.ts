import { getPhotoFile } from './newestPhotos';

/** A file on the device, as a part of a multipart form. The phone's network layer reads the bytes itself. */
export async function toFilePart({ uri, name, type }: { uri: string; name: string; type: string }): Promise<Blob> {
  return { uri: await getPhotoFile(uri), name, filename: name, type } as unknown as Blob;
}
