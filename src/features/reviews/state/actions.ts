import { createAction } from '@reduxjs/toolkit';
import type { CacheOption } from '@/core/api/createHttpClient';
import { PAST_THE_CACHE } from '@/core/api/endpoints/cacheFor';
import { RestApi } from '@/core/api/RestApi';
import { inTurn } from '@/core/store/inTurn';
import type { PageLoad } from '@/core/store/lists';
import { createAppThunk } from '@/core/store/store';
import type { ReviewConfigEntry } from '@/model/review';

type ReviewsLoad = PageLoad & {
  /** Empties the list first. */
  reset?: boolean;
  cache?: CacheOption;
};

/** Loads the reviews of the chosen profile. If none is chosen, those of all profiles, which have to be loaded first. */
export const getReviews = createAppThunk(
  'reviews/getReviews',
  async ({ page = 0, size = 50, cache }: ReviewsLoad, { getState, signal }) => {
    const { reviewsConfig, selectedReviewConfig } = getState().reviews;
    if (!reviewsConfig) return;
    const ids = selectedReviewConfig ? [selectedReviewConfig.id] : reviewsConfig.map(({ id }) => id);
    const { data } = await RestApi.getReviews(page, size, ids, { signal, cache });
    // An unanswered review can have an empty reply.
    const reviews = data.items.map((review) => ({
      ...review,
      reply: review.reply?.comment ? review.reply : undefined,
    }));
    return { reviews, page: data.page, configId: selectedReviewConfig?.id };
  },
);

/** Loads the newest reviews. Older ones that are in the list already stay there. */
export const refreshReviews = () => getReviews({ size: 100, keepPage: true, cache: PAST_THE_CACHE });

export const getReviewsConfig = createAppThunk('reviews/getReviewsConfig', async () => {
  const { data } = await RestApi.getReviewConfigs();
  return { reviewsConfig: data };
});

/** `updatedAt` is shown as the time of the reply until the platform has answered. */
export const addComment = createAppThunk(
  'reviews/addComment',
  async ({ reviewId, comment }: { reviewId: string; comment: string; updatedAt: string }) => {
    const { data } = await inTurn([reviewId], () => RestApi.addComment(reviewId, comment));
    return { reply: data || undefined };
  },
);

export const deleteComment = createAppThunk('reviews/deleteComment', async ({ reviewId }: { reviewId: string }) => {
  await inTurn([reviewId], () => RestApi.deleteComment(reviewId));
});

export const deleteReview = createAppThunk('reviews/deleteReview', async ({ id }: { id: string }) => {
  await inTurn([id], () => RestApi.deleteReview(id));
});

export const changeSelectedReviewConfig = createAction<{ reviewConfig?: ReviewConfigEntry }>(
  'reviews/changeSelectedReviewConfig',
);

/** `undefined` chooses the reviews of all profiles. */
export const setSelectedReviewConfig = createAppThunk(
  'reviews/setSelectedReviewConfig',
  async (reviewConfig: ReviewConfigEntry | undefined, { dispatch }) => {
    dispatch(changeSelectedReviewConfig({ reviewConfig }));
    return dispatch(getReviews({ reset: true })).unwrap();
  },
);
