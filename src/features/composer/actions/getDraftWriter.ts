import { createWriter } from '../logic/createWriter';

/** In ms. A draft is saved when nothing was changed for this time. */
const PAUSE = 1000;

const writers = new Map<string, ReturnType<typeof createWriter>>();
/**
 * The writer of a composer's draft on the platform. Every screen that saves this draft uses it, also when it is opened
 * again: a slow save must not end after a newer one, or the older text would return to the composer.
 */
export function getDraftWriter(composerId: string) {
  const writer = writers.get(composerId) ?? createWriter(PAUSE);
  writers.set(composerId, writer);
  return writer;
}
