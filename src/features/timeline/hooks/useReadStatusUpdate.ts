import { useLayoutEffect, useRef } from 'react';
import { useCanMarkRead } from '@/core/helpers/useCanMarkRead';
import { markAsRead } from '../actions/markAsRead';

/**
 * Marks unread entries, newest first, as read while the conversation is visible. All at once: if each waited for the
 * render that follows from the one before, React would give up after fifty.
 */
export function useReadStatusUpdate(conversationId: string, unread: readonly string[]) {
  const canMark = useCanMarkRead();
  /** A new object for each return to the conversation, which allows failed entries a new attempt. */
  const visit = useRef({});

  // biome-ignore lint/correctness/useExhaustiveDependencies: tries again when the user returns to the screen
  useLayoutEffect(() => {
    visit.current = {};
  }, [canMark]);

  useLayoutEffect(() => {
    if (canMark) for (const id of unread) void markAsRead(conversationId, id, visit.current);
  }, [canMark, conversationId, unread]);
}
