import { isEqual } from '@/core/helpers/isEqual';
import { useAppSelector } from '@/core/store/store';
import { getListDrawerInboxes } from '../../actions/getListDrawerInboxes';
import type { InboxCounters } from '../../logic/unreadCounters';
import { DrawerRow } from './DrawerRow';

/**
 * The inboxes of the workspace. It keeps the texts and colours of its first render: change its key with language or
 * theme.
 */
export function InboxRows({ counters }: { counters: InboxCounters }) {
  const inboxes = useAppSelector((state) => getListDrawerInboxes(state, counters), isEqual);
  // An inbox has no identifier of its own; that of its first view is unique.
  return inboxes.map((inbox) => <DrawerRow key={inbox.options?.[0]?.identifier} {...inbox} />);
}
