import { useLayoutEffect, useRef } from 'react';
import { useCanMarkRead } from '@/core/helpers/useCanMarkRead';
import { markAsRead } from '../actions/markAsRead';

/**
 * Marks unread entries as read while the conversation is visible. It handles the newest unread entry; then the next
 * older one becomes `newestUnreadId`, until all are read.
 */
export function useReadStatusUpdate(conversationId: string, newestUnreadId?: string) {
  const canMark = useCanMarkRead();
  /** A new object for each return to the conversation, which allows failed entries a new attempt. */
  const visit = useRef({});

  // biome-ignore lint/correctness/useExhaustiveDependencies: tries again when the user returns to the screen
  useLayoutEffect(() => {
    visit.current = {};
  }, [canMark]);

  useLayoutEffect(() => {
    if (canMark && newestUnreadId) void markAsRead(conversationId, newestUnreadId, visit.current);
  }, [canMark, conversationId, newestUnreadId]);
}
