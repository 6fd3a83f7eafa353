import { setTimeout as wait } from 'node:timers/promises';

/** Waits until something has happened. Fails after about four seconds. */
export async function until(hasHappened: () => boolean): Promise<void> {
  for (let i = 0; !hasHappened(); i++) {
    if (i > 400) throw new Error(`It has not happened: ${hasHappened}`);
    await wait(10);
  }
}
