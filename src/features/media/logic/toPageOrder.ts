import type { MessageAttachment } from '@/model/timeline';

/**
 * Reverses the files of each message. The lightbox shows the first of all files at the right end, and those of one message
 * have to stand side by side as in the message.
 */
export function toPageOrder(newestFirst: readonly MessageAttachment[]): MessageAttachment[] {
  const messages: MessageAttachment[][] = [];
  for (const file of newestFirst) {
    const latest = messages.at(-1);
    const before = latest?.[0];
    // Files of the team chat have no message id, but those of one message have the same time.
    if (latest && before?.messageId === file.messageId && before.createdAt === file.createdAt) latest.unshift(file);
    else messages.push([file]);
  }
  return messages.flat();
}
