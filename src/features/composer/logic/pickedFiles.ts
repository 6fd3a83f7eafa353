import type { LocalAttachment } from '@/model/files';
import { type Composer, isOnItsWay } from '../state/composer';

/** False for GIFs, which stay with their service, and for files from the platform. */
const isOnDevice = ({ uri, variant }: LocalAttachment) => variant !== 'giphy' && !uri.startsWith('http');

/** All files of the composers that exist only on this device, by id. */
export const getPickedFiles = (composers: readonly Composer[]) =>
  new Map(
    composers
      .flatMap(({ files = [], sending = [] }) => [...files, ...sending.filter(isOnItsWay).flatMap((one) => one.files)])
      .filter(isOnDevice)
      .map((file) => [file.id, file]),
  );

/** Sets the new addresses of a composer's files after a restart. Removes files without one: they are lost. */
export function withFileAddresses(composer: Composer, addresses: ReadonlyMap<string, string>): Composer {
  const renew = (files: readonly LocalAttachment[]) =>
    files.flatMap((file) => {
      if (!isOnDevice(file)) return file;
      const uri = addresses.get(file.id);
      return uri ? { ...file, uri } : [];
    });
  const { files = [], sending, stored } = composer;
  const found = renew(files);
  const lost = files.filter(({ id }) => !found.some((file) => file.id === id)).map(({ fileId }) => fileId);
  return {
    ...composer,
    files: found,
    sending: sending?.map((one) => (isOnItsWay(one) ? { ...one, files: renew(one.files) } : one)),
    // Forget that the draft had the lost files. Otherwise the merge would take them for files that the user has
    // removed.
    stored: stored && { ...stored, fileIds: stored.fileIds.filter((id) => !lost.includes(id)) },
  };
}
