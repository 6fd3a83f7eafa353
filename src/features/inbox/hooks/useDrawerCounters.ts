import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isEqual } from '@/core/helpers/isEqual';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store, useAppSelector } from '@/core/store/store';
import type { UnreadConversation } from '@/model/conversation';
import { toDrawerCounters } from '../logic/unreadCounters';
import { getUnreadConversations } from '../state/actions';
import { getMutedInboxes } from '../state/inboxSelectors';

/** The unread conversations outside muted inboxes, as they were when the drawer was last opened. */
export function useAllConversations(): UnreadConversation[] {
  const isOpen = useDrawerStatus() === 'open';
  const [list, setList] = useState<UnreadConversation[]>([]);
  const isFirst = useRef(true);

  const load = useEffectEvent(async () => {
    if (!isOpen && !isFirst.current) return;
    const outcome = await store.dispatch(getUnreadConversations());
    isFirst.current = false;
    // No counts would say that nothing waits.
    if (!getUnreadConversations.fulfilled.match(outcome)) return;
    const muted = new Set(getMutedInboxes(store.getState()).map(({ id }) => id));
    const next = outcome.payload.filter(({ inboxId }) => !muted.has(inboxId));
    setList((current) => (isEqual(current, next) ? current : next));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: what changes while the drawer is open is asked for again
  useEffect(() => void load(), [isOpen, list]);
  return list;
}

export function useDrawerCounters() {
  const { id } = useAppSelector(getSignedInUserIds);
  return toDrawerCounters(useAllConversations(), id);
}
