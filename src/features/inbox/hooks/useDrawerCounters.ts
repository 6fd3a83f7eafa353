import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect } from 'react';
import { getActor } from '@/core/session/Actor';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { refreshUnread } from '@/core/unread/refreshUnread';
import { getUnreadConversations } from '@/core/unread/selectors';
import { toDrawerCounters } from '../logic/unreadCounters';
import { getMutedInboxes } from '../state/inboxSelectors';

const keepCounts = () => true;

/** The unread counts of the drawer. Muted inboxes are left out. */
export function useDrawerCounters() {
  const isOpen = useDrawerStatus() === 'open';
  const { id } = useAppSelector(getSignedInUserIds);
  const muted = useAppSelector(getMutedInboxes);
  // The drawer is mounted all the time. While it is closed, new messages must not render it again.
  const unread = useAppSelector(getUnreadConversations, isOpen ? undefined : keepCounts);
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
