/*
 * Loads customer reviews and their configurations, deletes reviews, and writes or removes the
 * reply to one.
 */
import type { PagedResponse } from '@/model/page';
import type { CustomerReview, ReviewConfigEntry, ReviewReply } from '@/model/review';
import { httpClient } from '../clients';
import type { RequestOptions } from '../createHttpClient';
import { path } from '../path';
import { cacheFor } from './cacheFor';

export const reviews = {
  // `options` comes last, so a caller's `threshold` replaces the 700 milliseconds. `cache` was
  // taken out before, so it cannot undo the merged value. An empty `reviewConfigIds` adds no
  // parameter.
  getReviews: (page = 0, size = 50, reviewConfigIds: string[] = [], { cache, ...options }: RequestOptions = {}) =>
    httpClient.get<PagedResponse<CustomerReview>>('/reviews', {
      params: { page, size, reviewConfigIds },
      cache: cacheFor(5000, cache),
      threshold: 700,
      ...options,
    }),
  deleteReview: async (id: string) => httpClient.delete(path`/reviews/${id}`),
  // Writing and deleting use the same address, which holds a single reply per review.
  addComment: async (id: string, comment: string) =>
    httpClient.put<ReviewReply>(path`/reviews/${id}/reply`, { comment }),
  deleteComment: async (id: string) => httpClient.delete(path`/reviews/${id}/reply`),
  getReviewConfigs: () => httpClient.get<ReviewConfigEntry[]>('/review-configs', { cache: { ttl: 5000 } }),
};
