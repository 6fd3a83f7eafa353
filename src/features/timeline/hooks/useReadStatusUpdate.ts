import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { AppStateTypes, useAppState } from '@/core/helpers/useAppState';
import { useNetworkState } from '@/platform/network';
import { markAsRead } from '../actions/markAsRead';

/**
 * Marks unread entries read while somebody looks at the conversation. Each mark makes the next older one the newest
 * unread, so that all get their turn.
 */
export function useReadStatusUpdate(conversationId: string, newestUnreadId?: string) {
  const isFocused = useIsFocused();
  const isActive = useAppState() === AppStateTypes.ACTIVE;
  const { isConnected } = useNetworkState();
  const canMark = isFocused && isActive && isConnected !== false;
  /** Another one for each return to the conversation. */
  const visit = useRef({});

  // biome-ignore lint/correctness/useExhaustiveDependencies: each return gives what has failed another chance
  useLayoutEffect(() => {
    visit.current = {};
  }, [canMark]);

  useLayoutEffect(() => {
    if (canMark && newestUnreadId) markAsRead(conversationId, newestUnreadId, visit.current);
  }, [canMark, conversationId, newestUnreadId]);
}
