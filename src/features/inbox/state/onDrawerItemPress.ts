import { CommonActions } from '@react-navigation/native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { closeDrawer, navigationRef } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { NOT_AVAILABLE_FOR_HIGHLIGHT } from '../logic/listSettings';
import { getAppliedFilters } from './filterSelectors';
import { EMPTY_FILTERS_PAYLOAD, setFilters } from './filters';
import { setExpandedInboxId } from './inboxes';
import type { InboxFilters } from './types';

/** The press on a view of the drawer. What the view does not name is no longer filtered; the status tab stays. */
export const onDrawerItemPress = (patch: Partial<InboxFilters>) =>
  withHaptic(() => {
    const { status = getAppliedFilters(store.getState()).status } = patch;
    if (Object.keys(patch).length > 0) {
      // The focused screen is the inbox under the drawer: its tab bar turns to the wanted status.
      if (patch.status && !NOT_AVAILABLE_FOR_HIGHLIGHT.includes(status) && navigationRef.isReady())
        navigationRef.dispatch(CommonActions.setParams({ status }));
      store.dispatch(setFilters({ filters: { ...EMPTY_FILTERS_PAYLOAD, ...patch, status } }));
    }
    if (!patch.inbox?.id) store.dispatch(setExpandedInboxId(null));
    closeDrawer();
  });
