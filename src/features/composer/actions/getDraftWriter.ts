import { createWriter } from '../logic/createWriter';

type DraftWriter = ReturnType<typeof createWriter> & {
  /**
   * True since a template has replaced the message's draft on the platform. The next save must happen even if the
   * message has not changed: otherwise its text would be missing there, or the template would open again, though it was
   * sent or closed.
   */
  isReplaced?: boolean;
  /** What this device has saved last. */
  saved?: { text: string; fileIds: string[] };
};

const writers = new Map<string, DraftWriter>();
/**
 * The writer of a composer's draft on the platform. Every screen that saves this draft uses it, also when it is opened
 * again: a slow save must not end after a newer one, or the older text would return to the composer.
 */
export function getDraftWriter(composerId: string): DraftWriter {
  const writer: DraftWriter = writers.get(composerId) ?? createWriter();
  writers.set(composerId, writer);
  return writer;
}
