import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { logout, reset, resetsOn, signIn } from '@/core/store/lifecycle';
import { root } from '@/core/store/store';
import type { Page } from '@/model/page';
import type { CustomerReview, ReviewConfigEntry } from '@/model/review';
import {
  addComment,
  changeSelectedReviewConfig,
  deleteComment,
  deleteReview,
  getReviews,
  getReviewsConfig,
} from './actions';

export const reviewsAdapter = createEntityAdapter<CustomerReview>({
  sortComparer: (a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt),
});

const initialState = {
  reviews: reviewsAdapter.getInitialState(),
  page: { current: 0, next: 0, previous: 0 } as Page,
  isLoading: false,
  isError: false,
  /** The load that was started last. Only its end is the end of loading. */
  lastLoad: undefined as string | undefined,
  /** Absent until they have arrived. */
  reviewsConfig: undefined as ReviewConfigEntry[] | undefined,
  isConfigError: false,
  /** Absent: the reviews of all profiles show. */
  selectedReviewConfig: undefined as ReviewConfigEntry | undefined,
};
export type ReviewsState = typeof initialState;

function setReply({ reviews }: ReviewsState, id: string, reply: CustomerReview['reply']) {
  const review = reviews.entities[id];
  if (!review) return;
  if (reply) review.reply = reply;
  else delete review.reply;
}

export const reviews = createSlice({
  name: 'reviews',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    resetsOn(builder, initialState, signIn.pending, logout.pending, reset.fulfilled);
    builder
      .addCase(changeSelectedReviewConfig, (state, { payload }) => {
        state.selectedReviewConfig = payload.reviewConfig;
      })
      .addCase(getReviews.pending, (state, { meta }) => {
        state.isLoading = true;
        state.isError = false;
        state.lastLoad = meta.requestId;
        if (meta.arg.reset) reviewsAdapter.removeAll(state.reviews);
      })
      .addCase(getReviews.fulfilled, (state, { payload, meta }) => {
        if (state.lastLoad === meta.requestId) state.isLoading = false;
        // Another profile has been chosen meanwhile: these are not its reviews.
        if (!payload || payload.configId !== state.selectedReviewConfig?.id) return;
        state.isError = false;
        reviewsAdapter.upsertMany(state.reviews, payload.reviews);
        if (!meta.arg.keepPage) state.page = payload.page;
      })
      .addCase(getReviews.rejected, (state, { meta }) => {
        if (state.lastLoad !== meta.requestId) return;
        state.isLoading = false;
        state.isError = !meta.aborted;
      })
      .addCase(getReviewsConfig.pending, (state) => {
        state.isConfigError = false;
      })
      .addCase(getReviewsConfig.rejected, (state, { meta }) => {
        state.isConfigError = !meta.aborted;
      })
      .addCase(getReviewsConfig.fulfilled, (state, { payload }) => {
        state.reviewsConfig = payload.reviewsConfig;
      })
      .addCase(addComment.pending, (state, { meta: { arg } }) =>
        setReply(state, arg.reviewId, { comment: arg.comment, updatedAt: new Date().toISOString() }),
      )
      .addCase(addComment.rejected, (state, { meta: { arg } }) => setReply(state, arg.reviewId, undefined))
      .addCase(deleteComment.pending, (state, { meta: { arg } }) => setReply(state, arg.reviewId, undefined))
      .addCase(deleteComment.rejected, (state, { meta: { arg } }) => setReply(state, arg.reviewId, arg.fallback.reply))
      .addCase(deleteReview.pending, (state, { meta: { arg } }) => {
        reviewsAdapter.removeOne(state.reviews, arg.id);
      })
      .addCase(deleteReview.rejected, (state, { meta: { arg } }) => {
        if (arg.fallback) reviewsAdapter.upsertOne(state.reviews, arg.fallback);
      });
  },
});

reviews.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    reviews: ReviewsState;
  }
}
