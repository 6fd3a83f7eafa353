import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { ScreenHeader } from '@/design/headers/ScreenHeader';
import { useColours } from '@/design/theme/useColours';
import { ReviewTypes } from '@/model/review';
import { KeyboardAwareScrollView } from '@/platform/KeyboardAvoidance';
import { ReviewCell } from '../components/cell/ReviewCell';
import { ReplyBox } from '../components/ReplyBox';
import { getReviewById } from '../state/selectors';

/** One whole review, with a text field for the reply. Loads nothing: it opens from the list, which has the review. */
export function ReviewScreen() {
  const { id } = useRoute<RouteProp<RouteParams, 'Review'>>().params;
  const { ground: backgroundColor } = useColours();
  const review = useAppSelector((state) => getReviewById(state, id));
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
