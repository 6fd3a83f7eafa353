import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useLoads } from '@/core/helpers/useLoads';
import type { RouteParams } from '@/core/navigation/types';
import { store, useAppSelector } from '@/core/store/store';
import { ScreenHeader } from '@/design/headers/ScreenHeader';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { useColours } from '@/design/theme/useColours';
import { ReviewTypes } from '@/model/review';
import { KeyboardAwareScrollView } from '@/platform/KeyboardAvoidance';
import { ReviewCell } from '../components/cell/ReviewCell';
import { ReplyBox } from '../components/ReplyBox';
import { reloadReview } from '../state/actions';
import { getReviewById } from '../state/selectors';

/** One whole review, with a text field for the reply. Closes when the review is deleted. */
export function ReviewScreen() {
  const { id } = useRoute<RouteProp<RouteParams, 'Review'>>().params;
  const { ground: backgroundColor } = useColours();
  const review = useAppSelector((state) => getReviewById(state, id));
  // The list has the review already, but a colleague may have replied since.
  useLoads(() => store.dispatch(reloadReview(id)), { key: id, isQuiet: true });
  const isGone = !review;
  const leave = useEffectEvent(useLeaveRoute());
  useEffect(() => {
    if (isGone) leave();
  }, [isGone]);
  const canReply = review && review.type !== ReviewTypes.internal && !review.reply;
  return (
    <View testID="REVIEW_SCREEN" style={[$screen, { backgroundColor }]}>
      <ScreenHeader.Common title={review?.author} />
      <KeyboardAwareScrollView bottomOffset={100} keyboardShouldPersistTaps="handled" contentContainerStyle={$content}>
        <ReviewCell review={review} variant="action" />
        {canReply && <ReplyBox reviewId={id} />}
      </KeyboardAwareScrollView>
    </View>
  );
}

const $screen: ViewStyle = { flex: 1 };
const $content: ViewStyle = { paddingTop: 6, paddingBottom: 150 };
