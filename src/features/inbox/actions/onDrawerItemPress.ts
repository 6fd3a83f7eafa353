import { CommonActions } from '@react-navigation/native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { closeDrawer, navigationRef } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { NOT_AVAILABLE_FOR_HIGHLIGHT } from '../logic/listSettings';
import { getAppliedFilters } from '../state/filterSelectors';
import { applyFilters, EMPTY_FILTERS_PAYLOAD } from '../state/filters';
import { setExpandedInboxId } from '../state/inboxes';
import type { InboxFilters } from '../state/types';

/**
 * Returns what a press on a view of the drawer does: the view's filters replace all others. A view without a status keeps
 * the present one, even if that is the trash.
 */
export const onDrawerItemPress = (patch: Partial<InboxFilters>) =>
  withHaptic(() => {
    const { status = getAppliedFilters(store.getState()).status } = patch;
    // The inbox is the focused screen: its `TabBar` reads this parameter and changes to the tab.
    if (patch.status && !NOT_AVAILABLE_FOR_HIGHLIGHT.includes(status) && navigationRef.isReady())
      navigationRef.dispatch(CommonActions.setParams({ status }));
    store.dispatch(applyFilters({ ...EMPTY_FILTERS_PAYLOAD, ...patch, status }));
    if (!patch.inbox?.id) store.dispatch(setExpandedInboxId(null));
    closeDrawer();
  });
