import { sleep } from './sleep';

const RETRY_AFTER = 2000;

/** Fetches a piece of the app's code. The browser may be offline, and what has failed once would fail for ever. */
export async function loadPatiently<Loaded>(load: () => Promise<Loaded>): Promise<Loaded> {
  try {
    return await load();
  } catch {
    await sleep(RETRY_AFTER);
    return loadPatiently(load);
  }
}
