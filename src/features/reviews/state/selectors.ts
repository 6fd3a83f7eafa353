import { createSelector } from '@reduxjs/toolkit';
import { getListReach } from '@/core/store/lists';
import { createHelpersSelector } from '@/core/store/loading';
import type { RootState } from '@/core/store/store';
import type { CustomerReview, ReviewConfigEntry } from '@/model/review';
import './reviews'; // Adds the slice that these selectors read.

const NO_CONFIGS: ReviewConfigEntry[] = [];

export const getReviewById = (state: RootState, id: string): CustomerReview | undefined =>
  state.reviews.reviews.entities[id];
export const getReviewsPage = (state: RootState) => state.reviews.page;
export const getReviewsReach = (state: RootState) => getListReach(state.reviews);
/** The profiles; `undefined` until they have loaded. */
export const getReviewsConfig = (state: RootState) => state.reviews.reviewsConfig;
/** The profiles; none until they have loaded. */
export const selectReviewConfig = (state: RootState) => state.reviews.reviewsConfig ?? NO_CONFIGS;
/** Whether there are no profiles because loading them has failed. */
export const getIsConfigMissing = ({ reviews }: RootState) => !reviews.reviewsConfig && reviews.isConfigError;
export const getSelectedReviewConfig = (state: RootState) => state.reviews.selectedReviewConfig;

/** Newest first. */
const getReviews = createSelector(
  [(state: RootState) => state.reviews.listed, (state: RootState) => state.reviews.reviews.entities],
  (listed, entities) => listed.flatMap((id) => entities[id] ?? []),
);

export const getReviewsByCategory = createSelector([getReviews], (all) => ({
  all,
  answered: all.filter(({ reply }) => reply),
  unanswered: all.filter(({ reply }) => !reply),
}));

export const getReviewsHelpers = createHelpersSelector((state) => state.reviews);
