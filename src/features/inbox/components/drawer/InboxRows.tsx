import { isEqual } from '@/core/helpers/isEqual';
import { useAppSelector } from '@/core/store/store';
import type { InboxCounters } from '../../logic/unreadCounters';
import { getListDrawerInboxes } from '../../state/drawerInboxes';
import { DrawerRow } from './DrawerRow';

/** The inboxes of the workspace. Their texts and colours are those of the first draw: give it a new key for others. */
export function InboxRows({ counters }: { counters: InboxCounters }) {
  const inboxes = useAppSelector((state) => getListDrawerInboxes(state, counters), isEqual);
  // An inbox is named by its first view.
  return inboxes.map((inbox) => <DrawerRow key={inbox.options?.[0]?.identifier} {...inbox} />);
}
