import { createAction } from '@reduxjs/toolkit';
import type { RequestOptions } from '@/core/api/createHttpClient';
import { PAST_THE_CACHE } from '@/core/api/endpoints/cacheFor';
import { RestApi } from '@/core/api/RestApi';
import { inTurn } from '@/core/store/inTurn';
import type { PageLoad } from '@/core/store/lists';
import { createAppThunk, store } from '@/core/store/store';
import { getPageAt } from '@/model/paging';
import type { ReviewConfigEntry } from '@/model/review';

type ReviewsLoad = PageLoad & {
  /** Empties the list first. */
  reset?: boolean;
  options?: Pick<RequestOptions, 'cache' | 'threshold'>;
};

/** Loads the reviews of the chosen profile. If none is chosen, those of all profiles, which have to be loaded first. */
export const getReviews = createAppThunk(
  'reviews/getReviews',
  async ({ page = 0, size = 50, options }: ReviewsLoad, { getState, signal }) => {
    const { reviewsConfig, selectedReviewConfig } = getState().reviews;
    if (!reviewsConfig) return;
    const ids = selectedReviewConfig ? [selectedReviewConfig.id] : reviewsConfig.map(({ id }) => id);
    const { data } = await RestApi.getReviews(page, size, ids, { signal, ...options });
    // An unanswered review can have an empty reply.
    const reviews = data.items.map((review) => ({
      ...review,
      reply: review.reply?.comment ? review.reply : undefined,
    }));
    return { reviews, page: data.page, configId: selectedReviewConfig?.id };
  },
);

/**
 * Loads the newest reviews. Older ones that are in the list already stay there, and load again when they are opened: the
 * list can have thousands, because it is searched to its end for unanswered ones.
 */
export const refreshReviews = () => getReviews({ size: 100, keepPage: true, options: { cache: PAST_THE_CACHE } });

/**
 * Loads the part of the list around this review again. The newest reviews alone would not show what has become of an old
 * one. Others that were deleted or written meanwhile have moved it up or down.
 */
export function reloadReview(id: string) {
  const { listed, above = 0 } = store.getState().reviews;
  const place = above + listed.indexOf(id);
  const options = { cache: PAST_THE_CACHE, threshold: 0 };
  return getReviews({ ...getPageAt(Math.max(0, place - 25), 50), keepPage: true, options });
}

export const getReviewsConfig = createAppThunk('reviews/getReviewsConfig', async () => {
  const { data } = await RestApi.getReviewConfigs();
  return { reviewsConfig: data };
});

/** The review has got another reply meanwhile, such as a colleague's. */
export class AlreadyRepliedError extends Error {}

/**
 * `updatedAt` is shown as the time of the reply until the platform has answered. The platform would replace a colleague's
 * reply, and no live event tells of one, so the review is loaded once more first.
 */
export const addComment = createAppThunk(
  'reviews/addComment',
  async ({ reviewId, comment }: { reviewId: string; comment: string; updatedAt: string }, { dispatch }) => {
    // Two turns, because a change that has waited for an earlier one is not sent if the user has left the workspace
    // meanwhile. If the load fails, send the reply nevertheless: its own outcome is what the user has to know.
    const check = inTurn([reviewId], () => dispatch(reloadReview(reviewId)).unwrap()).catch(() => undefined);
    const { data } = await inTurn([reviewId], async () => {
      const review = (await check)?.reviews.find(({ id }) => id === reviewId);
      // The same text is the user's own, sent before without an answer.
      if (review?.reply && review.reply.comment !== comment) throw new AlreadyRepliedError();
      return RestApi.addComment(reviewId, comment);
    });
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
