import { isCodeOutOfReach } from '@/platform/isCodeOutOfReach';
import { sleep } from './sleep';

const RETRY_AFTER = 2000;

/**
 * Fetches a piece of the app's code. The browser may be offline, and what has failed once would fail for ever. Code that
 * is there and breaks is no reason to wait.
 */
export async function loadPatiently<Loaded>(load: () => Promise<Loaded>): Promise<Loaded> {
  try {
    return await load();
  } catch (error) {
    if (!isCodeOutOfReach(error)) throw error;
    await sleep(RETRY_AFTER);
    return loadPatiently(load);
  }
}
