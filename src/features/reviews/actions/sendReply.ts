import { isOutcomeUnknown } from '@/core/api/errors';
import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { showFailure } from '@/design/toasts/showFailure';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { setDraft } from '@/features/composer/state/composers';
import { selectDraftMessage } from '@/features/composer/state/selectors';
import { getTranslator } from '@/i18n/getTranslator';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { addComment } from '../state/actions';
import { getCertainReview, reloadReview } from '../state/reviews';
import { getReviewById } from '../state/selectors';

/** The id of the composer that keeps the reply to a review until it is sent. */
export const getReplyDraftId = (reviewId: string) => `review:${reviewId}`;

/** Whether the platform has published a reply that it did not answer. */
async function isPublished(reviewId: string, comment: string): Promise<boolean> {
  await store.dispatch(reloadReview(reviewId));
  return getCertainReview(store.getState(), reviewId)?.reply?.comment === comment;
}

/** Sends the typed reply to a review. The text stays in its composer until the platform has it. */
export async function sendReply(reviewId: string) {
  const draftId = getReplyDraftId(reviewId);
  const comment = selectDraftMessage(store.getState(), draftId).trim();
  const review = getReviewById(store.getState(), reviewId);
  if (!comment || !review || review.reply) return;
  prepareLayoutAnimation();
  haptic.medium();
  try {
    await store.dispatch(addComment({ reviewId, comment, updatedAt: new Date().toISOString() })).unwrap();
  } catch (failure) {
    if (!isOutcomeUnknown(failure) || !(await isPublished(reviewId, comment)))
      return showFailure(getTranslator().reviews.sendReply(), failure);
  }
  // The field shows again if the reply is deleted meanwhile, and can then have another text.
  if (selectDraftMessage(store.getState(), draftId).trim() === comment)
    store.dispatch(setDraft({ id: draftId, value: '' }));
  Toast.show({ type: ToastType.reviewReplyAdded, position: 'top', topOffset: 0 });
}
