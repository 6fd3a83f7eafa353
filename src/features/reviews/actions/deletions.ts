/*
 * Asks for confirmation before a review or the reply to it is deleted, then dispatches the
 * deletion to the store. Both cases share one question, which gets its title and the work to do
 * from the caller. For a reply, the question comes from an entry in a bottom sheet; for a whole
 * review it is asked directly.
 */
import { ask } from '@/core/helpers/ask';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import { closeThen } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { colors } from '@/design/theme/colors';
import { showFailure } from '@/design/toasts/showFailure';
import { getTranslator } from '@/i18n/getTranslator';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { deleteComment, deleteReview } from '../state/actions';

/**
 * `remove` runs only when the destructive button is pressed, and has to reject on failure for the
 * message to appear. That is why both callers unwrap their dispatch: the promise of a dispatched
 * thunk resolves even if the thunk was rejected.
 */
function confirm(title: string, remove: () => Promise<unknown>) {
  const texts = getTranslator().reviews.reply;
  const press = async () => {
    prepareLayoutAnimation();
    haptic.medium();
    try {
      await remove();
    } catch (failure) {
      showFailure(texts.alert.delete(), failure);
    }
  };
  ask(title, texts.alert.description(), [
    { text: texts.alert.cancel(), style: 'cancel' },
    { text: texts.alert.delete(), style: 'destructive', onPress: press },
  ]);
}

function confirmReplyDeletion(reviewId: string) {
  confirm(getTranslator().reviews.reply.alert.title(), () => store.dispatch(deleteComment({ reviewId })).unwrap());
}

function getVerticalQuickActionsForDeleteReviewReply(reviewId: string): QuickActionItem[] {
  const color = colors.lunar.alert;
  return [
    {
      title: getTranslator().reviews.reply.delete(),
      Icon: icons.trash2,
      iconStyle: { color },
      titleStyle: { color },
      onPress: closeThen(() => confirmReplyDeletion(reviewId)),
    },
  ];
}

export function openReplyActions(reviewId: string) {
  haptic.light();
  openBottomSheet('QuickActions', { vertical: getVerticalQuickActionsForDeleteReviewReply(reviewId) });
}

export function confirmReviewDeletion(id: string) {
  haptic.medium();
  // Not the title about the reply: this deletes the whole review.
  confirm(getTranslator().reviews.detailTitle(), () => store.dispatch(deleteReview({ id })).unwrap());
}
