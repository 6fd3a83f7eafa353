import { forgetAfter } from '@/core/store/endings';
import { createWriter } from '../logic/createWriter';

type DraftWriter = ReturnType<typeof createWriter> & {
  /**
   * True while the platform may have another draft than the composer knows: a template has replaced it, or a save got no
   * answer. The next save must then happen even if nothing seems to have changed. Otherwise a text would be missing there,
   * or one that was deleted or a template that was sent would come back.
   */
  isUnsure?: boolean;
  /**
   * True after a save, until this device has loaded the draft again. Another device may have saved at the same moment and
   * replaced our text without having seen it. If we do not look, its next save makes our text count as deleted by the user.
   */
  isUnchecked?: boolean;
  /** What this device has saved last. */
  saved?: { text: string; fileIds: string[] };
};

const writers = new Map<string, DraftWriter>();
forgetAfter('session', () => writers.clear());

/**
 * The writer of a composer's draft on the platform. Every screen that saves this draft uses it, also when it is opened
 * again: a slow save must not end after a newer one, or the older text would return to the composer.
 */
export function getDraftWriter(composerId: string): DraftWriter {
  const writer: DraftWriter = writers.get(composerId) ?? createWriter();
  writers.set(composerId, writer);
  return writer;
}
