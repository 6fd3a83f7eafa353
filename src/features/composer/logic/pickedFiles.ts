import type { LocalAttachment } from '@/model/files';
import type { Composer } from '../state/composers';

const isOnDevice = ({ uri }: LocalAttachment) => !uri.startsWith('http');

/** What is back from being sent stands in the composer itself. */
const isOnItsWay = ({ status }: { status: string }) => status === 'underWay' || status === 'unsure';

/** The files of all composers that are nowhere but on this device, by their ids. */
export const getPickedFiles = (composers: readonly Composer[]) =>
  new Map(
    composers
      .flatMap(({ files = [], sending = [] }) => [...files, ...sending.filter(isOnItsWay).flatMap((one) => one.files)])
      .filter(isOnDevice)
      .map((file) => [file.id, file]),
  );

/** A composer after a restart. `addresses`: where its files are now. Those that have none are lost. */
export function withAddresses(composer: Composer, addresses: ReadonlyMap<string, string>): Composer {
  const renew = (files: readonly LocalAttachment[]) =>
    files.flatMap((file) => {
      const uri = isOnDevice(file) ? addresses.get(file.id) : file.uri;
      return uri ? { ...file, uri } : [];
    });
  const { files = [], sending, stored } = composer;
  const found = renew(files);
  const lost = files.filter(({ id }) => !found.some((file) => file.id === id)).map(({ fileId }) => fileId);
  return {
    ...composer,
    files: found,
    sending: sending?.map((one) => (isOnItsWay(one) ? { ...one, files: renew(one.files) } : one)),
    // Nobody has taken those out: they come back with the draft.
    stored: stored && { ...stored, fileIds: stored.fileIds.filter((id) => !lost.includes(id)) },
  };
}
