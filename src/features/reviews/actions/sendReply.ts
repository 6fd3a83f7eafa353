import { isOutcomeUnknown } from '@/core/api/errors';
import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { showErrorToast } from '@/design/toasts/showErrorToast';
import { showFailure } from '@/design/toasts/showFailure';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { setDraft } from '@/features/composer/state/composers';
import { selectDraftMessage } from '@/features/composer/state/selectors';
import { getTranslator } from '@/i18n/getTranslator';
import { getOwnTexts } from '@/i18n/ownTexts';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { AlreadyRepliedError, addComment, reloadReview } from '../state/actions';
import { getReviewWithoutUnsure } from '../state/reviews';
import { getReviewById } from '../state/selectors';

/** The id of the composer that keeps the reply to a review until it is sent. */
export const getReplyDraftId = (reviewId: string) => `review:${reviewId}`;

const texts = {
  de: 'Diese Bewertung wurde inzwischen beantwortet. Löschst du die Antwort, ist dein Text wieder da.',
  en: 'This review was answered meanwhile. If you delete that reply, your text is back.',
  fr: 'Une réponse a été publiée entre-temps. Si vous la supprimez, votre texte réapparaît.',
  es: 'Esta reseña ya se ha respondido entretanto. Si elimina la respuesta, su texto vuelve a aparecer.',
  it: 'Nel frattempo qualcuno ha risposto. Se elimini la risposta, il tuo testo ricompare.',
  pt: 'Entretanto, esta avaliação foi respondida. Se eliminar a resposta, o seu texto reaparece.',
};

/** Whether the reply was published although the request to send it got no answer. */
async function isPublished(reviewId: string, comment: string): Promise<boolean> {
  await store.dispatch(reloadReview(reviewId));
  return getReviewWithoutUnsure(store.getState(), reviewId)?.reply?.comment === comment;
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
    if (failure instanceof AlreadyRepliedError) return showErrorToast(getOwnTexts(texts));
    if (!isOutcomeUnknown(failure) || !(await isPublished(reviewId, comment)))
      return showFailure(getTranslator().reviews.sendReply(), failure);
  }
  // The field shows again if the reply is deleted meanwhile, and can then have another text.
  if (selectDraftMessage(store.getState(), draftId).trim() === comment)
    store.dispatch(setDraft({ id: draftId, value: '' }));
  Toast.show({ type: ToastType.reviewReplyAdded, position: 'top', topOffset: 0 });
}
