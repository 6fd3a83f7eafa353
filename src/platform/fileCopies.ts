import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import { getPhotoFile } from './newestPhotos';

/**
 * Not the cache folder, because the system may empty it. An app update can change the folder's address, and with it those
 * of the copies: after each start, ask `find` for them again.
 */
const getFolder = () => new Directory(Paths.document, 'picked-files');

/** Keys can contain addresses, which are not valid file names. */
const toName = (key: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, key);

/** Files whose names begin with one of the given names. */
function findFiles(names: readonly string[]) {
  const folder = getFolder();
  return folder.exists ? folder.list().filter((one) => names.some((name) => one.name.startsWith(name))) : [];
}

/** Keeps copies of files that the user has picked, since the originals from the pickers are deleted after a while. */
export const fileCopies = {
  async add(key: string, uri: string): Promise<void> {
    const folder = getFolder();
    folder.create({ intermediates: true, idempotent: true });
    const source = new File(await getPhotoFile(uri));
    const name = await toName(key);
    // Copy under a temporary name first. If the app stops during the copy, an
    // incomplete file would otherwise count as complete.
    const unfinished = new File(folder, `unfinished-${name}`);
    await source.copy(unfinished, { overwrite: true });
    // Keep the extension: players use it to find out the file's type.
    await unfinished.move(new File(folder, name + source.extension), { overwrite: true });
  },

  /** The copy's current address, if there is one. */
  async find(key: string): Promise<string | undefined> {
    return findFiles([await toName(key)])[0]?.uri;
  },

  async remove(key: string): Promise<void> {
    for (const copy of findFiles([await toName(key)])) copy.delete();
  },

  /** Removes the copies of all other keys. */
  async keepOnly(keys: readonly string[]): Promise<void> {
    const kept = findFiles(await Promise.all(keys.map(toName))).map(({ uri }) => uri);
    for (const copy of findFiles([''])) if (!kept.includes(copy.uri)) copy.delete();
  },
};
