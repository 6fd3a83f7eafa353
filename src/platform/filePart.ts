import { getPhotoFile } from './newestPhotos';

/** The user or the system may have deleted the original since it was picked. Then returns the address of its copy. */
async function findBytes(id: string, uri: string): Promise<string> {
  // Fails if the user no longer lets the app see the photos.
  const original = await getPhotoFile(uri).catch(() => uri);
  const { File } = await import('expo-file-system');
  // iOS has no file for a deleted photo, only its address inside the photo library, which `File` refuses.
  if (original.startsWith('file:') && new File(original).exists) return original;
  const { fileCopies } = await import('./fileCopies');
  return (await fileCopies.find(id)) ?? original;
}

type PickedFile = { id: string; uri: string; name: string; type: string };

/**
 * Makes a part of a multipart form from a file on the device. React Native
 * reads the bytes itself when it sends the form.
 */
export async function toFilePart({ id, uri, name, type }: PickedFile): Promise<Blob> {
  return { uri: await findBytes(id, uri), name, filename: name, type } as unknown as Blob;
}
