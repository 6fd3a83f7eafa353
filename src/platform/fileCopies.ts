import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import { getPhotoFile } from './newestPhotos';

/** Not the one for caches, which the system empties. Its address changes with updates of the app: only names last. */
const getFolder = () => new Directory(Paths.document, 'picked-files');

/** A key can hold whole addresses, which make no file names. */
const toName = (key: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, key);

/** Those whose names begin with one of the given ones. */
function findFiles(names: readonly string[]) {
  const folder = getFolder();
  return folder.exists ? folder.list().filter((one) => names.some((name) => one.name.startsWith(name))) : [];
}

/** Copies that the app keeps of files which somebody has picked. What the pickers hand over is gone after a while. */
export const fileCopies = {
  async add(key: string, uri: string): Promise<void> {
    const folder = getFolder();
    folder.create({ intermediates: true, idempotent: true });
    const source = new File(await getPhotoFile(uri));
    // The app can end in the middle of it, and half a file would be taken for the whole one.
    const unfinished = new File(folder, 'unfinished');
    await source.copy(unfinished, { overwrite: true });
    // Players tell by its ending what a file holds.
    await unfinished.move(new File(folder, (await toName(key)) + source.extension), { overwrite: true });
  },

  /** The present address of the copy. */
  async find(key: string): Promise<string | undefined> {
    return findFiles([await toName(key)])[0]?.uri;
  },

  async remove(key: string): Promise<void> {
    for (const copy of findFiles([await toName(key)])) copy.delete();
  },

  /** Removes all others. */
  async keepOnly(keys: readonly string[]): Promise<void> {
    const kept = findFiles(await Promise.all(keys.map(toName))).map(({ uri }) => uri);
    for (const copy of findFiles([''])) if (!kept.includes(copy.uri)) copy.delete();
  },
};
