import type { LocalAttachment } from '@/model/files';

/**
 * The files of a composer after the platform has told those of its draft. `base`: the ids of those that both had at last.
 * Added or taken out on either side counts; one that is not uploaded yet the platform cannot know.
 */
export function mergeFiles(
  picked: readonly LocalAttachment[],
  base: readonly string[],
  stored: readonly LocalAttachment[],
): LocalAttachment[] {
  const isStored = (id?: string) => stored.some(({ fileId }) => fileId === id);
  const kept = picked.filter(({ fileId }) => !fileId || !base.includes(fileId) || isStored(fileId));
  const isNew = ({ fileId = '' }: LocalAttachment) =>
    !base.includes(fileId) && !picked.some((file) => file.fileId === fileId);
  return [...stored.filter(isNew), ...kept];
}
