import { type RefObject, useEffect } from 'react';
import type { ChatListHandle } from './chatListHandle';

type Row = {
  timelineType?: string;
  id?: string;
  noteId?: string;
  attachments?: readonly { id: string }[] | null;
};

type Target = { messageId?: string; attachmentId?: string };

/** The index of the row that contains the entry or file, or -1 if it has not loaded. */
export function findTarget(rows: readonly object[], { messageId, attachmentId }: Target): number {
  return rows.findIndex((row) => {
    const { timelineType, id, noteId, attachments }: Row = row;
    if (timelineType === 'DIVIDER') return false;
    if (messageId && (id === messageId || noteId === messageId)) return true;
    return !!attachmentId && !!attachments?.some((attachment) => attachment.id === attachmentId);
  });
}

type Jump = Target & { ref: RefObject<ChatListHandle | null>; data: readonly object[] };

/** Scrolls to the entry or file for which the screen was opened, as soon as its row has loaded. */
export function useScrollToMessageHandlers({ ref, data, messageId, attachmentId }: Jump) {
  useEffect(() => {
    if (!messageId && !attachmentId) return;
    const index = findTarget(data, { messageId, attachmentId });
    if (index >= 0) ref.current?.scrollToIndex({ index, animated: true, viewPosition: 0.5 });
  }, [ref, data, messageId, attachmentId]);
}
