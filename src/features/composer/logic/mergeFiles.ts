import type { LocalAttachment } from '@/model/files';

/**
 * Merges the files picked here with those of the platform's draft. `base` has the ids of the files that both had when
 * they last agreed. Additions and removals of both sides are kept, and so are files that are not uploaded yet.
 */
export function mergeFiles(
  picked: readonly LocalAttachment[],
  base: readonly string[],
  stored: readonly LocalAttachment[],
): LocalAttachment[] {
  const isStored = (id: string) => stored.some(({ fileId }) => fileId === id);
  const kept = picked.filter(({ fileId }) => !fileId || !base.includes(fileId) || isStored(fileId));
  const isNew = ({ fileId = '' }: LocalAttachment) =>
    !base.includes(fileId) && !picked.some((file) => file.fileId === fileId);
  return [...stored.filter(isNew), ...kept];
}
