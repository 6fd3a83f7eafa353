import type { MessageAttachment } from '@/model/timeline';

/**
 * Sorts the files of a conversation, newest first, for the lightbox, which shows the first one at the right end. There the
 * files of one message have to stand side by side as in the message, so this reverses them.
 */
export function toPageOrder(files: readonly MessageAttachment[]): MessageAttachment[] {
  const messages: MessageAttachment[][] = [];
  for (const file of files) {
    const latest = messages.at(-1);
    const before = latest?.[0];
    // Files of the team chat have no message id, but those of one message have the same time.
    if (latest && before?.messageId === file.messageId && before.createdAt === file.createdAt) latest.unshift(file);
    else messages.push([file]);
  }
  return messages.flat();
}
