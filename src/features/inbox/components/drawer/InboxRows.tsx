import { useAppSelector } from '@/core/store/store';
import { getListDrawerInboxes } from '../../actions/getListDrawerInboxes';
import type { InboxCounters } from '../../logic/unreadCounters';
import { DrawerRow } from './DrawerRow';

/**
 * The inboxes of the workspace. Their texts and colours do not come from the store, so a change of the language or the
 * theme does not render them again: this component needs another key then.
 */
export function InboxRows({ counters }: { counters: InboxCounters }) {
  const inboxes = useAppSelector((state) => getListDrawerInboxes(state, counters));
  // An inbox has no identifier of its own; that of its first view is unique.
  return inboxes.map((inbox) => <DrawerRow key={inbox.options?.[0]?.identifier} {...inbox} />);
}
