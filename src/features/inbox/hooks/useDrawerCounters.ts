import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect } from 'react';
import { getActor } from '@/core/session/Actor';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { refreshUnread } from '@/core/unread/refreshUnread';
import { getUnreadConversations } from '@/core/unread/selectors';
import { toDrawerCounters } from '../logic/unreadCounters';
import { getMutedInboxes } from '../state/inboxSelectors';

/** The unread counts of the drawer. Muted inboxes are left out. */
export function useDrawerCounters() {
  const { id } = useAppSelector(getSignedInUserIds);
  const unread = useAppSelector(getUnreadConversations);
  const muted = useAppSelector(getMutedInboxes);
  const isOpen = useDrawerStatus() === 'open';
  // There is no live event when a colleague reads a conversation: ask whenever the drawer opens.
  useEffect(() => {
    if (isOpen) void refreshUnread(getActor().workspaceId);
  }, [isOpen]);

  const mutedIds = new Set(muted.map((inbox) => inbox.id));
  return toDrawerCounters(
    unread.filter(({ inboxId }) => !mutedIds.has(inboxId)),
    id,
  );
}
