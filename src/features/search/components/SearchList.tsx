import { View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TAB_BAR_HEIGHT } from '@/core/navigation/tabs';
import { useAppSelector } from '@/core/store/store';
import { ListStandIn } from '@/design/emptyState/ListStandIn';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { SkeletonRepeater } from '@/design/shared/SkeletonRepeater';
import { useScrollDivider } from '@/design/shared/useScrollDivider';
import { useLocalization } from '@/i18n/useLocalization';
import type { SearchResultElement } from '@/model/search';
import type { SearchStatus } from '../hooks/useSearch';
import {
  getInboxSearchResultsByCollection,
  getTeamchatSearchResultsByCollection,
  type SearchTab,
} from '../state/search';
import type { SearchKey } from '../state/types';
import { Loading } from './cells/Loading';
import { SearchCell } from './cells/SearchCell';

type Props = {
  searchKey: SearchKey;
  type: SearchTab;
  status: SearchStatus;
  onEndReached: () => void;
  onRetry: () => void;
};

/** The results of one type, or of all types. */
export function SearchList({ searchKey, type, status, onEndReached, onRetry }: Props) {
  const { t } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  const results = useAppSelector((state) =>
    searchKey === 'teamchat'
      ? getTeamchatSearchResultsByCollection(state, type)
      : getInboxSearchResultsByCollection(state, type, searchKey),
  );
  const { handleScroll, handleScrollEnd, opacityStyle, dividerStyle } = useScrollDivider();

  if (status === 'blank') return null;
  if (status !== 'found' || results.length === 0)
    return (
      <ListStandIn
        isError={status === 'failed'}
        isLoading={status === 'searching'}
        skeleton={
          <SkeletonRepeater amount={6} style={$rows}>
            <Loading />
          </SkeletonRepeater>
        }
        emptyTexts={{ title: t.inbox.newNoSearchResultsTitle, description: t.inbox.newNoSearchResultsDescription }}
        onRetry={onRetry}
      />
    );
  return (
    <View style={$fill}>
      <Animated.View style={[dividerStyle, opacityStyle]} />
      <RecyclingList
        data={results}
        renderItem={renderResult}
        keyExtractor={getKey}
        getItemType={getType}
        estimatedItemSize={56}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        onScroll={handleScroll}
        onMomentumScrollEnd={handleScrollEnd}
        // Only the tab of a single type loads further pages.
        onEndReached={type === 'ALL' ? undefined : onEndReached}
        contentContainerStyle={{ paddingBottom: bottom + TAB_BAR_HEIGHT }}
      />
    </View>
  );
}

const renderResult = ({ item }: { item: SearchResultElement }) => (
  <View style={$rows}>
    <SearchCell result={item} />
  </View>
);
const getKey = ({ type, id = '' }: SearchResultElement) => `${type} ${id}`;
const getType = ({ type }: SearchResultElement) => type;

const $fill: ViewStyle = { flex: 1 };
const $rows: ViewStyle = { paddingHorizontal: 8 };
