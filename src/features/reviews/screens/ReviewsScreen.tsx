import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { ScreenHeader } from '@/design/headers/ScreenHeader';
import { CategoryBar } from '@/design/tabs/CategoryBar';
import { Pager } from '@/design/tabs/Pager';
import { useColours } from '@/design/theme/useColours';
import { withConnectionToast } from '@/design/toasts/withConnectionToast';
import { useLocalization } from '@/i18n/useLocalization';
import { Modal } from '@/model/modal';
import { ReviewList } from '../components/ReviewList';
import { useReviewConfigs } from '../hooks/useReviewConfigs';
import { useReviews } from '../hooks/useReviews';
import {
  getIsConfigMissing,
  getReviewsByCategory,
  getReviewsConfig,
  getSelectedReviewConfig,
} from '../state/selectors';

const openProfiles = withHaptic(() => openBottomSheet('Modal', { modalType: Modal.ReviewConfig }), 'light');

/** The list of reviews, with tabs for all of them, those without and those with a reply. */
function Reviews() {
  const { t } = useLocalization();
  const { ground: backgroundColor } = useColours();
  const { top } = useSafeAreaInsets();
  const [index, setIndex] = useState(0);
  const { all, unanswered, answered } = useAppSelector(getReviewsByCategory);
  const selected = useAppSelector(getSelectedReviewConfig);
  const hasProfiles = useAppSelector((state) => !!getReviewsConfig(state));
  const isConfigMissing = useAppSelector(getIsConfigMissing);
  const profiles = useReviewConfigs();

  const categories = [
    { key: 'ALL', title: t.reviews.all(), reviews: all },
    { key: 'UNANSWERED', title: t.reviews.withoutAnswer(), reviews: unanswered },
    { key: 'ANSWERED', title: t.reviews.withAnswer(), reviews: answered },
  ];
  const loads = useReviews(categories[index]?.reviews ?? []);
  const states = hasProfiles
    ? {
        // The list must not look empty while a refresh follows a failed first load.
        isLoading: loads.isLoading && !(loads.isRefreshing && loads.isLoaded),
        isError: loads.isError,
        onRetry: loads.retry,
      }
    : { isLoading: !isConfigMissing, isError: isConfigMissing, onRetry: profiles.retry };
  const refresh = async () => {
    // First the profiles: the request for reviews names them all.
    await profiles.refresh();
    await loads.refresh();
  };
  return (
    <View testID="REVIEWS_SCREEN" style={[$screen, { backgroundColor }]}>
      <View style={[$header, { paddingTop: (top || 20) + 20 }]}>
        <ScreenHeader.Reviews title={selected?.name ?? t.reviewConfigDialog.allReviews()} onPress={openProfiles} />
      </View>
      <View style={$bar}>
        <CategoryBar
          routes={categories.map(({ title }) => title)}
          index={index}
          onIndexChange={setIndex}
          isCentered={false}
        />
      </View>
      <Pager index={index} onIndexChange={setIndex} canSwipe isLazy>
        {categories.map(({ key: category, reviews }) => (
          <ReviewList
            key={category}
            reviews={reviews}
            {...states}
            onRefresh={refresh}
            onEndReached={() => loads.next(reviews)}
          />
        ))}
      </Pager>
    </View>
  );
}

export const ReviewsScreen = withConnectionToast(Reviews, 'bottom');

const $screen: ViewStyle = { flex: 1 };
/** Reserves the height of the title, whose code may load later. */
const $header: ViewStyle = { minHeight: 85 };
const $bar: ViewStyle = { height: 35, marginTop: 16, marginBottom: 8 };
