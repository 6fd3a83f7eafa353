import { Logger } from '@/core/helpers/Logger';
import { persistor, renewals } from '@/core/store/persistence';
import { store } from '@/core/store/store';
import { fileCopies } from '@/platform/fileCopies';
import { withLimit } from '@/platform/withLimit';
import { getPickedFiles, withAddresses } from '../logic/pickedFiles';
import { type ComposersState, composers } from '../state/composers';

/** The app's start waits for it. What is not found by then is lost. */
const LONGEST_SEARCH = 5000;

const warn = (failure: unknown) => Logger.warn('FILES', 'Picked files end with the app', failure);

async function findAgain(kept: ComposersState): Promise<ComposersState> {
  const all = Object.entries(kept.entities);
  const addresses = new Map<string, string>();
  const find = async (id: string) => {
    const address = await fileCopies.find(id).catch(warn);
    if (address) addresses.set(id, address);
  };
  const ids = [...getPickedFiles(Object.values(kept.entities)).keys()];
  if (ids.length > 0) await withLimit(LONGEST_SEARCH, () => Promise.all(ids.map(find))).catch(warn);
  return { ...kept, entities: Object.fromEntries(all.map(([id, one]) => [id, withAddresses(one, addresses)])) };
}

/**
 * Copies each file that somebody picks, so that it is in its composer again after a restart, and removes the copy when no
 * composer holds the file any more. Where there is no room for a copy, the file is there as long as the app runs.
 */
export async function keepFiles() {
  renewals[composers.reducerPath] = findAgain;
  await persistor.whenRestored;

  const getFiles = () => getPickedFiles(Object.values(store.getState().chatsDraft.entities));
  const copied = new Set(getFiles().keys());
  await fileCopies.keepOnly([...copied]).catch(warn);

  let isAtWork = false;
  let seen: unknown;
  /** One after the other: a file can be gone again before its copy is made. */
  const follow = async () => {
    if (isAtWork) return;
    isAtWork = true;
    while (seen !== store.getState().chatsDraft) {
      seen = store.getState().chatsDraft;
      const files = getFiles();
      for (const id of copied) {
        if (files.has(id)) continue;
        copied.delete(id);
        await fileCopies.remove(id).catch(warn);
      }
      for (const { id, uri } of files.values()) {
        if (copied.has(id)) continue;
        copied.add(id);
        await fileCopies.add(id, uri).catch(warn);
      }
    }
    isAtWork = false;
  };
  store.subscribe(() => void follow());
  void follow();
}
