import { createSelector } from '@reduxjs/toolkit';
import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import type { RootState } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import type { ReviewConfigEntry } from '@/model/review';
import { selectReviewConfig } from './selectors';

/** The id of the row "all profiles". It exists only in the app, so never send it to the platform. */
export const ALL_REVIEWS = 'ALL';

/** "with_all" adds the row "all profiles". */
type Mode = 'with_all' | 'default';

/** The profiles that match the query, best match first. Without a query all, in the platform's order. */
export const getQueriedReviewConfigs = createSelector(
  [
    selectReviewConfig,
    (_: RootState, query: string) => query,
    (_: RootState, _query: string, mode: Mode = 'with_all') => mode,
    () => getTranslator().reviewConfigDialog.allReviews(),
  ],
  (configs, query, mode, name): (Pick<ReviewConfigEntry, 'id' | 'name'> & Partial<ReviewConfigEntry>)[] => {
    if (configs.length === 0) return configs;
    if (mode === 'with_all') return fuzzySearch([{ id: ALL_REVIEWS, name }, ...configs], query, ['name']);
    // Search the internal name too, since the list shows it if there is one.
    return fuzzySearch(configs, query, ['internalName', 'name']);
  },
);
