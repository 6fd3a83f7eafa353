import type { LegendListRef } from '@legendapp/list/react-native';
import { Platform, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Routes, TAB_BAR_HEIGHT } from '@/core/navigation/tabs';
import { ListStandIn } from '@/design/emptyState/ListStandIn';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { SkeletonRepeater } from '@/design/shared/SkeletonRepeater';
import { MainTabListRefs } from '@/design/tabs/MainTabListRefs';
import { useLocalization } from '@/i18n/useLocalization';
import type { CustomerReview } from '@/model/review';
import { ReviewCardSkeleton } from './cell/ReviewCardSkeleton';
import { ReviewCell } from './cell/ReviewCell';

type Props = {
  reviews: CustomerReview[];
  isLoading: boolean;
  isError: boolean;
  onRefresh: () => Promise<unknown>;
  onRetry: () => void;
  onEndReached: () => void;
};

/**
 * React passes null when the list unmounts, and that is ignored. Being defined outside the
 * component, the function stays the same between renders, so React does not detach and attach the
 * ref each time.
 */
const register = (list: LegendListRef | null) => (list ? MainTabListRefs.push(Routes.Reviews, [list]) : undefined);

/** The reviews of one category. */
export function ReviewList({ reviews, isLoading, isError, onRefresh, onRetry, onEndReached }: Props) {
  const { t } = useLocalization();
  const { height } = useWindowDimensions();

  const getFooter = () => {
    if (reviews.length === 0) return undefined;
    if (isLoading) return <Skeletons amount={2} />;
    // On iOS, leave room for scrolling below a short list.
    return Platform.OS === 'ios' && reviews.length < 4 ? <View style={{ height: height / 3 }} /> : undefined;
  };
  // `onEndReached` is left out for an empty list, which is at its end from the start without any
  // scrolling by the user.
  return (
    <RecyclingList
      ref={register}
      data={reviews}
      keyExtractor={getKey}
      getItemType={getType}
      renderItem={renderReview}
      estimatedItemSize={130}
      keyboardDismissMode="on-drag"
      contentContainerStyle={$content}
      onEndReached={reviews.length > 0 ? onEndReached : undefined}
      onRefresh={onRefresh}
      ListEmptyComponent={
        <ListStandIn
          isError={isError}
          isLoading={isLoading}
          skeleton={<Skeletons amount={4} />}
          emptyTexts={t.reviews.empty}
          style={$standIn}
          onRetry={onRetry}
        />
      }
      ListFooterComponent={getFooter()}
    />
  );
}

const Skeletons = ({ amount }: { amount: number }) => (
  <SkeletonRepeater amount={amount} style={$skeletons}>
    <ReviewCardSkeleton />
  </SkeletonRepeater>
);

const getKey = ({ id }: CustomerReview) => `review_${id}`;
/**
 * Rows are recycled among those of the same type, so long and short cards are kept apart. A
 * comment of 41 characters is big, one of 40 is not, and a missing one counts as 0.
 */
const getType = ({ comment }: CustomerReview) => ((comment?.length ?? 0) > 40 ? 'big_review_item' : 'review_item');
const renderReview = ({ item }: { item: CustomerReview }) => <ReviewCell review={item} />;

/**
 * The bottom padding includes the height of the tab bar, so the last card can be scrolled above
 * it.
 */
const $content: ViewStyle = { paddingTop: 6, paddingBottom: 100 + TAB_BAR_HEIGHT };
const $standIn: ViewStyle = { marginTop: 80 };
const $skeletons: ViewStyle = { gap: 10, marginTop: 10 };
