import { sleep } from './sleep';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;

/** Tries again at growing intervals while `attempt` answers false, as long as somebody wants it. */
export async function keepTrying(attempt: () => Promise<boolean> | undefined, isWanted: () => boolean) {
  for (let pause = FIRST_PAUSE; isWanted(); pause = Math.min(pause * 2, LONGEST_PAUSE)) {
    if ((await attempt()) !== false) return;
    await sleep(pause);
  }
}
