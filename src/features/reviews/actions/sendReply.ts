import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { showFailure } from '@/design/toasts/showFailure';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { deleteDraft } from '@/features/composer/state/composers';
import { selectDraftMessage } from '@/features/timeline/state/selectors';
import { getTranslator } from '@/i18n/getTranslator';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { addComment } from '../state/actions';
import { getReviewById } from '../state/selectors';

/** Under which the reply to a review is kept until the platform has it. */
export const getReplyDraftId = (reviewId: string) => `review:${reviewId}`;

/** Answers a review with what was typed. The text stays a draft until it has arrived. */
export async function sendReply(reviewId: string) {
  const draftId = getReplyDraftId(reviewId);
  const comment = selectDraftMessage(store.getState(), draftId);
  const review = getReviewById(store.getState(), reviewId);
  if (!comment || !review || review.reply) return;
  prepareLayoutAnimation();
  haptic.medium();
  try {
    await store.dispatch(addComment({ reviewId, comment, updatedAt: new Date().toISOString() })).unwrap();
    store.dispatch(deleteDraft({ id: draftId }));
    Toast.show({ type: ToastType.reviewReplyAdded, position: 'top', topOffset: 0 });
  } catch (failure) {
    showFailure(getTranslator().reviews.sendReply(), failure);
  }
}
