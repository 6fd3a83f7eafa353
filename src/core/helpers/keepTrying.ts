import { sleep } from './sleep';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;

/**
 * Calls `attempt` until it resolves to true, at growing intervals, as long as `isWanted` returns true. `undefined` means
 * that there is nothing to do, and ends it too.
 */
export async function keepTrying(attempt: () => Promise<boolean> | undefined, isWanted: () => boolean) {
  for (let pause = FIRST_PAUSE; isWanted(); pause = Math.min(pause * 2, LONGEST_PAUSE)) {
    if ((await attempt()) !== false) return;
    // Not all apps at the same moment: after an outage of the platform they would all go on asking together.
    await sleep(pause * (0.5 + Math.random() / 2));
  }
}
