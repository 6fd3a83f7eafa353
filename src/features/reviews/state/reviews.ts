import { createSlice } from '@reduxjs/toolkit';
import { NotFoundError } from '@/core/api/errors';
import { askAgain } from '@/core/store/askAgain';
import { takePage } from '@/core/store/lists';
import { begin, end, IDLE } from '@/core/store/loading';
import { createRecords } from '@/core/store/records';
import { type RootState, root } from '@/core/store/store';
import { EMPTY_PAGE } from '@/model/page';
import type { CustomerReview, ReviewConfigEntry } from '@/model/review';
import {
  addComment,
  changeSelectedReviewConfig,
  deleteComment,
  deleteReview,
  getReviews,
  getReviewsConfig,
  reloadReview,
} from './actions';

const records = createRecords<CustomerReview>({ comesWhole: true });

const initialState = {
  ...IDLE,
  reviews: records.getInitialState(),
  /** The ids of the chosen profile's reviews, newest first. */
  listed: [] as string[],
  page: EMPTY_PAGE,
  /** The number of reviews on the platform above the first one of `listed`. */
  above: undefined as number | undefined,
  /** The profiles; `undefined` until they have loaded. */
  reviewsConfig: undefined as ReviewConfigEntry[] | undefined,
  isConfigError: false,
  /** `undefined` while the reviews of all profiles are shown. */
  selectedReviewConfig: undefined as ReviewConfigEntry | undefined,
};
type ReviewsState = typeof initialState;

const removeIfNotFound = (state: ReviewsState, id: string, failure: unknown) => {
  if (failure instanceof NotFoundError) records.remove(state.reviews, id);
};

const getTable = ({ reviews }: ReviewsState) => reviews;

export const reviews = createSlice({
  name: 'reviews',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(changeSelectedReviewConfig, (state, { payload }) => {
        state.selectedReviewConfig = payload.reviewConfig;
      })
      .addCase(getReviews.pending, (state, { meta }) => {
        begin(state, meta.requestId);
        if (meta.arg.reset) Object.assign(state, { listed: [], page: EMPTY_PAGE, above: undefined });
      })
      .addCase(getReviews.fulfilled, (state, { payload, meta }) => {
        end(state, meta);
        // Ignore the answer if another profile was chosen meanwhile.
        if (!payload || payload.configId !== state.selectedReviewConfig?.id) return;
        records.answer(state.reviews, meta.requestId, payload.reviews);
        const ids = payload.reviews.map(({ id }) => id);
        takePage(state, ids, payload.page, meta.arg);
      })
      .addCase(getReviews.rejected, (state, { meta }) => {
        end(state, meta);
      })
      .addCase(addComment.rejected, (state, { payload, meta }) => removeIfNotFound(state, meta.arg.reviewId, payload))
      .addCase(deleteReview.rejected, (state, { payload, meta }) => removeIfNotFound(state, meta.arg.id, payload))
      .addCase(getReviewsConfig.pending, (state) => {
        state.isConfigError = false;
      })
      .addCase(getReviewsConfig.rejected, (state, { meta }) => {
        state.isConfigError = !meta.aborted;
      })
      .addCase(getReviewsConfig.fulfilled, (state, { payload }) => {
        state.reviewsConfig = payload.reviewsConfig;
      });

    records.addLoad(builder, getReviews, getTable);
    records.addChange(builder, addComment, getTable, {
      getIds: ({ reviewId }) => [reviewId],
      apply: (_, { comment, updatedAt }) => ({ reply: { comment, updatedAt } }),
      confirm: (_, { reply }) => reply && { reply },
    });
    records.addChange(builder, deleteComment, getTable, {
      getIds: ({ reviewId }) => [reviewId],
      apply: () => ({ reply: undefined }),
    });
    records.addChange(builder, deleteReview, getTable, { getIds: ({ id }) => [id], apply: () => null });
  },
});

reviews.injectInto(root);

askAgain(
  ({ reviews }) => records.getUnsure(reviews.reviews),
  (changes) => changes.flatMap(({ ids }) => ids.map(reloadReview)),
);

/** The review without changes whose outcome is unknown. */
export const getReviewWithoutUnsure = ({ reviews }: RootState, id: string) =>
  records.getWithoutUnsure(reviews.reviews, id);

declare module '@/core/store/store' {
  interface FeatureSlices {
    reviews: ReviewsState;
  }
}
