/*
 * Lists reviews and review configurations, and changes reviews: a reply can be set or deleted, and
 * a whole review can be deleted. Each change first goes through findReview, which refuses with 409
 * if the type of the review is not among those the route passes in. The reply is then written
 * directly on the record it returns.
 */
import type { ReviewType } from '../../src/model/review';
import type { Call, Endpoints } from '../server/api';
import { paged } from '../server/paged';
import { Refusal } from '../server/Refusal';
import { find } from './find';

function findReview({ workspace, params }: Call, types: readonly ReviewType[]) {
  const review = find(workspace.reviews, params.id, 'review');
  if (!types.includes(review.type)) throw new Refusal(409, `Reviews of type "${review.type}" cannot be changed here`);
  return review;
}

const answerable: readonly ReviewType[] = ['GOOGLE', 'INTERNAL'];

export const reviews: Endpoints = (api) => {
  api.get('/v1/review-configs', ({ workspace }) => [...workspace.reviewConfigs.values()]);

  api.get('/v1/reviews', ({ workspace, query }) => {
    const wanted = query.list('reviewConfigIds');
    // The result is not used. The lookup is there to refuse an unknown id instead of answering
    // with an empty list.
    for (const id of wanted) find(workspace.reviewConfigs, id, 'review configuration');
    // The spread makes a new array, so sorting leaves the order of the stored map alone.
    const found = [...workspace.reviews.values()]
      .filter(({ configId }) => wanted.length === 0 || wanted.includes(configId))
      .sort((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt));
    const { items, page } = paged(found, query, 50);
    return { items: items.map(({ configId: _, ...review }) => review), page };
  });

  api.put('/v1/reviews/:id/reply', (call) => {
    const review = findReview(call, answerable);
    const comment = call.fields.text('comment');
    if (!comment.trim()) throw new Refusal(409, 'A reply needs a text');
    review.reply = { comment, updatedAt: new Date().toISOString() };
    return review.reply;
  });

  api.delete('/v1/reviews/:id/reply', (call) => {
    delete findReview(call, answerable).reply;
    return undefined;
  });

  api.delete('/v1/reviews/:id', (call) => {
    // Fewer types than for replies: a GOOGLE review can be answered, but not deleted.
    call.workspace.reviews.delete(findReview(call, ['INTERNAL']).id);
    return undefined;
  });
};
