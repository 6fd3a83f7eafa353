import { Directory, File, Paths } from 'expo-file-system';

/**
 * Android often ends the app while the camera is open above it. The result of the camera is lost then, but the photo lies
 * where the image picker has told the camera to store it. Returns it if only one was taken since the given time.
 */
export function findTakenPhoto(since: number): { uri: string; name: string; size: number } | undefined {
  const folder = new Directory(Paths.cache, 'ImagePicker');
  const files = folder.exists ? folder.list().filter((one) => one instanceof File) : [];
  // A camera that was closed without a photo leaves an empty file.
  const taken = files.filter(({ size, modificationTime }) => size > 0 && (modificationTime ?? 0) >= since);
  const [photo] = taken;
  return photo && taken.length === 1 ? { uri: photo.uri, name: photo.name, size: photo.size } : undefined;
}
