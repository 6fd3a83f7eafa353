import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { AppStateTypes, useAppState } from '@/core/helpers/useAppState';
import { useNetworkState } from '@/platform/network';
import { markAsRead } from '../actions/markAsRead';

/**
 * Marks unread entries as read while the conversation is visible. It handles the newest unread entry; then the next
 * older one becomes `newestUnreadId`, until all are read.
 */
export function useReadStatusUpdate(conversationId: string, newestUnreadId?: string) {
  const isFocused = useIsFocused();
  const isActive = useAppState() === AppStateTypes.ACTIVE;
  const { isConnected } = useNetworkState();
  const canMark = isFocused && isActive && isConnected !== false;
  /** A new object for each return to the conversation, which allows failed entries a new attempt. */
  const visit = useRef({});

  // biome-ignore lint/correctness/useExhaustiveDependencies: tries again when the user returns to the screen
  useLayoutEffect(() => {
    visit.current = {};
  }, [canMark]);

  useLayoutEffect(() => {
    if (canMark && newestUnreadId) markAsRead(conversationId, newestUnreadId, visit.current);
  }, [canMark, conversationId, newestUnreadId]);
}
