import { createWriter } from '../logic/createWriter';

const writers = new Map<string, ReturnType<typeof createWriter>>();
/**
 * The writer of a composer's draft on the platform. Every screen that saves this draft uses it, also when it is opened
 * again: a slow save must not end after a newer one, or the older text would return to the composer.
 */
export function getDraftWriter(composerId: string) {
  const writer = writers.get(composerId) ?? createWriter();
  writers.set(composerId, writer);
  return writer;
}
