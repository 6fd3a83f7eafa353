import { isCodeOutOfReach } from '@/platform/isCodeOutOfReach';
import { sleep } from './sleep';

const RETRY_AFTER = 2000;

/**
 * Loads a part of the app's code and tries again while the browser cannot fetch it, for example
 * offline. A component whose code failed to load would stay broken until the page is reloaded.
 * Errors thrown by the loaded code itself are not repeated.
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
