import { type RefObject, useEffect, useRef } from 'react';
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

/**
 * Scrolls to the entry or file for which the screen was opened, as soon as its row has loaded, and again when rows load
 * above it. Only the first time is animated: while older rows load, each animation would begin at the oldest end, where
 * the list loads still older ones, without end.
 */
export function useScrollToMessageHandlers({ ref, data, messageId, attachmentId }: Jump) {
  const reached = useRef<string>(undefined);
  const target = messageId || attachmentId;
  const index = target ? findTarget(data, { messageId, attachmentId }) : -1;
  // Depend on the index, not on `data`: that can be a new array in each render, and each would scroll the list back.
  useEffect(() => {
    if (index >= 0) ref.current?.scrollToIndex({ index, animated: reached.current !== target, viewPosition: 0.5 });
    if (index >= 0 || !target) reached.current = target;
  }, [ref, index, target]);
}
