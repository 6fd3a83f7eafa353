import { Logger } from '@/core/helpers/Logger';
import { persistor, repairs } from '@/core/store/persistence';
import { store } from '@/core/store/store';
import { afterSplash } from '@/platform/afterSplash';
import { fileCopies } from '@/platform/fileCopies';
import { withLimit } from '@/platform/withLimit';
import { getPickedFiles, withFileAddresses } from '../logic/pickedFiles';
import type { Composer } from '../state/composer';
import { composers } from '../state/composers';
import { getComposers } from '../state/selectors';
import type { ComposersState } from '../state/shelves';

/** In ms. The start of the app waits for the search; files that it has not found by then are lost. */
const LONGEST_SEARCH = 5000;

const warn = (failure: unknown) =>
  Logger.warn('FILES', 'A copy of a picked file could not be made, found or removed', failure);

/** Adds the photo if the system has ended the app while the camera was open for this composer. */
async function addTakenPhoto(composer: Composer): Promise<Composer> {
  if (!composer.camera) return composer;
  const photo = (await import('@/platform/takenPhoto')).findTakenPhoto(composer.camera);
  if (!photo) return composer;
  await fileCopies.add(photo.uri, photo.uri);
  const file = { ...photo, id: photo.uri, filename: photo.name, type: 'image/jpeg' };
  return { ...composer, files: [...(composer.files ?? []), file] };
}

async function findAgain(kept: ComposersState): Promise<ComposersState> {
  const all = await Promise.all(
    Object.entries(kept.entities).map(async ([id, one]) => {
      const withPhoto = await withLimit(LONGEST_SEARCH, () => addTakenPhoto(one)).catch(warn);
      return [id, withPhoto ?? one] as const;
    }),
  );
  const addresses = new Map<string, string>();
  const find = async (id: string) => {
    const address = await fileCopies.find(id).catch(warn);
    if (address) addresses.set(id, address);
  };
  const ids = [...getPickedFiles(all.map(([, one]) => one)).keys()];
  if (ids.length > 0) await withLimit(LONGEST_SEARCH, () => Promise.all(ids.map(find))).catch(warn);
  return { ...kept, entities: Object.fromEntries(all.map(([id, one]) => [id, withFileAddresses(one, addresses)])) };
}

/**
 * Copies each picked file, so that its composer still has it after a restart. Removes the copy when no composer has the
 * file any more. If there is no space for a copy, the file is lost when the app ends.
 */
export async function keepFiles() {
  repairs[composers.reducerPath] = findAgain;
  await persistor.whenRestored;

  const getFiles = () => getPickedFiles(getComposers(store.getState()));
  const copied = new Set(getFiles().keys());
  // The start of the app does not wait for the tidying.
  await new Promise<void>(afterSplash);
  await fileCopies.keepOnly([...copied]).catch(warn);

  let isAtWork = false;
  let seen: unknown;
  /** Copies and removes one at a time: otherwise the copy of a file could be finished after the file was removed. */
  const follow = async () => {
    if (isAtWork) return;
    isAtWork = true;
    while (seen !== store.getState().chatsDraft) {
      seen = store.getState().chatsDraft;
      const files = getFiles();
      const removed = [...copied].filter((id) => !files.has(id));
      for (const id of removed) {
        copied.delete(id);
        await fileCopies.remove(id).catch(warn);
      }
      const added = [...files.values()].filter(({ id }) => !copied.has(id));
      for (const { id, uri } of added) {
        copied.add(id);
        await fileCopies.add(id, uri).catch(warn);
      }
    }
    isAtWork = false;
  };
  store.subscribe(() => void follow());
  void follow();
}
