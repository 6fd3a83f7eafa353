/*
 * Describes the rows of the inbox drawer for its renderer. What never changes about a row, namely
 * its icon, identifier and press action, is built once when the module loads. At each render the
 * hook adds what can change: the title in the current language and, for some rows, a count from
 * `useDrawerCounters`. The counts of single inboxes are passed through under `counters`.
 */
import { isUserLimited } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import type { IconComponent } from '@/design/icons/types';
import type { DrawerItem } from '@/design/lists/Drawer';
import { colors } from '@/design/theme/colors';
import { useLocalization } from '@/i18n/useLocalization';
import { onDrawerItemPress } from '../actions/onDrawerItemPress';
import { EMPTY_FILTERS_PAYLOAD } from '../state/filters';
import type { InboxFilters } from '../state/types';
import { useDrawerCounters } from './useDrawerCounters';

/** A row of the drawer that shows conversations of all inboxes. */
const createView = (Icon: IconComponent, patch: Partial<InboxFilters>, view?: string) => ({
  Icon,
  iconProps: { width: 20, height: 20, color: colors.lunar.dark740 },
  identifier: ['main', view].filter(Boolean).join(':'),
  onPress: onDrawerItemPress({ inbox: { id: '', name: '' }, ...patch }),
});

/**
 * The last argument becomes the end of the identifier, as in `main:OWN`. `all` passes none, so its
 * identifier is plain `main`. Two views with the same ending would get the same identifier.
 */
const views = {
  all: createView(icons.messagesSquare, EMPTY_FILTERS_PAYLOAD),
  assigned: createView(icons.userCheck, { assignmentStatus: ['OWN'] }, 'OWN'),
  unassigned: createView(icons.userX, { assignmentStatus: ['UNASSIGNED'] }, 'UNASSIGNED'),
  unseen: createView(icons.mail, { readStatus: 'UNREAD' }, 'UNREAD'),
  highlighted: createView(icons.star, { status: 'OPEN', highlighted: true }, 'highlighted'),
  trash: createView(icons.trash2, { status: 'ARCHIVED' }, 'ARCHIVED'),
  spam: createView(icons.octagonAlert, { status: 'SPAM' }, 'SPAM'),
};

/** The drawer's views of all inboxes, and the unread count of each inbox. */
export function useDrawerConfig() {
  const { drawer } = useLocalization().t.inbox;
  const isLimited = useAppSelector(isUserLimited);
  const { hashedCounters, ...counts } = useDrawerCounters();
  // The order here is the order of the array. A limited user gets six rows instead of seven,
  // because the unassigned view is left out. `all` and `unseen` share `unreadCount`; trash and
  // spam carry no count.
  const categories: DrawerItem[] = [
    { ...views.all, title: drawer.all(), count: counts.unreadCount },
    { ...views.assigned, title: drawer.assigned(), count: counts.assignedCount },
    ...(isLimited ? [] : [{ ...views.unassigned, title: drawer.unassigned(), count: counts.notAssignedCount }]),
    { ...views.unseen, title: drawer.unseen(), count: counts.unreadCount },
    { ...views.highlighted, title: drawer.highlighted(), count: counts.highlightedUnreadCount },
    { ...views.trash, title: drawer.trash() },
    { ...views.spam, title: drawer.spam() },
  ];
  return { categories, counters: hashedCounters };
}
