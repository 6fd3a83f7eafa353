import { createSelector } from '@reduxjs/toolkit';
import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import type { RootState } from '@/core/store/store';
import { byName } from '@/model/byName';
import type { InboxReference } from '@/model/conversation';
import { getInboxes } from './inboxSelectors';

/** The inboxes that match the query. Without a query all of them. */
const getQueriedInboxes = createSelector([getInboxes, (_: RootState, query?: string) => query], (inboxes, query) =>
  query ? fuzzySearch(inboxes, query, ['name']) : inboxes,
);

/** The inboxes to which a conversation can be moved, grouped by access. A line separates the second group from the first. */
export const getSectionedInboxes = createSelector(
  [getQueriedInboxes, (_: RootState, _query?: string, excluded?: Partial<InboxReference>) => excluded?.id],
  (inboxes, excludedId) => {
    const offered = inboxes.filter(({ id }) => id !== excludedId).sort(byName);
    const accessible = offered.filter(({ accessAllowed }) => accessAllowed);
    const others = offered.filter(({ accessAllowed }) => !accessAllowed);
    return [
      { type: 'IGNORE' as const, data: accessible },
      { type: accessible.length > 0 ? ('DIVIDER' as const) : ('IGNORE' as const), data: others },
    ].filter(({ data }) => data.length > 0);
  },
);
